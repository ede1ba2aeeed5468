import { deviceLanguage, numberFormat } from './numberFormat';

export interface GlobalPrice {
  amount: number;
  languageCode?: string;
  currency?: string;
}

/** Raised to the next whole number and grouped as the user's language does it. A dash for what is no number. */
export function getGlobalPriceWithoutSymbol({
  amount,
  languageCode = deviceLanguage(),
}: GlobalPrice): string {
  const whole = Math.ceil(amount);
  return Number.isNaN(whole) ? '–' : numberFormat(languageCode, { maximumFractionDigits: 0 }).format(whole);
}
