/*
 * Runs the hotel search for the request that otaHotelStore holds and lists the result, with the
 * filters in the footer. The store's listChoice links the two: applyFilters writes it before it
 * reloads, because findHotels reads the filters from there, and a failed search puts back the
 * choice that belongs to the hotels still listed. A tap on a card leads to the hotel's page, or to
 * the resort page for certain hotels with a slug.
 */
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';

import { toStayConfig } from '#/features/shared/hotels/booking/StayConfig';
import { hotelInitialFilters, toHotelFilters } from '#/features/shared/hotels/list/hotelFilters';
import { HotelFiltersWrapper } from '#/features/shared/hotels/list/HotelFiltersWrapper';
import { Listing } from '#/features/shared/hotels/list/Listing';
import { isListed, mapHotelCards } from '#/features/shared/hotels/list/mapHotelCards';
import { getRoomText } from '#/features/shared/hotels/stayTexts';
import { ISLAND_CITY_ID } from '#/features/stays/ISLAND_CITY_ID';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { useLoad } from '#/foundation/api/useLoad';
import { EVENT_HOTELS_FILTER_APPLIED } from '#/foundation/constants/analyticsEvents';
import {
  SCREEN_APP_LOGIN,
  SCREEN_MALDIVES_DETAIL,
  SCREEN_STAY_HOTEL_DETAIL,
  SCREEN_STAY_HOTEL_LIST,
} from '#/foundation/constants/routeNames';
import { CONSTANT_serverResponseErrorText } from '#/foundation/constants/uiTexts';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { countFound } from '#/foundation/utils/countFound';
import { toastBottom } from '#/foundation/utils/toasts';
import type { Hotel } from '#/stores/records/Hotel';
import type { HotelFilters, HotelFilterSelection, HotelSearchRequest } from '#/stores/records/HotelSearch';
import { rootStore } from '#/stores/rootStore';
import { Header } from '#/ui/common/headers/Header';
import { useIsLoggedIn } from '#/ui/common/login/useIsLoggedIn';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Screen } from '#/ui/screen/Screen';

import { getSimilarHotel } from './getSimilarHotel';

const { otaHotelStore } = rootStore;

/** The hotels of the search that was the newest when the list was opened. */
export const OTAHotelListingScreen = observer(function OTAHotelListingScreen({
  navigation,
  route,
}: ScreenProps<'StayHotelList'>) {
  const { source = SCREEN_STAY_HOTEL_LIST } = route.params ?? {};
  const isLoggedIn = useIsLoggedIn();
  // Keeps the request of the first render, so that a newer one in the store does not change the
  // dates and rooms of this list or of its reloads.
  const [wanted] = useState(otaHotelStore.hotelSearchRequest);
  const { checkInDate = '', checkOutDate = '', passengerConfiguration, domestic } = wanted;
  const rooms = passengerConfiguration?.hotelGuestRoomConfiguration ?? [];

  // The choice behind the hotels on screen. It moves on only when a search succeeds, so after a
  // failure it still names the last one that produced a list.
  const listedChoice = useRef(otaHotelStore.listChoice);
  const search = useLoad(() => findHotels(wanted), [], {
    onSuccess() {
      listedChoice.current = otaHotelStore.listChoice;
    },
    onError() {
      // If the list shows choice A and the search for B fails, the store returns to A, and the
      // filters agree with the list again.
      otaHotelStore.keepListChoice(listedChoice.current);
      // The toast is for a list that stays on screen. Without earlier data the page shows
      // LoadFailed instead.
      if (search.data) toastBottom(CONSTANT_serverResponseErrorText);
    },
  });
  // `searchIdentfier` is spelled as in the reply, whose fields findHotels passes on unchanged. The
  // hotel's page receives it as `searchIdentifier`.
  const {
    others = [],
    top = [],
    displayCurrency,
    searchIdentfier = '',
    alternateHotelFilters,
  } = search.data ?? {};

  function applyFilters(selection: HotelFilterSelection) {
    const filters = toHotelFilters(selection, otaHotelStore.listChoice?.filters);
    otaHotelStore.keepListChoice({ selection, filters });
    recordFilters(filters);
    void search.reload();
  }

  function openResort(slug: string) {
    const costingConfig = { checkInDate, checkOutDate, hotelGuestRoomConfigurations: rooms };
    const params = { slug, source, costingConfig };
    // A guest is sent to the login first, which gets the resort's route and parameters in
    // passThrough so that the way there is not lost.
    if (isLoggedIn) return navigation.push(SCREEN_MALDIVES_DETAIL, params);
    navigation.navigate(SCREEN_APP_LOGIN, {
      selectPreferredLanguage: true,
      regionCode: 'mle',
      passThrough: { screenName: SCREEN_MALDIVES_DETAIL, params },
    });
  }

  function openHotel(hotelData: Hotel, index: number, isTop: boolean) {
    // A second tap can land while the hotel slides in.
    if (!navigation.isFocused()) return;
    // This has to come before the push below, as such a hotel opens by its slug and needs neither
    // the search nor the rows.
    if (hotelData.cityId === ISLAND_CITY_ID && hotelData.hotelSlug) return openResort(hotelData.hotelSlug);
    // Each row holds at most eight neighbours of a card. For the top hotel at index 2 of 20, the
    // exclusive row gets positions 0, 1 and 3 to 8. A hotel from the other list gets an empty
    // exclusive row.
    navigation.push(SCREEN_STAY_HOTEL_DETAIL, {
      hotelData,
      source,
      costingConfig: toStayConfig(checkInDate, checkOutDate, rooms),
      searchIdentifier: searchIdentfier,
      displayCurrency,
      domestic,
      similarHotel: getSimilarHotel(others, isTop ? 0 : index),
      qlmExclusive: isTop,
      qlmExclusiveHotels: isTop ? getSimilarHotel(top, index) : [],
    });
  }

  // Only cards that pass isListed count, so the number can be lower than the two lists together.
  // The title stays empty during a search, when the count would still be that of the former
  // result.
  const count = [...top, ...others].filter(isListed).length;
  return (
    <Screen
      header={<Header title={search.data && !search.isLoading ? countFound(count, 'hotel') : ''} />}
      footer={
        <HotelFiltersWrapper
          alternateHotelFilters={alternateHotelFilters}
          selection={otaHotelStore.listChoice?.selection}
          applyFilters={applyFilters}
        />
      }
    >
      {search.hasFailed && !search.data ? (
        <LoadFailed onRetry={search.reload} />
      ) : (
        <Listing
          topHotelList={top}
          allHotelData={others}
          isLoading={search.isLoading}
          isHotelDataAvailable
          paxText={getRoomText(rooms.length)}
          showWishlistIcon
          onPress={openHotel}
        />
      )}
    </Screen>
  );
});

async function findHotels(wanted: Partial<HotelSearchRequest>) {
  const { checkInDate, checkOutDate, cityId, passengerConfiguration, planningToolId } = wanted;
  // Until the user has chosen filters, hotelInitialFilters apply.
  const reply = await otaHotelStore.getHotelList({
    checkInDate,
    checkOutDate,
    cityId,
    passengerConfiguration,
    filters: { planningToolId, ...(otaHotelStore.listChoice?.filters ?? hotelInitialFilters) },
  });
  // The throw turns a missing reply into a failed load, so that onError runs. A reply that merely
  // lacks hotels passes on.
  if (!reply) throw new Error('The search for hotels has failed');

  const { displayCurrency = 'INR' } = reply;
  const { hotelCostingVOList, ...about } = reply.data?.hotels ?? {};
  const [others, top] = mapHotelCards(hotelCostingVOList, { displayCurrency, perNight: true });
  return { ...about, others, top, displayCurrency };
}

/**
 * The keys are the property names that analytics receives, so another spelling would be recorded
 * as another property.
 */
function recordFilters({ sortingType, sortingCategory, starRatings, amenities, types }: HotelFilters) {
  recordEvent(EVENT_HOTELS_FILTER_APPLIED.name, {
    sortType: sortingType,
    sortCatogery: sortingCategory,
    starCategories: starRatings,
    inclusions: amenities,
    hotelType: types,
  });
}
