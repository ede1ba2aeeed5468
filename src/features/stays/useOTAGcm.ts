import type { StayConfig } from '#/features/shared/hotels/booking/StayConfig';
import { toStayWizardParams, type FormerPlaces } from '#/features/shared/hotels/booking/toStayWizardParams';
import { SCREEN_GCM } from '#/foundation/constants/routeNames';
import type { Navigation } from '#/foundation/navigation/ScreenProps';

import { useOTAHotelContext } from './state/stayFlow';

/** Returns a function that asks for other dates and rooms, comes back to `endScreen` and has the stay costed anew. */
export function useOTAGcm(
  navigation: Navigation,
  endScreen: 'OTAHotel' | 'StayHotelReviewBooking',
  onRoomsChosen?: (formerPlaces: FormerPlaces) => void,
) {
  const [{ costingConfig }, { updateItineraryCost }] = useOTAHotelContext();

  function recost(wanted: StayConfig, formerPlaces: FormerPlaces) {
    onRoomsChosen?.(formerPlaces);
    navigation.navigate(endScreen, undefined, { merge: true });
    void updateItineraryCost(wanted);
  }

  return () => navigation.navigate(SCREEN_GCM, toStayWizardParams(costingConfig, recost));
}
