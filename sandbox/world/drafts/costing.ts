import type { CostingConfig } from '#/stores/records/Itinerary';
import { Refusal } from '#sandbox/frame/reply';
import { airports } from '#sandbox/world/catalogue/cities';
import { USUAL_FLIGHT } from '#sandbox/world/catalogue/flights';
import type { Clock } from '#sandbox/world/clock';
import { DAY_MS, fromDmy } from '#sandbox/world/dates';
import { checkGuests, found } from '#sandbox/world/itinerary/changes/checks';
import type { Plan } from '#sandbox/world/itinerary/Plan';
import { hotelKey, placeStops } from '#sandbox/world/itinerary/route';

import { DEAL_DAYS, SOLD_OUT_DEAL_DAY } from './deals';
import type { Costing, Draft, Findings } from './Draft';

export interface Recost {
  costingConfig: Partial<CostingConfig>;
  flightsBookedByUserAlready?: boolean;
}

const NO_AIRPORT = '$$$';
const PRICE_HOLDS_MS = DAY_MS;
const TRIP_TYPES: readonly Plan['tripType'][] = ['COUPLE', 'FAMILY', 'FRIENDS', 'SOLO'];

export const freshPriceEnd = (clock: Clock) => clock.now() + PRICE_HOLDS_MS;

/** Days from today to a departure at 00:00 UTC. */
export function daysUntil(departure: number, clock: Clock) {
  const days = Math.round((departure - clock.day()) / DAY_MS);
  if (!(days >= 0)) throw new Refusal('ERROR', 'Choose a day that is still to come.');
  return days;
}

/** What the traveller asks for, or a refusal. */
export function readRecost({ plan, deal }: Draft, recost: Recost, clock: Clock): Costing['wanted'] {
  const { departureDate = '', hotelGuestRoomConfigurations, tripType } = recost.costingConfig;
  const startsIn = daysUntil(fromDmy(departureDate), clock);
  if (deal && deal.endsIn < 0) throw new Refusal('ERROR', 'This deal has expired.');
  if (deal && !DEAL_DAYS.includes(startsIn)) throw new Refusal('ERROR', 'The deal is not for this day.');

  const departureAirport = recost.costingConfig.departureAirport || NO_AIRPORT;
  const hasAirport = departureAirport !== NO_AIRPORT;
  if (hasAirport)
    found(
      airports.find(({ code }) => code === departureAirport),
      'airport',
    );
  const flies = hasAirport && plan.version === 'HOLIDAY' && !recost.flightsBookedByUserAlready;

  return {
    startsIn,
    guests: checkGuests(hotelGuestRoomConfigurations),
    departureAirport,
    flight: flies ? (plan.flight ?? USUAL_FLIGHT) : undefined,
    tripType: TRIP_TYPES.find((type) => type === tripType?.toUpperCase()) ?? plan.tripType,
  };
}

function applyFindings(plan: Plan, { soldOut = [], priceChanges }: Findings = {}) {
  for (const reference of soldOut) plan.statuses = { ...plan.statuses, [reference]: 'SOLD_OUT' };
  if (priceChanges) plan.priceChanges = { ...plan.priceChanges, ...priceChanges };
}

/** A costing that fails leaves the itinerary as it was. */
export function finishCosting(draft: Draft, { startsIn, ...wanted }: Costing['wanted'], clock: Clock) {
  const { costingFails, atCosting, ...later } = draft.surprises;
  if (costingFails) {
    draft.surprises = { atCosting, ...later };
    return 'ERROR';
  }

  if (JSON.stringify(wanted.guests) !== JSON.stringify(draft.plan.guests)) draft.rooms = undefined;
  draft.plan = { ...draft.plan, ...wanted, statuses: undefined, priceChanges: undefined };
  applyFindings(draft.plan, atCosting);
  if (draft.deal && startsIn === SOLD_OUT_DEAL_DAY) {
    applyFindings(draft.plan, { soldOut: placeStops(draft.plan, 0).map(hotelKey) });
  }
  draft.surprises = later;
  draft.startsIn = startsIn;
  draft.editedAgo = 0;
  draft.pricedUntil = freshPriceEnd(clock);
  return 'COMPLETE';
}

/** Asks the suppliers once more, just before the payment. */
export function checkLivePrice(draft: Draft, clock: Clock) {
  if (draft.pricedUntil === undefined) throw new Refusal('ERROR', 'This itinerary has not been costed yet.');
  const { atLivePrice, ...later } = draft.surprises;
  applyFindings(draft.plan, atLivePrice);
  draft.surprises = later;
  draft.pricedUntil = Math.max(draft.pricedUntil, freshPriceEnd(clock));
}
