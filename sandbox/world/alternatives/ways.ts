import type { CostedItem } from '#/stores/records/CostedItem';
import type { Flight, FlightTrip } from '#/stores/records/Flight';
import type { TransferMode } from '#/stores/records/Itinerary';
import { cityById } from '#sandbox/world/catalogue/cities';
import { flightLines } from '#sandbox/world/catalogue/flights';
import { modesBetween, trainBetween, trainDepartures } from '#sandbox/world/catalogue/ways';
import { found } from '#sandbox/world/itinerary/changes/checks';
import { changeFlight, wayOf } from '#sandbox/world/itinerary/changes/ways';
import type { Priced } from '#sandbox/world/itinerary/costedItem';
import { toDiff } from '#sandbox/world/itinerary/costedItem';
import type { Plan } from '#sandbox/world/itinerary/Plan';
import { countPeople, minutesOf, priceItems } from '#sandbox/world/itinerary/priceItems';
import { quoteItem, withoutSoldOutFare } from '#sandbox/world/itinerary/quoteItem';
import { placeStops } from '#sandbox/world/itinerary/route';

/** Minutes after midnight, as texts. */
interface TimeBand {
  flightStartTime: string;
  flightEndTime: string;
}

interface FlightFilters {
  includeNonStop?: boolean;
  includeOneStop?: boolean;
  includeTwoStops?: boolean;
  airlineCodesToBeIncluded?: readonly string[];
  onwardDepartureTimes?: readonly TimeBand[];
  returnDepartureTimes?: readonly TimeBand[];
  /** Whether only flights that the company recommends are wanted. */
  applyOJFilter?: boolean;
}

export interface FlightQuestion {
  costingId: string;
  flightFiltersRequest?: FlightFilters;
}

/** Which page of trains is wanted, and whether the one in hand had neighbours. */
export interface TrainQuestion {
  earlier: boolean;
  later: boolean;
  hadEarlier: boolean;
  hadLater: boolean;
}

const itemsOf = (plan: Plan, firstDay: number) => priceItems('', plan, placeStops(plan, firstDay), firstDay);

const pick = <Item extends CostedItem>(items: readonly Priced<Item>[], key: string, what: string) =>
  found(
    items.find(({ item }) => item.configKey === key || item.costingId === key),
    what,
  );

const tripsOf = ({ allTrips, trips }: Flight) => allTrips.flatMap((key) => trips[key] ?? []);

function leavesWithin(trip: FlightTrip | undefined, bands: readonly TimeBand[] = []) {
  if (!trip || !bands.length) return true;
  const leaves = minutesOf(trip.routes[0]?.departureTime);
  return bands.some((band) => Number(band.flightStartTime) <= leaves && leaves <= Number(band.flightEndTime));
}

function passes(flight: Flight, filters: FlightFilters) {
  const trips = tripsOf(flight);
  const stops = Math.max(...trips.map(({ routes }) => routes.length - 1));
  const airlines = filters.airlineCodesToBeIncluded ?? [];
  return (
    [filters.includeNonStop, filters.includeOneStop, filters.includeTwoStops][stops] !== false &&
    (!airlines.length || airlines.includes(flight.airlineCode)) &&
    leavesWithin(trips[0], filters.onwardDepartureTimes) &&
    leavesWithin(trips[1], filters.returnDepartureTimes) &&
    (!filters.applyOJFilter || (stops === 0 && !!flight.refundable))
  );
}

/** The other lines for the same journeys. */
export function alternativeFlights(plan: Plan, firstDay: number, question: FlightQuestion) {
  const flightOf = (one: Plan) => pick(itemsOf(one, firstDay).flights, question.costingId, 'flight');
  const present = withoutSoldOutFare(quoteItem(flightOf(plan), plan, false));

  return flightLines
    .filter(({ id }) => id !== present.item.identifier)
    .map(({ id }) => {
      const changed = structuredClone(plan);
      changeFlight(changed, present.item.configKey, id);
      return flightOf(changed);
    })
    .filter(({ item }) => passes(item, question.flightFiltersRequest ?? {}))
    .map(({ item, cost }) => ({
      flightCostingsList: [item],
      refundable: item.refundable,
      cost,
      diff: toDiff(cost - present.cost),
      tripTimingsList: tripsOf(item).map(({ routes }) => routes.map((leg) => leg.departureTime.slice(0, 5))),
    }));
}

/** A day's trains come in three pages: before 06:00, until 18:00, and after. */
const PAGE_STARTS = [0, 360, 1080];

function pageOf({ earlier, later, hadEarlier, hadLater }: TrainQuestion) {
  if (earlier && hadLater) return 0;
  return later && hadEarlier ? 2 : 1;
}

export function alternativeTrains(plan: Plan, firstDay: number, configKey: string, question: TrainQuestion) {
  const present = quoteItem(pick(itemsOf(plan, firstDay).trains, configKey, 'train'), plan, false);
  const { from, to } = wayOf(plan, configKey, 'TRAIN');
  const page = pageOf(question);

  const alternates = [...trainDepartures.entries()]
    .filter(([, { leaves }]) => PAGE_STARTS.findLastIndex((start) => start <= leaves) === page)
    .sort(([, a], [, b]) => a.leaves - b.leaves)
    .map(([index]) =>
      trainBetween(configKey, from, to, present.item.dateMillis, countPeople(plan.guests), index),
    )
    .filter(({ item }) => item.trainId !== present.item.trainId)
    .map(({ item, cost }) => ({ ...item, diff: toDiff(cost - present.cost) }));
  return { alternates, earlier: page > 0, later: page < PAGE_STARTS.length - 1 };
}

export function alternativeModes(
  fromCityId: number,
  toCityId: number,
  currentModes: readonly TransferMode[],
) {
  const [from, to] = [cityById(fromCityId), cityById(toCityId)];
  return {
    fromCity: from.name,
    toCity: to.name,
    fromCityId,
    toCityId,
    alternateModes: modesBetween(from, to).map((mode) => ({
      type: mode === 'FLIGHT' ? 'FLIGHTS' : mode,
      chosen: currentModes.includes(mode),
      modes: [mode],
    })),
  };
}
