import getSymbolFromCurrency from 'currency-symbol-map';

import { getGlobalPriceWithoutSymbol } from './getGlobalPriceWithoutSymbol';
import type { GlobalPrice } from './getGlobalPriceWithoutSymbol';

/** "₹ 1,23,457": the symbol is the same in every language, the digits aren't. */
export function getGlobalPrice(price: GlobalPrice): string {
  const { currency = 'INR' } = price;
  return `${getSymbolFromCurrency(currency) ?? currency} ${getGlobalPriceWithoutSymbol(price)}`;
}
