/*
 * Ends the search questions: it turns the answers into a hotel request in the store, opens one of
 * three screens and records the event. The request is stored before the navigation, so a screen
 * that opens can already read it. Which screen opens depends on the parameters that the search
 * began with, not on the answers.
 */
import type { GCMState } from '#/features/shared/costingWizard/GCMState';
import { toGuestRooms } from '#/features/shared/costingWizard/paxRooms';
import { toStayConfig } from '#/features/shared/hotels/booking/StayConfig';
import { getPaxConfigText } from '#/features/shared/itinerary/getPaxConfigText';
import { isDomesticCity } from '#/features/stays/isDomesticCity';
import { ISLAND_CITY_ID } from '#/features/stays/ISLAND_CITY_ID';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { EVENT_HOTELS_SEARCHED } from '#/foundation/constants/analyticsEvents';
import {
  SCREEN_MALDIVES_DETAIL,
  SCREEN_STAY_HOTEL_DETAIL,
  SCREEN_STAY_HOTEL_LIST,
} from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import type { RouteParams } from '#/foundation/navigation/RouteParams';
import type { Navigation } from '#/foundation/navigation/ScreenProps';
import { rootStore } from '#/stores/rootStore';

/** Opens the hotel that was asked for, or else the list, and keeps the search for it. */
export function searchStay(
  navigation: Navigation,
  { cityId, planningToolId, slug, source }: NonNullable<RouteParams['StaySearch']>,
  { departureDate: period, departureCity, paxConfig }: GCMState,
): void {
  // Without a complete period nothing happens at all: no request, no navigation, no event.
  if (!period || typeof period === 'string') return;
  const { start: checkInDate, end: checkOutDate } = period;
  const rooms = toGuestRooms(paxConfig);
  // Looked up only when the questions are answered, because a link can open the search before the cities have
  // loaded.
  const city = departureCity ?? rootStore.citiesStore.cities.find(({ value }) => value === Number(cityId));
  // The id is kept even when no city matches it: '100' gives 100 with no name. A missing id
  // becomes NaN and then `undefined`, so NaN never reaches the request.
  const destination = city?.value ?? (Number(cityId) || undefined);

  rootStore.otaHotelStore.updateHotelRequest({
    checkInDate,
    checkOutDate,
    passengerConfiguration: { hotelGuestRoomConfiguration: rooms },
    filters: { sortingCategory: 'STAR_RATING', sortingType: 'DESC' },
    cityId: destination,
    cityName: city?.label,
    domestic: isDomesticCity(city),
    planningToolId,
  });

  // Pushed, because a hotel that is open further down keeps its own state.
  if (cityId === ISLAND_CITY_ID && slug) {
    // This screen gets both dates, whereas the other hotel page gets what `toStayConfig` makes of
    // them.
    const costingConfig = { checkInDate, checkOutDate, hotelGuestRoomConfigurations: rooms };
    navigation.push(SCREEN_MALDIVES_DETAIL, { slug, source, costingConfig });
  } else if ((planningToolId && cityId) || slug) {
    // A `planningToolId` counts only together with a city. With `planningToolId` 2001 alone the
    // list opens, while a slug is enough by itself.
    const costingConfig = toStayConfig(checkInDate, checkOutDate, rooms);
    navigation.push(SCREEN_STAY_HOTEL_DETAIL, { slug, planningToolId, source, cityId, costingConfig });
  } else {
    navigateTo(SCREEN_STAY_HOTEL_LIST, { source });
  }

  recordEvent(EVENT_HOTELS_SEARCHED.name, {
    city: destination,
    checkin: checkInDate,
    checkout: checkOutDate,
    paxConfig: getPaxConfigText(rooms, { withRooms: true }),
  });
}
