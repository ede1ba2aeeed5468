import getSymbolFromCurrency from 'currency-symbol-map';

const RIGHT_TO_LEFT = /[\u0590-\u08FF\uFB1D-\uFEFC]/;

/**
 * "₹". A sign that is written from right to left, such as the dirham's, stands between left-to-right marks: it would
 * turn around the line that it begins. Undefined for a currency without a sign.
 */
export function getCurrencySign(currency: string): string | undefined {
  const sign = getSymbolFromCurrency(currency);
  return sign && RIGHT_TO_LEFT.test(sign) ? `\u200E${sign}\u200E` : sign;
}
