import { useNavigation } from '@react-navigation/native';

import { toGuestRooms, toPaxRooms } from '#/features/shared/costingWizard/paxRooms';
import { getBookableDates } from '#/features/shared/costingWizard/stepDefaults';
import { useItineraryContext } from '#/features/shared/itinerary/state/itineraryFlow';
import { SCREEN_CITY_SELECTION, SCREEN_GCM, SCREEN_PAX_CONFIG } from '#/foundation/constants/routeNames';

import { useRecostAfterLogin } from './useRecostAfterLogin';

/**
 * Opens the costing wizard. At its end the traveller is back on the screen that uses this hook, and the itinerary is
 * costed with the new dates and guests. `onCosted` runs once there is a price.
 */
export function useItineraryGcmFlow() {
  const navigation = useNavigation();
  const [{ costingConfig }, { updateCostingConfig }] = useItineraryContext();
  const recost = useRecostAfterLogin();

  return function openWizard(onCosted?: () => void) {
    navigation.navigate(SCREEN_GCM, {
      initialState: {
        departureDate: costingConfig.departureDate,
        paxConfig: toPaxRooms(costingConfig.hotelGuestRoomConfigurations),
      },
      dateScreenParams: { ...getBookableDates(), nextScreen: SCREEN_CITY_SELECTION },
      cityScreenParams: { nextScreen: SCREEN_PAX_CONFIG, enableDepartOutsideIndia: true },
      paxScreenParams: {
        cta({ departureDate, departureCity, paxConfig }) {
          if (typeof departureDate !== 'string') return;
          updateCostingConfig({
            departureDate,
            departureAirport: departureCity?.airportCode ?? '$$$',
            hotelGuestRoomConfigurations: toGuestRooms(paxConfig),
          });
          void recost(onCosted);
        },
      },
    });
  };
}
