import { fromCostingDate } from '#/features/shared/itinerary/costing/costingDates';
import { updateCost } from '#/features/shared/itinerary/costing/updateCost';
import { changeRoute, fetchItineraryDetails } from '#/features/shared/itinerary/requests';
import { requireItinerary } from '#/features/shared/itinerary/requireItinerary';
import {
  applyOffer,
  removeOffer,
  UNABLE_TO_APPLY,
  UNABLE_TO_REMOVE,
  type OfferToApply,
  type OfferToRemove,
} from '#/features/shared/offers/requests';
import { getLeadSource } from '#/foundation/analytics/getLeadSource';
import type { ApiResponse } from '#/foundation/api/ApiResponse';
import { expectSuccess, RefusalError } from '#/foundation/api/expectSuccess';
import type { Flow } from '#/foundation/flow/createFlow';
import { logError } from '#/foundation/logging/logError';
import { readRecords } from '#/foundation/utils/readRecords';
import { toastBottom } from '#/foundation/utils/toasts';
import type { ItineraryDetail } from '#/stores/records/Itinerary';

import type { HotelBookingState } from './HotelBookingState';
import { toRequestedConfig, type StayConfig } from './StayConfig';

/** What the requests that cost the stay again contain beside its dates and travellers. */
interface RecostTerms {
  flightsBookedByUserAlready: boolean;
  /** The device's country unless given. */
  nationality?: string;
}

/**
 * Keeps a flow's one-hotel itinerary as the back end has it. The flows build their actions from these operations,
 * which reject when they fail, unless they say otherwise.
 */
export function createHotelBooking(
  { get, set, signal }: Flow<HotelBookingState>,
  { flightsBookedByUserAlready, nationality }: RecostTerms,
) {
  let running = 0;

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

  const leadSource = async () => ({ ...(await getLeadSource()), prodType: get().prodType });

  function takeItinerary(reply: ApiResponse<ItineraryDetail>): ItineraryDetail {
    const itineraryDetail = requireItinerary(reply);
    set({
      itineraryDetail,
      costingConfig: configOf(itineraryDetail) ?? get().costingConfig,
      displayCurrency: reply.displayCurrency ?? get().displayCurrency,
      isUnconfirmed: false,
    });
    return itineraryDetail;
  }

  const getItinerary = (itineraryId: string) =>
    whileLoading(async () => void takeItinerary(await fetchItineraryDetails(itineraryId)));

  /**
   * Loads the itinerary again after a change whose outcome isn't known, since only the back end can tell what
   * would be paid for. Never rejects.
   */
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

  /**
   * Sends a change whose reply holds the whole itinerary. When it fails, the change may have been made all
   * the same.
   */
  const changeItinerary = (send: () => Promise<ApiResponse<ItineraryDetail>>) =>
    whileLoading(async () => {
      try {
        takeItinerary(await send());
      } catch (error) {
        await confirmItinerary();
        throw error;
      }
    });

  /** Waits for `applyOffer` or `removeOffer`, which report a failed request themselves, but not a refusal. */
  async function changeOffer(request: Promise<ApiResponse<ItineraryDetail>>, refusalText?: string) {
    try {
      takeItinerary(await request);
    } catch (error) {
      if (!(error instanceof RefusalError)) await confirmItinerary();
      else if (refusalText && !signal.aborted) toastBottom(refusalText);
      throw error;
    }
  }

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
        flightsBookedByUserAlready,
        costingType: 'RECOST',
        itineraryId,
        costingConfig: toRequestedConfig(wanted, nationality),
        leadSource: await leadSource(),
      },
      signal,
    );
  }

  /**
   * Changes the dates and travellers. Whether or not that works, the state ends as the back end has it. Never
   * rejects.
   */
  async function updateItineraryCost(wanted: StayConfig): Promise<void> {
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
  }

  return {
    whileLoading,
    whileApplying,
    sayAndRethrow,
    leadSource,
    takeItinerary,
    getItinerary,
    confirmItinerary,
    changeItinerary,
    updateItineraryCost,

    applyOffer: ({ showToastMessage = true, ...offer }: OfferToApply) =>
      whileApplying(() => changeOffer(applyOffer(offer), showToastMessage ? UNABLE_TO_APPLY : undefined)),

    /** Never rejects. */
    removeOffer: (offer: OfferToRemove) =>
      whileApplying(() => changeOffer(removeOffer(offer), UNABLE_TO_REMOVE)).catch(logError),
  };
}

function configOf({ costingConfiguration: config, itinerary }: ItineraryDetail): StayConfig | undefined {
  return (
    config && {
      departureDate: config.departureDate && fromCostingDate(config.departureDate),
      nights: itinerary.nights,
      hotelGuestRoomConfigurations: readRecords(config.hotelGuestRoomConfigurations),
    }
  );
}
