/*
 * Builds the actions behind the resort screens on top of the shared hotel booking. A visit first
 * loads the resort by its slug, then has an itinerary made for the chosen stay, and from then on
 * changes that itinerary's rooms, transfers, offers or dates. The actions share the flow's state,
 * so the resort has to be loaded and the stay set before an itinerary is asked for.
 */
import {
  changeAddOns,
  createResortItinerary,
  fetchResort,
  type AddOnChange,
} from '#/features/resorts/requests';
import { createHotelBooking } from '#/features/shared/hotels/booking/createHotelBooking';
import { NO_AIRPORT, type StayConfig } from '#/features/shared/hotels/booking/StayConfig';
import type { RoomChange } from '#/features/shared/itinerary/changes';
import { changeRoom } from '#/features/shared/itinerary/requests';
import { RefusalError } from '#/foundation/api/expectSuccess';
import {
  CONSTANT_maldivesCostingFailText,
  CONSTANT_serverResponseErrorText,
} from '#/foundation/constants/uiTexts';
import type { Flow } from '#/foundation/flow/createFlow';
import { logError } from '#/foundation/logging/logError';
import { toastBottom } from '#/foundation/utils/toasts';
import { rootStore } from '#/stores/rootStore';

import type { ResortState } from './ResortState';

/**
 * The airport where the onward journey ends and the return begins. The user's own end of both is
 * sent as `NO_AIRPORT`, since the flights are booked separately.
 */
const MALE_AIRPORT = 'MLE';

/** Actions reject when they fail, unless they say otherwise. */
export function getMaldivesAction(flow: Flow<ResortState>) {
  const { get, set, signal } = flow;
  const booking = createHotelBooking(flow, { flightsBookedByUserAlready: true, nationality: 'IN' });
  const { whileLoading, sayAndRethrow, changeItinerary } = booking;

  async function createItinerary() {
    const { preCostedHotelData, costingConfig } = get();
    const reply = await createResortItinerary(preCostedHotelData?.resortCode ?? '', {
      departureAirportCode: NO_AIRPORT,
      arrivalAirportCode: NO_AIRPORT,
      onwardArrivalAirportCode: MALE_AIRPORT,
      returnDepartureAirportCode: MALE_AIRPORT,
      departureDate: costingConfig.departureDate,
      passengerConfiguration: costingConfig.hotelGuestRoomConfigurations,
      nights: costingConfig.nights,
      nationality: rootStore.deviceLocaleStore.deviceLocale,
      leadSource: await booking.leadSource(),
    });
    // A reply without an id counts as a refusal, so the caller reports the resort as unavailable
    // and not as a failed load.
    if (!reply.data) throw new RefusalError(reply);
    await booking.getItinerary(reply.data);
  }

  return {
    async getPreCostedHotelData(slug: string): Promise<void> {
      set({ preCostedHotelData: await fetchResort(slug) });
    },

    getItinerary: booking.getItinerary,
    confirmItinerary: booking.confirmItinerary,
    updateItineraryCost: booking.updateItineraryCost,
    applyOffer: booking.applyOffer,
    removeOffer: booking.removeOffer,

    /**
     * Only called while there is no itinerary. The stay of an itinerary changes through
     * `updateItineraryCost`.
     */
    updateCostingConfig: (costingConfig: StayConfig) =>
      set({ costingConfig, hasError: false, hasLoadFailed: false }),

    /** Has the back end make an itinerary for the stay. Never rejects. */
    async getCostedItinerary(): Promise<void> {
      // A second call during a running one does nothing, so a double press doesn't make two
      // itineraries.
      if (get().isLoading) return;
      set({ hasError: false, hasLoadFailed: false });
      await whileLoading(() =>
        createItinerary().catch((error: unknown) => {
          // Once the flow has been aborted, its state is left alone and no toast appears over
          // another page.
          if (signal.aborted) return;
          logError(error);
          // Only a refusal says something about the resort. Other errors, including a failure to
          // load the new itinerary, leave its availability open and show no toast.
          if (!(error instanceof RefusalError)) return set({ hasLoadFailed: true });
          set({ hasError: true });
          toastBottom(CONSTANT_maldivesCostingFailText);
        }),
      );
    },

    // Rejects again after the toast, so that the calling screen can stay open.
    updateRoom: (change: RoomChange) =>
      changeItinerary(() => changeRoom(change)).catch(sayAndRethrow('Room update failed')),

    updateHotelAddons: (change: AddOnChange) =>
      changeItinerary(() => changeAddOns(change)).catch(sayAndRethrow(CONSTANT_serverResponseErrorText)),
  };
}
