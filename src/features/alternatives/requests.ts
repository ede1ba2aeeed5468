/*
 * Fetches replacements for hotels, activities, flights and trains. Each function sends one
 * request, passes the reply through `expectSuccess` or `requireData`, and returns the records
 * together with a currency. Flights and trains are looked up by the item they replace, hotels by
 * the stay and its guests, activities by a ready-made search. The caller gets plain fields and
 * does not need to know how the reply is nested.
 */
import { apiCall } from '#/foundation/api/apiCall';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import { requireData } from '#/foundation/api/requireData';
import { buildPath, withQuery } from '#/foundation/constants/buildPath';
import {
  CONSTANT_activityAlternates,
  CONSTANT_flightAlternates,
  CONSTANT_hotelAlternates,
  CONSTANT_trainAlternate,
} from '#/foundation/constants/endpoints';
import { readRecords } from '#/foundation/utils/readRecords';
import type { Activity } from '#/stores/records/Activity';
import type { CostedFlight } from '#/stores/records/Flight';
import type { GuestRoom } from '#/stores/records/Hotel';
import type { HotelFilters } from '#/stores/records/HotelSearch';

import type { ActivitySearch } from './activities/findActivitySlot';
import type { FlightAlternatives, HotelAlternatives, HotelStay, TrainAlternatives } from './Alternatives';
import { toFlightFiltersRequest, type FlightFilterState } from './flights/flightFilters';

/**
 * Applied with `??`, so it steps in for a missing or null currency but not for an empty string.
 */
const DEFAULT_CURRENCY = 'INR';

export async function fetchHotelAlternatives(
  { configKey, checkInDate, checkOutDate, hotelCostingKey, cityId, itineraryId }: HotelStay,
  guestRoomConfigurations: readonly GuestRoom[],
  filters: HotelFilters,
) {
  const { data, displayCurrency } = await apiCall<HotelAlternatives>(CONSTANT_hotelAlternates, {
    configKey,
    checkInDate,
    checkOutDate,
    hotelCostingKey,
    cityId,
    itineraryId,
    hotelGuestConfiguration: { guestRoomConfigurations },
    filters,
    pageNum: 1,
  }).then(expectSuccess);
  // `filterOptions` can be undefined here. The listing screen then keeps the options that it
  // already knows.
  return {
    hotels: readRecords(data?.hotelCostingVOList),
    filterOptions: data?.alternateHotelFilters,
    displayCurrency: displayCurrency ?? DEFAULT_CURRENCY,
  };
}

export async function fetchActivityAlternatives(search: ActivitySearch) {
  const { data, displayCurrency } = expectSuccess(
    await apiCall<Activity[]>(CONSTANT_activityAlternates, search),
  );
  return { activities: readRecords(data), displayCurrency: displayCurrency ?? DEFAULT_CURRENCY };
}

/** Flights of these providers, and those booked by hand, are replaced from any provider. */
const OPEN_PROVIDERS = ['QLMON', 'SKYPICKER'];

export async function fetchFlightAlternatives(
  itineraryId: string,
  { costingId, ourSourceProvider, offline }: CostedFlight,
  filters: FlightFilterState,
) {
  // A provider outside the list is sent along with the request. For "SKYPICKER", for an offline
  // flight or for one without a provider, null is sent instead.
  const isBound = ourSourceProvider && !offline && !OPEN_PROVIDERS.includes(ourSourceProvider);
  const reply = await apiCall<FlightAlternatives>(CONSTANT_flightAlternates, {
    costingId,
    itineraryId,
    sourceProvider: isBound ? ourSourceProvider : null,
    flightFiltersRequest: toFlightFiltersRequest(filters),
  });
  return {
    flights: readRecords(requireData(reply).comboFlightCostings),
    displayCurrency: reply.displayCurrency ?? DEFAULT_CURRENCY,
  };
}

/**
 * The result of `fetchTrainAlternatives` names its two availability flags in the same way, so they
 * can go into the request for the next page unchanged.
 */
export interface TrainPageRequest {
  /**
   * Which page is wanted, seen from the present one. With neither, the trains around the itinerary's train.
   */
  earlier: boolean;
  later: boolean;
  /** Whether the present page has one before it, and one after it. */
  earlierAvailable: boolean;
  laterAvailable: boolean;
}

export async function fetchTrainAlternatives(
  itineraryId: string,
  configKey: string,
  { earlier, later, earlierAvailable, laterAvailable }: TrainPageRequest,
) {
  const path = withQuery(buildPath(CONSTANT_trainAlternate, { itineraryId, trainIdentifier: configKey }), {
    earlier,
    later,
    earlieravailable: earlierAvailable,
    lateravailable: laterAvailable,
  });
  // All parameters travel in the path and the query, so the second argument stays empty.
  const reply = await apiCall<TrainAlternatives>(path, {}, 'GET');
  const page = requireData(reply);
  // An empty list is truthy and passes as a page without trains. A missing one is thrown as an
  // error, so that it is not taken for an empty result.
  if (!page.alternates) throw new Error('The reply holds no page of trains');
  return {
    trains: readRecords(page.alternates),
    earlierAvailable: Boolean(page.earlier),
    laterAvailable: Boolean(page.later),
    displayCurrency: reply.displayCurrency ?? DEFAULT_CURRENCY,
  };
}
