import { getCurrencySign } from './getCurrencySign';
import { getGlobalPriceWithoutSymbol } from './getGlobalPriceWithoutSymbol';

/** "₹1,23,457". `getGlobalPrice` puts a blank after the symbol. */
export function formatPrice(amount: number, currency = 'INR'): string {
  return `${getCurrencySign(currency) ?? currency}${getGlobalPriceWithoutSymbol({ amount })}`;
}
