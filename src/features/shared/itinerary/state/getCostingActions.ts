import { fromCostingDate, toCostingDate } from '#/features/shared/itinerary/costing/costingDates';
import { updateCost } from '#/features/shared/itinerary/costing/updateCost';
import { getPaxConfigText } from '#/features/shared/itinerary/getPaxConfigText';
import {
  assignUser,
  createDubaiTrip,
  fetchItineraryDetails,
  fetchPackage,
} from '#/features/shared/itinerary/requests';
import { getLeadSource } from '#/foundation/analytics/getLeadSource';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import { requireData } from '#/foundation/api/requireData';
import {
  CONSTANT_itineraryCostedEvent,
  EVENT_ITINERARY_GET_LATEST_PRICE,
} from '#/foundation/constants/analyticsEvents';
import type { Flow } from '#/foundation/flow/createFlow';
import { logError } from '#/foundation/logging/logError';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { toastBottom } from '#/foundation/utils/toasts';
import { costInTurn, isLatest } from '#/stores/openWork';
import type { DubaiCostingInfo, RecostRequest } from '#/stores/records/Costing';
import type { CostingConfig, ItineraryDetail } from '#/stores/records/Itinerary';

import { applyItineraryReply, expectItinerary } from './applyItineraryReply';
import {
  getItineraryData,
  needsRecost,
  type ChosenCostingConfig,
  type ItineraryState,
} from './ItineraryState';
import { unpricedCopies } from './unpricedCopies';

export const UNABLE_TO_LOAD = 'Unable to retrieve Itinerary info';
export const UNABLE_TO_COST = 'Unable to update latest cost';

interface Costing {
  /** The package to copy for the user, when there is no `itineraryId` yet. */
  campaignItineraryId?: string;
  itineraryId?: string;
  /** The request for the costing. Its `leadSource` is filled in here. */
  request: RecostRequest;
  /** Takes over the trip's dates and travellers from the costed itinerary. */
  updateCostingConfig?: boolean;
}

/** The actions that load an itinerary and have it costed. */
export function getCostingActions(flow: Flow<ItineraryState>) {
  const { get, set, signal } = flow;
  let checking: Promise<void> | undefined;

  async function fetchItinerary(
    itineraryId: string,
    { updateCostingConfig }: { updateCostingConfig: boolean },
  ) {
    const reply = await fetchItineraryDetails(itineraryId);
    const { costingConfiguration } = applyItineraryReply(flow, reply);
    if (reply.displayCurrency) set({ displayCurrency: reply.displayCurrency });
    if (updateCostingConfig && costingConfiguration) set({ costingConfig: toChosen(costingConfiguration) });
  }

  /** Resolves to the itinerary as the back end has it, also after a change whose answer was lost. */
  async function confirmItinerary(): Promise<ItineraryDetail | undefined> {
    const { itineraryDetail, mayBeOutdated } = get();
    if (itineraryDetail && mayBeOutdated) {
      const { itineraryId } = itineraryDetail.itinerary;
      checking ??= fetchItinerary(itineraryId, { updateCostingConfig: false }).finally(() => {
        checking = undefined;
      });
      await checking;
    }
    return get().itineraryDetail;
  }

  async function showLoading(loading: Promise<unknown>) {
    set({ isLoading: true });
    try {
      await loading;
    } catch (error) {
      report(error, UNABLE_TO_COST);
      throw error;
    } finally {
      set({ isLoading: false });
    }
  }

  function report(error: unknown, text?: string) {
    if (signal.aborted) return;
    logError(error);
    if (text) toastBottom(text);
  }

  async function costPackage(campaignItineraryId: string, request: RecostRequest) {
    const { campaignItineraryDetails, prodType } = get();
    const header = campaignItineraryDetails?.campaignItinerary.itinerary;
    const { departureAirport, departureDate, hotelGuestRoomConfigurations } = request.costingConfig;
    recordEvent(EVENT_ITINERARY_GET_LATEST_PRICE.name, {
      title: header?.specialTitle,
      price: header?.totalCost,
      nights: header?.nights,
      regionCode: header?.regionCode,
      departingFrom: departureAirport,
      departingOn: departureDate,
      roomDetails: getPaxConfigText(hotelGuestRoomConfigurations, { withRooms: true }),
      // Misspelt, because the analytics reports know it by this name.
      sectioName: prodType,
    });
    const itineraryId = await unpricedCopies.take(campaignItineraryId, () =>
      assignUser(campaignItineraryId, request.leadSource).then(requireData),
    );
    await updateCost(itineraryId, { ...request, itineraryId }, signal);
    recordEvent(CONSTANT_itineraryCostedEvent.event);
    await fetchItinerary(itineraryId, { updateCostingConfig: false });
    if (!signal.aborted) unpricedCopies.note(campaignItineraryId);
  }

  /**
   * Costs the itinerary and loads it. Rejects when that fails, after it has been logged and the user told.
   */
  async function updateItineraryCost(costing: Costing) {
    const { campaignItineraryId, itineraryId, request, updateCostingConfig = false } = costing;
    set({ isLoading: true });
    try {
      request.leadSource = { ...(await getLeadSource()), prodType: get().prodType };
      if (itineraryId) {
        await updateCost(itineraryId, request, signal);
        await fetchItinerary(itineraryId, { updateCostingConfig });
      } else if (campaignItineraryId) {
        await costPackage(campaignItineraryId, request);
      }
      set({ isLoading: false, hasCostingFailed: false, hasNewConfig: false });
    } catch (error) {
      set({ isLoading: false, hasCostingFailed: true });
      report(error, UNABLE_TO_COST);
      throw error;
    }
  }

  /** Costs the itinerary that is shown, for the dates and travellers of the state. */
  function getItineraryCost() {
    const { costingConfig, campaignItineraryDetails } = get();
    const { itineraryId, nights = 0 } = getItineraryData(get())?.itinerary ?? {};
    return updateItineraryCost({
      campaignItineraryId: campaignItineraryDetails?.campaignItineraryId,
      itineraryId,
      request: {
        flightsBookedByUserAlready: false,
        costingType: 'RECOST',
        costingConfig: {
          ...costingConfig,
          nationality: storeRegistry.deviceLocaleStore.deviceLocale?.toUpperCase() || undefined,
          nights,
          arrivalAirport: costingConfig.departureAirport,
          departureDate: costingConfig.departureDate && toCostingDate(costingConfig.departureDate),
        },
        itineraryId,
      },
    });
  }

  return {
    updateItineraryCost,
    getItineraryCost,
    confirmItinerary,

    /**
     * Called before every change. Resolves to the current itinerary, or to undefined when there is none to change. The
     * user has been told why then, unless they have left meanwhile: that takes a text, `whenLeft`.
     */
    async recostIfStale(whenLeft?: string): Promise<ItineraryDetail | undefined> {
      try {
        if (get().mayBeOutdated) await showLoading(confirmItinerary());
        if (needsRecost(get())) await getItineraryCost();
        if (!signal.aborted) return get().itineraryDetail;
      } catch {
        // Reported above.
      }
      if (signal.aborted && whenLeft) toastBottom(whenLeft);
      return undefined;
    },

    setProdType: ({ source }: { source?: string }) => set({ prodType: source }),

    updateCostingConfig(config: ChosenCostingConfig) {
      const {
        arrivalAirport = '$$$',
        departureDate,
        departureAirport,
        hotelGuestRoomConfigurations,
      } = config;
      set({
        costingConfig: { arrivalAirport, departureDate, departureAirport, hotelGuestRoomConfigurations },
        hasNewConfig: true,
      });
    },

    async getCampaignItinerary({ slug }: { slug: string }) {
      try {
        const { data, displayCurrency = get().displayCurrency } = expectSuccess(await fetchPackage(slug));
        expectItinerary(data?.campaignItinerary);
        set({ campaignItineraryDetails: data, displayCurrency });
      } catch (error) {
        report(error, UNABLE_TO_LOAD);
      }
    },

    async getItineraryDetails({ itineraryId }: { itineraryId: string }) {
      set({ isLoading: true });
      await fetchItinerary(itineraryId, { updateCostingConfig: true }).catch(report);
      set({ isLoading: false });
    },

    /** Loads the itinerary again if another screen has changed it, as an offer does during the booking. */
    async catchUp() {
      const { itineraryDetail } = get();
      if (!itineraryDetail || isLatest(itineraryDetail)) return;
      const { itineraryId } = itineraryDetail.itinerary;
      await fetchItinerary(itineraryId, { updateCostingConfig: false }).catch(report);
      const { costingConfiguration } = get().itineraryDetail ?? {};
      // The user may have chosen other dates or travellers while it was loading.
      if (costingConfiguration && !get().hasNewConfig) set({ costingConfig: toChosen(costingConfiguration) });
    },

    async createDubaiItinerary(info: DubaiCostingInfo) {
      try {
        const { itineraryId } = requireData(await createDubaiTrip(info));
        // The back end has started its costing by itself.
        await costInTurn(itineraryId, () => Promise.resolve(), signal);
        await fetchItinerary(itineraryId, { updateCostingConfig: true });
      } catch (error) {
        report(error, 'Something went wrong!');
      }
    },
  };
}

function toChosen(config: CostingConfig): ChosenCostingConfig {
  const { arrivalAirport, departureAirport, departureDate, hotelGuestRoomConfigurations = [] } = config;
  return {
    arrivalAirport,
    departureAirport,
    hotelGuestRoomConfigurations,
    departureDate: departureDate ? fromCostingDate(departureDate) : undefined,
  };
}
