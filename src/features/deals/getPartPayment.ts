import type { ItineraryDetail } from '#/stores/records/Itinerary';

export interface PartPayment {
  percentage: number;
  initialAmount: number;
  /** Says when the rest is due. */
  note: string;
}

/** The part of the price that is paid first. Undefined for a deal that is paid at once. */
export function getPartPayment({ itinerary, paymentSchedule }: ItineraryDetail): PartPayment | undefined {
  const { dealPaymentPercentage, dealPayRemainingBefore: days = 0 } = itinerary.dealInfo ?? {};
  const percentage = Number(dealPaymentPercentage);
  if (!percentage || percentage === 100) return undefined;

  const total = Number(itinerary.totalCost);
  return {
    percentage,
    initialAmount:
      total > 0 ? (total * percentage) / 100 : (paymentSchedule?.paymentOptions?.[0]?.amount ?? 0),
    note: `* Remaining amount must be paid ${days > 0 ? `${days} days ` : ''}before check-in`,
  };
}
