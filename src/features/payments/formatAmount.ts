import { getLocaleStringGlobal } from '#/foundation/utils/getLocaleStringGlobal';

export const formatAmount = (amount: number, currency?: string) =>
  getLocaleStringGlobal({ amount, currency: currency || 'INR' });
