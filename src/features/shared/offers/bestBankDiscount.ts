import { readRecords } from '#/foundation/utils/readRecords';

import type { BankOffer } from './Offer';

/** The most that one of the offers takes off this total; 0 when none applies. */
export function bestBankDiscount(offers: readonly BankOffer[], total: number): number {
  return Math.max(0, ...offers.map((offer) => discountOf(offer, total)));
}

function discountOf({ offerMappings }: BankOffer, total: number): number {
  const mappings = readRecords(offerMappings);
  const mapping =
    mappings.find(
      ({ offerChoice, priceRange: range }) =>
        offerChoice === 'RANGE' && range && range.min <= total && total <= range.max,
    ) ?? mappings.find(({ offerChoice }) => offerChoice === 'FIXED');
  return Number(mapping?.discount) || 0;
}
