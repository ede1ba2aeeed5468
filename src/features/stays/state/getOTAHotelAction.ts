import { hotelInitialFilters } from '#/features/shared/hotels/list/hotelFilters';
import { fromCostingDate, toCostingDate } from '#/features/shared/itinerary/costing/costingDates';
import { updateCost } from '#/features/shared/itinerary/costing/updateCost';
import { getHotelData } from '#/features/shared/itinerary/deals/getHotelData';
import { changeHotel, changeRoute, fetchItineraryDetails } from '#/features/shared/itinerary/requests';
import { applyOffer, type OfferToApply } from '#/features/shared/offers/applyOffer';
import { removeOffer, type OfferToRemove } from '#/features/shared/offers/removeOffer';
import { createStayItinerary, fetchHotelBySlug, searchHotels } from '#/features/stays/requests';
import { getCheckOutDate, type StayConfig } from '#/features/stays/StayConfig';
import { getLeadSource } from '#/foundation/analytics/getLeadSource';
import type { ApiResponse } from '#/foundation/api/ApiResponse';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import { requireData } from '#/foundation/api/requireData';
import { CONSTANT_serverResponseErrorText } from '#/foundation/constants/uiTexts';
import type { Flow } from '#/foundation/flow/createFlow';
import { logError } from '#/foundation/logging/logError';
import { toastBottom } from '#/foundation/utils/toasts';
import type { RequestedCostingConfig } from '#/stores/records/Costing';
import type { ItineraryDetail } from '#/stores/records/Itinerary';
import { rootStore } from '#/stores/rootStore';

import type { StayState } from './StayState';

/** Ids arrive as texts from links. */
export interface WantedHotel {
  slug?: string;
  planningToolId?: number | string;
  cityId?: number | string;
}

const NO_AIRPORT = '$$$';

/** Actions reject when they fail, unless they say otherwise. */
export function getOTAHotelAction({ get, set, signal }: Flow<StayState>) {
  let running = 0;
  /** Counts the itineraries taken in, so that a reload can tell that a change has overtaken it. */
  let revision = 0;

  async function whileLoading<Result>(work: () => Promise<Result>): Promise<Result> {
    running += 1;
    set({ isLoading: true });
    try {
      return await work();
    } finally {
      running -= 1;
      set({ isLoading: running > 0 });
    }
  }

  async function whileApplying<Result>(work: () => Promise<Result>): Promise<Result> {
    set({ couponApplying: true });
    return work().finally(() => set({ couponApplying: false }));
  }

  const sayAndRethrow = (text: string) => (error: unknown) => {
    if (!signal.aborted) toastBottom(text);
    throw error;
  };

  function takeItinerary(reply: ApiResponse<ItineraryDetail>): ItineraryDetail {
    const itineraryDetail = requireData(reply);
    revision += 1;
    set({
      itineraryDetail,
      costingConfig: configOf(itineraryDetail) ?? get().costingConfig,
      displayCurrency: reply.displayCurrency ?? get().displayCurrency,
      isUnconfirmed: false,
    });
    return itineraryDetail;
  }

  async function loadStayItinerary(itineraryId: string): Promise<void> {
    const askedAt = revision;
    const reply = await fetchItineraryDetails(itineraryId);
    if (revision === askedAt) takeItinerary(reply);
  }

  const leadSource = async () => ({ ...(await getLeadSource()), prodType: get().prodType });

  async function findHotel({ slug, planningToolId, cityId }: WantedHotel): Promise<void> {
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
    const { hotelCostingVOList, searchIdentfier } = requireData(reply).hotels ?? {};
    const found = hotelCostingVOList?.[0];
    set({
      displayCurrency: reply.displayCurrency ?? 'INR',
      hotelData: found ?? uncosted,
      searchIdentifier: found && searchIdentfier,
    });
  }

  const createItinerary = (roomIdentifiers: readonly string[]) =>
    whileLoading(async () => {
      const { hotelData, searchIdentifier, costingConfig } = get();
      const { identifier = '', sourceProvider = '', numberOfNights = costingConfig.nights } = hotelData ?? {};
      const reply = await createStayItinerary({
        entity: 'HOTELS',
        searchIdentifier,
        identifier,
        sourceProvider,
        subIdentifiers: roomIdentifiers,
        costingConfig: toRequestedConfig({ ...costingConfig, nights: numberOfNights }),
        leadSource: await leadSource(),
      });
      return takeItinerary(reply).itinerary.itineraryId;
    }).catch(sayAndRethrow(CONSTANT_serverResponseErrorText));

  async function recost(
    { itinerary: { itineraryId, nights }, cityById }: ItineraryDetail,
    wanted: StayConfig,
  ) {
    if (wanted.nights !== nights) {
      const cities = [Number(Object.keys(cityById)[0])];
      expectSuccess(await changeRoute({ itineraryId, cities, nights: [wanted.nights] }));
    }
    await updateCost(
      itineraryId,
      {
        flightsBookedByUserAlready: false,
        costingType: 'RECOST',
        itineraryId,
        costingConfig: toRequestedConfig(wanted),
        leadSource: await leadSource(),
      },
      signal,
    );
  }

  /** Never rejects. After a change whose outcome isn't known, only the back end can tell what would be paid for. */
  async function confirmItinerary(): Promise<void> {
    const itineraryId = get().itineraryDetail?.itinerary.itineraryId;
    if (!itineraryId || signal.aborted) return;
    try {
      takeItinerary(await whileLoading(() => fetchItineraryDetails(itineraryId)));
    } catch (error) {
      logError(error);
      set({ isUnconfirmed: true });
    }
  }

  return {
    /** Searches one hotel for the days of the stay. One without rates is no failure. */
    getHotelData: (wanted: WantedHotel) =>
      whileLoading(() => findHotel(wanted)).catch(sayAndRethrow(CONSTANT_serverResponseErrorText)),

    getItinerary: (itineraryId: string) => whileLoading(() => loadStayItinerary(itineraryId)),

    confirmItinerary,

    /** Makes the itinerary with these rooms, or changes its rooms to them. */
    async bookRooms(roomIdentifierList: readonly string[]): Promise<void> {
      const { itineraryDetail } = get();
      const hotel = getHotelData(itineraryDetail);
      if (!itineraryDetail || !hotel) return void (await createItinerary(roomIdentifierList));
      if (roomIdentifierList.every((wanted, index) => hotel.roomsInHotel[index]?.identifier === wanted))
        return;

      const { itineraryId } = itineraryDetail.itinerary;
      const { configKey, planningToolId } = hotel;
      await whileLoading(async () => {
        try {
          takeItinerary(await changeHotel({ configKey, itineraryId, planningToolId, roomIdentifierList }));
        } catch (error) {
          await confirmItinerary();
          throw error;
        }
      }).catch(sayAndRethrow('Room update failed'));
    },

    /** Never rejects. Whatever comes of it, the state ends as the back end has it. */
    async updateItineraryCost(wanted: StayConfig): Promise<void> {
      const { itineraryDetail } = get();
      if (!itineraryDetail) return;
      await whileLoading(async () => {
        await recost(itineraryDetail, wanted).catch((error: unknown) => {
          if (signal.aborted) return;
          logError(error);
          toastBottom('We couldn’t change your stay. Please check its dates and travellers.');
        });
        await confirmItinerary();
      });
    },

    /** Without an itinerary, one is made with these rooms first. */
    applyOffer: (offer: OfferToApply, roomIdentifiers: readonly string[] = []) =>
      whileApplying(async () => {
        const itineraryId =
          get().itineraryDetail?.itinerary.itineraryId ?? (await createItinerary(roomIdentifiers));
        takeItinerary(await applyOffer({ ...offer, itineraryId }));
      }),

    /** Never rejects. */
    removeOffer: (offer: OfferToRemove) =>
      whileApplying(() => removeOffer(offer).then(takeItinerary)).catch(logError),
  };
}

function configOf({ costingConfiguration: config, itinerary }: ItineraryDetail): StayConfig | undefined {
  return (
    config && {
      departureDate: config.departureDate && fromCostingDate(config.departureDate),
      nights: itinerary.nights,
      hotelGuestRoomConfigurations: config.hotelGuestRoomConfigurations,
    }
  );
}

const toRequestedConfig = (config: StayConfig): RequestedCostingConfig => ({
  departureAirport: NO_AIRPORT,
  arrivalAirport: NO_AIRPORT,
  departureDate: toCostingDate(config.departureDate),
  hotelGuestRoomConfigurations: config.hotelGuestRoomConfigurations,
  nights: config.nights,
  nationality: rootStore.deviceLocaleStore.deviceLocale.toUpperCase(),
});
