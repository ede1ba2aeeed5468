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
  currency,
  params = {},
}: LocalePrice<Amount>): string | Exclude<Amount, number> {
  if (typeof amount !== 'number') return amount as Exclude<Amount, number>;
  // Not every script engine lowers a currency's usual decimals to the upper limit by itself.
  const limit = params.maximumFractionDigits === 0 && { minimumFractionDigits: 0 };
  return numberFormat(languageCode, {
    style: 'currency',
    currency: currency || 'INR',
    ...limit,
    ...params,
  }).format(amount);
}
