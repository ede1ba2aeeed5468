/*
 * Runs the search behind a list of places and returns its results with the handlers to sort,
 * reload and page. Ordering by rating uses a text search; the other two orders first find a spot,
 * the traveller's or the hotel's, and then search around it. The loaders only report success,
 * while the places themselves are read from the store under the same query or spot. If the
 * traveller cannot be located, the sort falls back to ratings.
 */
import dayjs from 'dayjs';
import { useState } from 'react';

import { getCurrentLocation } from '#/features/places/location/getCurrentLocation';
import { recordPlacesClick } from '#/features/places/recordPlacesClick';
import { useLoad } from '#/foundation/api/useLoad';
import type { RouteParams } from '#/foundation/navigation/RouteParams';
import { OpenAppSettings } from '#/foundation/utils/OpenAppSettings';
import { showAlert } from '#/foundation/utils/showAlert';
import { formatTripDay } from '#/foundation/utils/tripDays';
import { wait } from '#/foundation/utils/wait';
import { rootStore } from '#/stores/rootStore';

import { BY_RATING, SORT_OPTIONS } from './placeOptions';

/** Lets the options close before the system may ask for a permission. */
const LOCATING_DELAY = 500;

type Sort = (typeof SORT_OPTIONS)[number];

interface Spot {
  lat: number;
  lng: number;
}

/** The places of a category in the chosen order. For an `observer`: it reads the results. */
export function usePlaceSearch({ title: keyword, city, searchQuery }: RouteParams['NearBy']) {
  const { placesStore: store } = rootStore;
  const [sort, setSort] = useState<Sort>(BY_RATING);
  // Set only after the spot has been found. Until then a search by distance has no results to read
  // from the store.
  const [spot, setSpot] = useState<Spot>();
  const [isOffered, setIsOffered] = useState(() => ({
    text: true,
    nearby: true,
    nearHotel: isStayingIn(city),
  }));

  // Picking the current option again changes no state and so triggers no load by itself, hence the
  // direct reload.
  function chooseSort(option: Sort) {
    recordPlacesClick('sort', option.eventType);
    setSort(option);
    if (option === sort) void spotSearch.reload();
  }

  async function findTraveller(signal: AbortSignal): Promise<Spot | undefined> {
    const { coords, isRefused } = await getCurrentLocation();
    if (coords) return { lat: coords.latitude, lng: coords.longitude };
    // Checked before the fallback, so that a search already overtaken by another choice neither
    // resets the sort nor raises an alert.
    if (signal.aborted) return undefined;
    recordPlacesClick('sort', BY_RATING.eventType);
    setSort(BY_RATING);
    // The option disappears from `sortOptions` for as long as this hook stays mounted.
    setIsOffered({ ...isOffered, nearby: false });
    alertNoLocation(isRefused);
    return undefined;
  }

  // Both resolve to false when the search has failed.
  const textSearch = useLoad(() => store.loadTextSearch(searchQuery), [searchQuery]);
  // The signal is checked after each wait, so an overtaken search does not ask for the location or
  // overwrite the spot. Those exits return true, as does a search without a spot, because only
  // false counts as a failure.
  const spotSearch = useLoad(
    async ({ signal }) => {
      await wait(LOCATING_DELAY);
      if (signal.aborted) return true;
      const found = sort.type === 'nearby' ? await findTraveller(signal) : findHotel();
      if (signal.aborted) return true;
      setSpot(found);
      return !found || store.loadLocationSearch({ ...found, keyword });
    },
    [sort.type],
    { enabled: sort !== BY_RATING },
  );

  // Loading flag, outcome and reload all come from the search that belongs to the current sort.
  const { isLoading, data, reload } = sort === BY_RATING ? textSearch : spotSearch;
  const results =
    sort === BY_RATING
      ? store.getSearchResultsByText(searchQuery)
      : spot && store.getSearchResultsByLocation({ ...spot, keyword });

  // Without a token there is no further page, so reaching the end again does nothing.
  function loadMore() {
    const token = results?.token;
    if (!token) return;
    if (sort.type === 'text') void store.paginateTextSearch(searchQuery, token);
    if (sort.type === 'nearby' && spot) void store.paginateLocationSearch({ ...spot, keyword, token });
  }

  // A failure is reported only when there is nothing to show, so places already in the store stay
  // on screen after a failed reload.
  const places = results?.searchResults ?? [];
  return {
    sort,
    sortOptions: SORT_OPTIONS.filter(({ type }) => isOffered[type]),
    chooseSort,
    places,
    isLoading,
    hasFailed: data === false && places.length === 0,
    reload,
    loadMore,
  };
}

/** From the start of the first day to the start of the last, by the device's clock. */
function isStayingIn({ startDay, endDay }: RouteParams['NearBy']['city'] = {}): boolean {
  // For a stay from the 3rd to the 6th this is true from midnight on the 3rd to midnight on the
  // 6th, so not during the 6th itself. Going through a date text makes dayjs read each day as
  // local midnight.
  if (!startDay || !endDay) return false;
  const startOf = (day: Date) => dayjs(formatTripDay(day, 'YYYY-MM-DD')).valueOf();
  return startOf(startDay) <= Date.now() && Date.now() <= startOf(endDay);
}

function findHotel(): Spot | undefined {
  const hotel = rootStore.itineraries.getHotelByDate(dayjs().format('DDMMYYYY'));
  // The back end may send the coordinates as texts.
  const spot = { lat: Number(hotel.lat), lng: Number(hotel.lon) };
  // A missing coordinate becomes NaN and an empty one 0. Both are falsy, so either gives no spot.
  return spot.lat && spot.lng ? spot : undefined;
}

/**
 * The settings button is offered only after a refusal, which is something the traveller can change
 * there.
 */
function alertNoLocation(isRefused = false): void {
  const settings = { text: 'Open Settings', onPress: () => void OpenAppSettings.open() };
  showAlert('Device location unavailable!', 'Unable to perform Location Search...', [
    ...(isRefused ? [settings] : []),
    { text: 'OK' },
  ]);
}
