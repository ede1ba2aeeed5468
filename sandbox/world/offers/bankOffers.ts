import type { BankOffer } from '#/features/shared/offers/Offer';
import { Refusal } from '#sandbox/frame/reply';
import { picture } from '#sandbox/world/picture';

export const bankOffers: readonly BankOffer[] = [
  {
    id: 'harbour',
    couponCode: 'HARBOUR',
    beforeApplyText: 'Up to ₹7,500 off with Harbour Bank',
    description: 'On credit cards: ₹3,000 off from ₹50,000, and ₹7,500 off from ₹2,00,000.',
    logoURL: picture('bank-logo', 'harbour'),
    offerMappings: [
      { offerChoice: 'RANGE', priceRange: { min: 200_000, max: 10_000_000 }, discount: 7500 },
      { offerChoice: 'RANGE', priceRange: { min: 50_000, max: 200_000 }, discount: 3000 },
    ],
  },
  {
    id: 'peacock',
    couponCode: 'PEACOCK1500',
    beforeApplyText: '₹1,500 off with Peacock Bank',
    description: 'On credit and debit cards, whatever the trip costs.',
    logoURL: picture('bank-logo', 'peacock'),
    offerMappings: [{ offerChoice: 'FIXED', discount: 1500 }],
  },
];

/** What the code takes off this total. Undefined when it is no bank's. */
export function redeemBankOffer(code: string, total: number): number | undefined {
  const offer = bankOffers.find(({ couponCode }) => couponCode === code.toUpperCase());
  if (!offer) return undefined;
  const mapping = offer.offerMappings.find(
    ({ priceRange }) => !priceRange || (priceRange.min <= total && total <= priceRange.max),
  );
  if (!mapping) throw new Refusal('ERROR', 'This offer is for dearer trips.');
  return mapping.discount;
}
