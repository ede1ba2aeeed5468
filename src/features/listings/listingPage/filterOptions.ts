/*
 * Supplies the choices of the listing filters, each pairing a range to be sent with a label to be
 * read. Durations and ratings are fixed, whereas the budget labels are worked out for a country
 * and language.
 */
import { getLocaleStringGlobal } from '#/foundation/utils/getLocaleStringGlobal';

export const DURATION_OPTIONS = [
  { value: '3_5', label: '3-5 days' },
  { value: '4_8', label: '4-8 days' },
  { value: '9_12', label: '9-12 days' },
  { value: '13_16', label: '13-16 days' },
  { value: '16_99', label: 'Above 16 days' },
];

export const HOTEL_RATING_OPTIONS = [
  { value: '0_5', label: 'Any Rating' },
  { value: '4.5_5', label: '4.5+ amazing' },
  { value: '4_5', label: '4+ very good' },
  { value: '3_5', label: '3+ Good' },
];

/** What one rupee is worth in each currency. */
const CURRENCY_MULTIPLIER = { USD: 0.013, AED: 0.049, INR: 1, GBP: 0.01 };

/**
 * Keys are in lower case, to which the country code is converted before the lookup. A country not
 * listed here gets rupees.
 */
const CURRENCY_OF_COUNTRY: Partial<Record<string, keyof typeof CURRENCY_MULTIPLIER>> = {
  ae: 'AED',
  gb: 'GBP',
  us: 'USD',
};

const BUDGETS = [
  [0, 50_000],
  [50_000, 75_000],
  [75_000, 100_000],
  [100_000, 150_000],
  [150_000, 200_000],
  [200_000, 300_000],
] as const;

/** The values are in rupees everywhere, the labels in the currency of the country. */
export function getBudgetOptions(country: string, languageCode: string) {
  const currency = CURRENCY_OF_COUNTRY[country.toLowerCase()] ?? 'INR';
  // Rounds up to whole units: 75,000 rupees times 0.013 is shown as $975.
  const price = (rupees: number) =>
    getLocaleStringGlobal({
      amount: Math.ceil(rupees * CURRENCY_MULTIPLIER[currency]),
      currency,
      languageCode,
      params: { maximumFractionDigits: 0 },
    });

  // The value is built from the rupee bounds before any conversion, so [75_000, 100_000] is sent
  // as "75000_100000" in every country. The first and last labels name a single bound.
  return BUDGETS.map(([from, to], index) => {
    const value = `${from}_${to}`;
    if (index === 0) return { value, label: `Below  ${price(to)}` };
    if (index === BUDGETS.length - 1) return { value, label: `Above  ${price(from)}` };
    return { value, label: `${price(from)} - ${price(to)}` };
  });
}
