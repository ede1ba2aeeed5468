import { getCurrencySign } from './getCurrencySign';
import { getGlobalPriceWithoutSymbol } from './getGlobalPriceWithoutSymbol';
import type { GlobalPrice } from './getGlobalPriceWithoutSymbol';

/** "₹ 1,23,457": the symbol is the same in every language, the digits aren't. */
export function getGlobalPrice(price: GlobalPrice): string {
  const { currency = 'INR' } = price;
  return `${getCurrencySign(currency) ?? currency} ${getGlobalPriceWithoutSymbol(price)}`;
}
