/*
 * Builds the actions that change an itinerary on top of one helper, `change`, which waits for a
 * request already sent, puts the itinerary of its reply into the flow's state and passes any
 * failure on. The other helpers wrap it: `during` holds a flag up in the state meanwhile,
 * `changeOffer` reports refused offers, and `settle` ends a rejection. When a failure is not a
 * refusal, `confirmSoon` marks the state as possibly outdated and has the itinerary loaded again.
 */
import type * as Changes from '#/features/shared/itinerary/changes';
import * as requests from '#/features/shared/itinerary/requests';
import {
  applyOffer,
  removeOffer,
  UNABLE_TO_APPLY,
  UNABLE_TO_REMOVE,
  type OfferToApply,
  type OfferToRemove,
} from '#/features/shared/offers/requests';
import type { ApiResponse } from '#/foundation/api/ApiResponse';
import { RefusalError } from '#/foundation/api/expectSuccess';
import type { Flow } from '#/foundation/flow/createFlow';
import { logError } from '#/foundation/logging/logError';
import { toastBottom } from '#/foundation/utils/toasts';
import { askUntilAnswered } from '#/stores/machinery/askUntilAnswered';
import type { ItineraryDetail } from '#/stores/records/Itinerary';

import { applyItineraryReply } from './applyItineraryReply';
import type { ItineraryState } from './ItineraryState';

export const FAILED = 'Failed';
export const TRANSFER_CHANGED = 'Transfer Changed';
export const ACTIVITY_TOASTS = {
  ADD: 'Activity added',
  REMOVE: 'Activity is removed',
  REPLACE: 'Activity is replaced',
};

/**
 * The actions that change an itinerary. Each says in a toast how it went. Those that end in `settle` never reject;
 * the others resolve to the reply or reject, so that their screens know whether to move on.
 */
export function getChangeActions(flow: Flow<ItineraryState>, confirmItinerary: () => Promise<unknown>) {
  // Receives a promise, not a function, so the request is under way before this runs. A reply that
  // is refused or has no usable itinerary throws in `applyItineraryReply`, before the toast for
  // success can show.
  async function change(
    sent: Promise<ApiResponse<ItineraryDetail>>,
    toasts: { done?: string; failed?: string },
  ) {
    try {
      const reply = await sent;
      applyItineraryReply(flow, reply);
      if (toasts.done) toastBottom(toasts.done);
      return reply;
    } catch (error) {
      // Without this text the failure goes unmentioned here, as for offers and transfers between
      // cities, which are reported elsewhere.
      if (toasts.failed) toastBottom(toasts.failed);
      // Without an answer, the change may have been made all the same.
      if (!(error instanceof RefusalError)) void confirmSoon();
      throw error;
    }
  }

  // A second lost answer returns early while the flag is up, so one round of asking serves both.
  // The flag comes down when `applyItineraryReply` next succeeds.
  async function confirmSoon() {
    const { itineraryDetail, mayBeOutdated } = flow.get();
    if (!itineraryDetail || mayBeOutdated) return;
    // Must come before the asking: `confirmItinerary` loads only while this flag is set, and
    // otherwise returns the itinerary at hand.
    flow.set({ mayBeOutdated: true });
    // True means that nothing is left to ask. An ended flow counts as that too, while a failed
    // load gives false.
    await askUntilAnswered(
      `itinerary ${itineraryDetail.itinerary.itineraryId}`,
      async () => flow.signal.aborted || confirmItinerary().then(() => true, isNoAnswer),
    );
  }

  const settle = (changing: Promise<unknown>) => changing.then(() => undefined, logError);

  // The flag comes down on success and failure alike, and the result or the error passes through
  // unchanged.
  function during<Result>(flag: 'isLoading' | 'couponApplying', changing: Promise<Result>) {
    flow.set({ [flag]: true });
    return changing.finally(() => flow.set({ [flag]: false }));
  }

  /**
   * Shows the toast `refused` after a refusal. The requests for offers have reported every other failure
   * themselves.
   */
  const changeOffer = (sent: Promise<ApiResponse<ItineraryDetail>>, refused?: string) =>
    during('couponApplying', change(sent, {})).catch((error: unknown) => {
      // Runs after the `finally` of `during`, so `couponApplying` is already false when the toast
      // shows.
      if (refused && error instanceof RefusalError) toastBottom(refused);
      throw error;
    });

  return {
    updateHotel: (hotel: Changes.HotelChange) =>
      change(requests.changeHotel(hotel), { done: 'Updated hotel', failed: FAILED }),

    updateRoom: (room: Changes.RoomChange) =>
      change(requests.changeRoom(room), { done: 'Room updated', failed: FAILED }),

    // The default is needed here as well as in `changeActivity`, because the toast depends on it:
    // without a type it reads "Activity is replaced".
    updateActivity: ({ request, type = 'REPLACE' }: Changes.ActivityChange) =>
      change(requests.changeActivity({ request, type }), { done: ACTIVITY_TOASTS[type], failed: FAILED }),

    updateFlight: (flight: Changes.FlightChange) =>
      change(requests.changeFlight(flight), { done: 'Flight updated', failed: FAILED }),

    updateTransfer: (transfer: Changes.TransferChange) =>
      during(
        'isLoading',
        change(requests.changeTransfer(transfer), { done: TRANSFER_CHANGED, failed: FAILED }),
      ),

    /** Shows no toast for a failure, which is the caller's to report. */
    updateInterCityTransfer: (transfer: Changes.InterCityTransferChange) =>
      change(requests.changeInterCityTransfer(transfer), { done: 'Transfer updated' }),

    updateTrain: (train: Changes.TrainChange) =>
      change(requests.changeTrain(train), { done: 'Train updated', failed: 'Unable to update train' }),

    // Has no text for success, so only a failure shows a toast.
    editTrip: (route: Changes.RouteChange) =>
      change(requests.changeRoute(route), { failed: 'Unable to update itinerary cost' }),

    // A missing `include` reads as a removal, which matches the false that `changeVisa` then
    // sends.
    visaModification(visa: Changes.VisaChange) {
      const done = visa.include ? 'Visa added to your itinerary' : 'Visa removed from your itinerary';
      return settle(change(requests.changeVisa(visa), { done, failed: FAILED }));
    },

    insuranceModification: (insurance: Changes.InsuranceChange) =>
      settle(
        change(requests.changeInsurance(insurance), { done: insuranceToast(insurance), failed: FAILED }),
      ),

    // Only an explicit false silences the toast for a refusal; leaving the option out keeps it.
    applyOffer: (offer: OfferToApply) =>
      changeOffer(applyOffer(offer), offer.showToastMessage === false ? undefined : UNABLE_TO_APPLY),

    removeOffer: (offer: OfferToRemove) => settle(changeOffer(removeOffer(offer), UNABLE_TO_REMOVE)),
  };
}

function isNoAnswer(error: unknown) {
  logError(error);
  return false;
}

/**
 * Tests `isDelete` first, in the same order as `changeInsurance` picks its method, so that the
 * toast tells of what was sent.
 */
function insuranceToast({ isDelete, isChange }: Changes.InsuranceChange) {
  if (isDelete) return 'Travel insurance removed from itinerary';
  return isChange ? 'Travel insurance updated in itinerary' : 'Travel insurance added to your itinerary';
}
