import { deviceLanguage, numberFormat } from './numberFormat';

export interface GlobalPrice {
  amount: number;
  languageCode?: string;
  currency?: string;
}

/** Raised to the next whole number and grouped as the user's language does it. */
export function getGlobalPriceWithoutSymbol({
  amount,
  languageCode = deviceLanguage(),
}: GlobalPrice): string {
  return numberFormat(languageCode, { maximumFractionDigits: 0 }).format(Math.ceil(amount));
}
