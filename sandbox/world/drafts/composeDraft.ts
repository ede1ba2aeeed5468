import type { ItineraryDetail } from '#/stores/records/Itinerary';
import type { Clock } from '#sandbox/world/clock';
import { composeItinerary } from '#sandbox/world/itinerary/composeItinerary';
import type { Plan } from '#sandbox/world/itinerary/Plan';
import { instalmentsOf, toPaymentSchedule } from '#sandbox/world/trips/payments';

import { DEAL_REST_DUE_BEFORE, paymentPercentOf, struckPrice, toDealInfo } from './deals';
import type { Draft } from './Draft';

/** The price's parts in percent. The nearer the trip, the fewer they are. */
function sharesOf({ plan, deal, startsIn }: Draft) {
  if (deal) return [paymentPercentOf(deal), 100 - paymentPercentOf(deal)].filter(Boolean);
  if (plan.version === 'OTA' || startsIn <= 15) return [100];
  return startsIn <= 30 ? [50, 50] : [50, 20, 30];
}

/** How it would be paid if it were booked today. */
export const paymentTermsOf = (draft: Draft) => ({
  itineraryId: draft.itineraryId,
  startsIn: draft.startsIn,
  bookedDaysAgo: 0,
  instalments: sharesOf(draft),
  paidInstalments: 0,
  ...(draft.deal && { lastDueBefore: DEAL_REST_DUE_BEFORE }),
});

/** The itinerary as the app gets it. */
export function composeDraft(draft: Draft, clock: Clock): ItineraryDetail {
  const { itineraryId, plan, deal, campaignItineraryId, pricedUntil } = draft;
  const compose = (one: Plan) =>
    composeItinerary(one, itineraryId, clock.day(draft.startsIn), { isOffer: true });
  const composed = compose(plan);
  const { totalCost = 0, netCost = 0 } = composed.itinerary;

  const isRequoted = plan.statuses ?? plan.priceChanges;
  const listed = isRequoted ? compose({ ...plan, statuses: undefined, priceChanges: undefined }) : composed;
  const change = totalCost - (listed.itinerary.totalCost ?? 0);

  return {
    ...composed,
    itinerary: {
      ...composed.itinerary,
      costed: pricedUntil !== undefined,
      staleCost: (pricedUntil ?? 0) <= clock.now(),
      ...(campaignItineraryId && { campaignItineraryId }),
      ...(deal && {
        dealInfo: toDealInfo(deal, totalCost, clock),
        strikedCost: struckPrice(netCost, deal.discountPercent),
      }),
    },
    paymentSchedule: toPaymentSchedule(
      itineraryId,
      totalCost,
      instalmentsOf(paymentTermsOf(draft), totalCost, clock),
    ),
    ...(change !== 0 && {
      totalDiff: { totalDiff: Math.abs(change), changeType: change > 0 ? 'INCREASED' : 'DECREASED' },
    }),
  };
}
