/*
 * Holds the actions behind the pages of one hotel: finding it, turning it into an itinerary,
 * changing its rooms and applying offers. `findHotel` puts the hotel and its search identifier
 * into the flow's state, and `createItinerary` later reads them from there, so the search has to
 * come first for a hotel without an itinerary. `createHotelBooking` works on the same flow and
 * supplies the loading states, the error messages and the steps after the itinerary exists. Once
 * there is an itinerary, `bookRooms` and `applyOffer` work on that instead of making another.
 */
import { createHotelBooking } from '#/features/shared/hotels/booking/createHotelBooking';
import { getCheckOutDate, toRequestedConfig } from '#/features/shared/hotels/booking/StayConfig';
import { hotelInitialFilters } from '#/features/shared/hotels/list/hotelFilters';
import { getHotelData } from '#/features/shared/itinerary/deals/getHotelData';
import { changeHotel } from '#/features/shared/itinerary/requests';
import type { OfferToApply } from '#/features/shared/offers/requests';
import { isDomesticCity } from '#/features/stays/isDomesticCity';
import { createStayItinerary, fetchHotelBySlug, searchHotels } from '#/features/stays/requests';
import { requireData } from '#/foundation/api/requireData';
import { CONSTANT_serverResponseErrorText } from '#/foundation/constants/uiTexts';
import type { Flow } from '#/foundation/flow/createFlow';
import { rootStore } from '#/stores/rootStore';

import type { StayState } from './StayState';

/** Names a hotel, or only its city. Links bring the ids as texts. */
export interface WantedHotel {
  slug?: string;
  planningToolId?: number | string;
  cityId?: number | string;
}

/** Actions reject when they fail, unless they say otherwise. */
export function getOTAHotelAction(flow: Flow<StayState>) {
  const { get, set } = flow;
  const booking = createHotelBooking(flow, { flightsBookedByUserAlready: false });
  const { whileLoading, whileApplying, sayAndRethrow, takeItinerary } = booking;

  async function findHotel({ slug, planningToolId, cityId }: WantedHotel): Promise<void> {
    // The search needs a city and a `planningToolId`. When both are given the lookup is skipped;
    // otherwise the slug is resolved to them first. A failed lookup rejects here, before any
    // search is sent.
    const uncosted =
      (planningToolId && cityId) || !slug ? undefined : requireData(await fetchHotelBySlug(slug));
    const { costingConfig } = get();
    const reply = await searchHotels({
      checkInDate: costingConfig.departureDate,
      checkOutDate: getCheckOutDate(costingConfig),
      cityId: uncosted?.cityId ?? Number(cityId),
      passengerConfiguration: { hotelGuestRoomConfiguration: costingConfig.hotelGuestRoomConfigurations },
      filters: { planningToolId: uncosted?.planningToolId ?? planningToolId, ...hotelInitialFilters },
    });
    // `searchIdentfier` is spelt as the reply spells it. A reply without `hotels` counts as one
    // without results.
    const { hotelCostingVOList, searchIdentfier } = requireData(reply).hotels ?? {};
    const found = hotelCostingVOList?.[0];
    // Without rates the hotel from the slug lookup is still shown. If there was no lookup either,
    // the state has no hotel.
    const hotelData = found ?? uncosted;
    const { cities, indianCities } = rootStore.citiesStore;
    const city = [...cities, ...indianCities].find(({ value }) => value === hotelData?.cityId);
    // `domestic` stays `undefined` when the city is unknown, which is not the same as `false`. The
    // identifier is set only with a found hotel, because its absence marks a hotel without rates.
    set({
      displayCurrency: reply.displayCurrency ?? 'INR',
      hotelData,
      domestic: city && isDomesticCity(city),
      searchIdentifier: found && searchIdentfier,
    });
  }

  const createItinerary = (roomIdentifiers: readonly string[]) =>
    whileLoading(async () => {
      // Read when the action runs, so the latest search and stay count. The nights of the found
      // hotel take precedence over those asked for, which only fill in when it names none.
      const { hotelData, searchIdentifier, costingConfig } = get();
      const { identifier = '', sourceProvider = '', numberOfNights = costingConfig.nights } = hotelData ?? {};
      const reply = await createStayItinerary({
        entity: 'HOTELS',
        searchIdentifier,
        identifier,
        sourceProvider,
        subIdentifiers: roomIdentifiers,
        costingConfig: toRequestedConfig({ ...costingConfig, nights: numberOfNights }),
        leadSource: await booking.leadSource(),
      });
      // `applyOffer` needs the id at once, without reading the state again.
      return takeItinerary(reply).itinerary.itineraryId;
    });

  return {
    /** Searches for the hotel on the days of the stay. A hotel without rates on these days is no failure. */
    getHotelData: (wanted: WantedHotel) =>
      whileLoading(() => findHotel(wanted)).catch(sayAndRethrow(CONSTANT_serverResponseErrorText)),

    getItinerary: booking.getItinerary,
    confirmItinerary: booking.confirmItinerary,
    updateItineraryCost: booking.updateItineraryCost,
    removeOffer: booking.removeOffer,

    /** Makes the itinerary with these rooms, or changes its rooms to them. */
    async bookRooms(roomIdentifierList: readonly string[]): Promise<void> {
      const { itineraryDetail } = get();
      const hotel = getHotelData(itineraryDetail);
      if (!itineraryDetail || !hotel)
        return void (await createItinerary(roomIdentifierList).catch(
          sayAndRethrow(CONSTANT_serverResponseErrorText),
        ));
      // Compares by position: rooms [a, b] against a saved [a, a] differ at the second place and
      // are sent, while [a, a] sends nothing. An empty list counts as unchanged.
      if (roomIdentifierList.every((wanted, index) => hotel.roomsInHotel[index]?.identifier === wanted))
        return;

      const { itineraryId } = itineraryDetail.itinerary;
      const { configKey, planningToolId } = hotel;
      await booking
        .changeItinerary(() => changeHotel({ configKey, itineraryId, planningToolId, roomIdentifierList }))
        .catch(sayAndRethrow('Room update failed'));
    },

    /** Applies an offer. Without an itinerary, one is made with these rooms first. */
    applyOffer: (offer: OfferToApply, roomIdentifiers: readonly string[] = []) =>
      whileApplying(async () => {
        // With an itinerary the room identifiers are ignored.
        const itineraryId =
          get().itineraryDetail?.itinerary.itineraryId ??
          (await createItinerary(roomIdentifiers).catch((cause: unknown) => {
            // Not a `RefusalError`, which the caller would take for a refused coupon.
            const error = new Error('The stay has no itinerary to apply an offer to', { cause });
            // Only an explicit `false` hands the message over to the caller; a missing value still
            // shows the toast.
            if (offer.showToastMessage === false) throw error;
            return sayAndRethrow(CONSTANT_serverResponseErrorText)(error);
          }));
        // The id comes after the spread, so it replaces one that the offer brings.
        await booking.applyOffer({ ...offer, itineraryId });
      }),
  };
}
