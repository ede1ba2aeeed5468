import { deviceLanguage, numberFormat } from './numberFormat';

interface LocalePrice<Amount> {
  amount: Amount;
  languageCode?: string;
  currency?: string;
  /** Such as another number of decimals. */
  params?: Intl.NumberFormatOptions;
}

/** The price as the user's language writes it. What is no number comes back as it is. */
export function getLocaleStringGlobal<Amount>({
  amount,
  languageCode = deviceLanguage(),
  currency = 'INR',
  params,
}: LocalePrice<Amount>): string | Exclude<Amount, number> {
  if (typeof amount !== 'number') return amount as Exclude<Amount, number>;
  return numberFormat(languageCode, { style: 'currency', currency, ...params }).format(amount);
}
