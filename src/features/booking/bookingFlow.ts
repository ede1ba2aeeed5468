/*
 * Holds the state of one booking and the actions that change its price. getLivePrice fetches the
 * price afresh, while applyOffer and removeOffer both go through reprice, which takes the price
 * from the reply to the offer. When the outcome of an offer is unclear, reprice falls back to the
 * same fetch, so the state doesn't keep a price that may be outdated.
 */
import { fetchLivePrice, fetchOwners } from '#/features/shared/itinerary/requests';
import { requireItinerary } from '#/features/shared/itinerary/requireItinerary';
import {
  applyOffer,
  removeOffer,
  UNABLE_TO_APPLY,
  type OfferToApply,
  type OfferToRemove,
} from '#/features/shared/offers/requests';
import type { ApiResponse } from '#/foundation/api/ApiResponse';
import { RefusalError } from '#/foundation/api/expectSuccess';
import { createFlow, type Flow } from '#/foundation/flow/createFlow';
import { toastBottom } from '#/foundation/utils/toasts';
import type { ItineraryDetail } from '#/stores/records/Itinerary';
import type { SalesOwner } from '#/stores/records/TripOwner';

interface BookingState {
  itineraryId: string;
  isLoading: boolean;
  hasFailed: boolean;
  /** The itinerary with its price after the last check of the live price or the last offer. */
  itineraryDetails?: ItineraryDetail;
  salesDetail?: SalesOwner;
  displayCurrency?: string;
  couponApplying: boolean;
}

const initialState: BookingState = {
  itineraryId: '',
  isLoading: false,
  hasFailed: false,
  couponApplying: false,
};

function getItineraryBookingAction({ get, set, signal }: Flow<BookingState>) {
  // Numbers the price fetches so that only the newest may write. If fetch 2 starts while fetch 1
  // is pending, the reply to 1 finds 1 !== 2 and is dropped, whichever arrives first.
  let latestFetch = 0;

  async function loadPrice(onFailed?: () => void) {
    const thisFetch = ++latestFetch;
    // A rejected request becomes undefined and so takes the same failure branch as a reply without
    // an itinerary.
    const reply = await fetchLivePrice(get().itineraryId).catch(() => undefined);
    if (thisFetch !== latestFetch || signal.aborted) return;
    if (reply?.status === 'SUCCESS' && reply.data?.itinerary) {
      set({ isLoading: false, itineraryDetails: reply.data, displayCurrency: reply.displayCurrency });
    } else {
      // The old itineraryDetails stay in the state, so readers must check hasFailed too, as
      // LivePriceGate does.
      set({ isLoading: false, hasFailed: true });
      onFailed?.();
    }
  }

  async function reprice(
    request: Promise<ApiResponse<ItineraryDetail>>,
    isToReport: (error: unknown) => boolean,
  ) {
    set({ couponApplying: true });
    try {
      set({ itineraryDetails: requireItinerary(await request) });
    } catch (error) {
      if (isToReport(error)) toastBottom(UNABLE_TO_APPLY);
      // Unless the back end refused the request, the offer may have changed the price that will be charged.
      if (!(error instanceof RefusalError) && !signal.aborted) await loadPrice();
      // Thrown on only after the price was fetched again, so a caller that sees the error already
      // has the state settled. couponApplying stays true until then as well.
      throw error;
    } finally {
      set({ couponApplying: false });
    }
  }

  return {
    async getLivePrice() {
      set({ isLoading: true, hasFailed: false });
      // Not awaited, so the price doesn't wait for the owners. If this request fails, salesDetail
      // simply keeps its value.
      fetchOwners(get().itineraryId).then(
        ({ data }) => data && set({ salesDetail: data.salesOwner }),
        () => undefined,
      );
      await loadPrice(() => toastBottom('Unable to retrieve Itinerary info'));
    },

    // The request is told not to show a message, since reprice shows it, and only if the caller
    // wants one. Unlike removeOffer, this rejects on failure, so callers must handle the error.
    applyOffer: ({ showToastMessage = true, ...offer }: OfferToApply) =>
      reprice(applyOffer({ ...offer, showToastMessage: false }), () => showToastMessage),

    // `removeOffer` reports a failed request itself.
    removeOffer: (offer: OfferToRemove) =>
      reprice(removeOffer(offer), (error) => error instanceof RefusalError).catch(() => undefined),
  };
}

export const { Provider: ItineraryBookingProvider, useFlow: useItineraryBookingContext } = createFlow(
  'booking',
  initialState,
  getItineraryBookingAction,
);
