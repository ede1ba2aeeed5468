import type { DealInfo } from '#/stores/records/Itinerary';
import type { Clock } from '#sandbox/world/clock';
import { toYmd } from '#sandbox/world/dates';
import { picture } from '#sandbox/world/picture';

export interface DealTerms {
  slug: string;
  discountPercent: number;
  /** Days from today to the last one on which it can be booked. */
  endsIn: number;
  /** Share of the price that is paid at once, if not the usual one. */
  paymentPercent?: number;
}

/** Days from today on which one can check in. */
export const DEAL_DAYS: readonly number[] = [3, 6, 10, 13, 17, 20, 24, 31, 38, 45];
export const SOLD_OUT_DEAL_DAY = 6;

/** Days before the check-in on which the rest of the price is due. */
export const DEAL_REST_DUE_BEFORE = 2;

const USUAL_PAYMENT_PERCENT = 30;
const DAYS_ON_SALE = 30;

export const paymentPercentOf = ({ paymentPercent }: DealTerms) => paymentPercent ?? USUAL_PAYMENT_PERCENT;

export const struckPrice = (price: number, discountPercent: number) =>
  Math.round(price / (1 - discountPercent / 100));

export const toDealInfo = (deal: DealTerms, totalCost: number, clock: Clock): DealInfo => ({
  slug: deal.slug,
  dealId: `deal-${deal.slug}`,
  availableDates: DEAL_DAYS.map((day) => toYmd(clock.day(day))),
  bookingDates: { start: toYmd(clock.day(deal.endsIn - DAYS_ON_SALE)), end: toYmd(clock.day(deal.endsIn)) },
  dealPaymentPercentage: paymentPercentOf(deal),
  dealPayRemainingBefore: DEAL_REST_DUE_BEFORE,
  discountPercent: deal.discountPercent,
  cancellationTimeLineList: [
    { title: 'Up to 7 days before check-in', refundAmt: totalCost },
    { title: 'Up to 2 days before check-in', refundAmt: Math.round(totalCost / 2) },
    { title: 'Later', refundAmt: 0 },
  ],
  bannerLink: [picture('hotel', deal.slug), picture('room', deal.slug), picture('beach', deal.slug)],
});
