import type { GCMState } from '#/features/shared/costingWizard/GCMState';
import { toGuestRooms, toPaxRooms } from '#/features/shared/costingWizard/paxRooms';
import { getStayPeriodStep } from '#/features/shared/costingWizard/stepDefaults';
import { SCREEN_GCM } from '#/foundation/constants/routeNames';
import type { Navigation } from '#/foundation/navigation/ScreenProps';

import { useOTAHotelContext } from './state/stayFlow';
import { getCheckOutDate, toStayConfig } from './StayConfig';

/** Returns a function that asks for other dates and rooms, comes back to `endScreen` and has the stay costed anew. */
export function useOTAGcm(navigation: Navigation, endScreen: 'OTAHotel' | 'StayHotelReviewBooking') {
  const [{ costingConfig }, { updateItineraryCost }] = useOTAHotelContext();

  function recost({ departureDate: period, paxConfig }: GCMState) {
    navigation.navigate(endScreen, undefined, { merge: true });
    if (!period || typeof period === 'string') return;
    void updateItineraryCost(toStayConfig(period.start, period.end, toGuestRooms(paxConfig)));
  }

  return function triggerOTAGcm() {
    const { departureDate: start, hotelGuestRoomConfigurations } = costingConfig;
    navigation.navigate(SCREEN_GCM, {
      initialState: {
        departureDate: start ? { start, end: getCheckOutDate(costingConfig) } : null,
        paxConfig: toPaxRooms(hotelGuestRoomConfigurations),
      },
      dateScreenParams: getStayPeriodStep(),
      paxScreenParams: { editRoomCount: true, cta: recost },
    });
  };
}
