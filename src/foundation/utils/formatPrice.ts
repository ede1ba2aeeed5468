import getSymbolFromCurrency from 'currency-symbol-map';

import { getGlobalPriceWithoutSymbol } from './getGlobalPriceWithoutSymbol';

/** "₹1,23,457". `getGlobalPrice` puts a blank after the symbol. */
export function formatPrice(amount: number, currency = 'INR'): string {
  return `${getSymbolFromCurrency(currency) ?? currency}${getGlobalPriceWithoutSymbol({ amount })}`;
}
