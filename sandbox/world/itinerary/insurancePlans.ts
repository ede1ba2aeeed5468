import type { InsurancePlan } from '#/stores/records/Itinerary';

interface PricedPlan extends InsurancePlan {
  /** For one person, in rupees. */
  price: number;
}

export const insurancePlans: readonly PricedPlan[] = [
  {
    planId: 'silver',
    insuranceName: 'Silver travel insurance',
    price: 900,
    inclusions: ['Medical care up to 50,000 USD', 'Lost passport', 'Delayed baggage'],
  },
  {
    planId: 'gold',
    insuranceName: 'Gold travel insurance',
    price: 1650,
    inclusions: [
      'Medical care up to 250,000 USD',
      'Lost passport',
      'Lost and delayed baggage',
      'Missed connections',
      'Trip cancellation',
    ],
  },
];
