/*
 * Loads the trip behind a notification and folds what was found into the route's parameters.
 * `loadTrip` takes its own previous result, so that a repeated load can tell whether the trip was
 * costed in between. `updateParams` then prefers the record's date and city, and drops the
 * message's other details once they describe a different departure.
 */
import { fromCostingDate } from '#/features/shared/itinerary/costing/costingDates';
import { fetchItineraryDetails } from '#/features/shared/itinerary/requests';
import { expectItinerary } from '#/features/shared/itinerary/state/applyItineraryReply';
import { requireData } from '#/foundation/api/requireData';
import { isDeepEqual } from '#/foundation/utils/isDeepEqual';
import { DAY_MS } from '#/foundation/utils/tripDays';
import type { ItineraryDetail } from '#/stores/records/Itinerary';
import { rootStore } from '#/stores/rootStore';

import type { NotificationDetailsParams } from './NotificationDetailsParams';

export interface LoadedTrip {
  readonly record: ItineraryDetail;
  readonly displayCurrency?: string;
  /** When the trip was costed since. */
  readonly costedDateMillis?: number;
}

export async function loadTrip(itineraryId: string, before?: LoadedTrip): Promise<LoadedTrip> {
  const reply = await fetchItineraryDetails(itineraryId);
  const record = expectItinerary(requireData(reply));
  // A first load has nothing to compare with, so it sets no time. A later one needs a fresh cost
  // and a record with different content; otherwise the earlier time is carried over.
  const isCostedAnew = before && !record.itinerary.staleCost && !isDeepEqual(record, before.record);
  return {
    record,
    displayCurrency: reply.displayCurrency,
    costedDateMillis: isCostedAnew ? Date.now() : before?.costedDateMillis,
  };
}

/** What the route's parameters tell of the trip, unless another date or city was chosen for it since. */
export function updateParams(
  params: NotificationDetailsParams,
  { record, costedDateMillis }: LoadedTrip,
): NotificationDetailsParams {
  const { departureDate, departureAirport } = record.costingConfiguration ?? {};
  const { indianCities } = rootStore.citiesStore;
  const departureDateMillis = departureDate
    ? Date.parse(fromCostingDate(departureDate))
    : params.departureDateMillis;
  const departureCity = indianCities.find(({ airportCode }) => airportCode === departureAirport)?.label;

  // A shift of 20 hours still counts as the same date, one of 24 hours doesn't. An undefined date
  // becomes NaN, which makes the comparison false and keeps the parameters.
  const isOtherDate = Math.abs(Number(departureDateMillis) - Number(params.departureDateMillis)) >= DAY_MS;
  // Messages say "Mumbai" where the list has "Mumbai, IN".
  const isOtherCity =
    params.departureCity && departureCity && !departureCity.startsWith(params.departureCity);
  const { itineraryId, title, image } = params;
  const told: NotificationDetailsParams = isOtherDate || isOtherCity ? { itineraryId, title, image } : params;
  return {
    ...told,
    departureDateMillis,
    departureCity: told.departureCity ?? departureCity,
    costedDateMillis: costedDateMillis ?? told.costedDateMillis,
  };
}
