import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';

import { useItineraryContext } from '#/features/shared/itinerary/state/itineraryFlow';
import { SCREEN_CITY_SELECTION, SCREEN_GCM, SCREEN_PAX_CONFIG } from '#/foundation/constants/routeNames';
import type { GuestRoom } from '#/stores/records/Hotel';
import { CONSTANT_voucherDateFormat } from '#/ui/tokens/dateFormats';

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
    const fromToday = (count: number, unit: 'week' | 'month') =>
      dayjs().add(count, unit).format(CONSTANT_voucherDateFormat);

    navigation.navigate(SCREEN_GCM, {
      initialState: {
        departureDate: costingConfig.departureDate,
        departureCity: '',
        paxConfig: costingConfig.hotelGuestRoomConfigurations.map(toWizardRoom),
      },
      dateScreenParams: {
        minDate: fromToday(1, 'week'),
        maxDate: fromToday(9, 'month'),
        nextScreen: SCREEN_CITY_SELECTION,
      },
      cityScreenParams: { nextScreen: SCREEN_PAX_CONFIG, enableDepartOutsideIndia: true },
      paxScreenParams: {
        cta({ departureDate, departureCity, paxConfig }) {
          updateCostingConfig({
            departureDate,
            departureAirport: departureCity.airportCode,
            hotelGuestRoomConfigurations: paxConfig.map(({ adult, childAge = [] }) => ({
              adultCount: adult,
              childAges: childAge.map(({ key }) => key),
            })),
          });
          void recost(onCosted);
        },
      },
    });
  };
}

function toWizardRoom({ adultCount, childAges }: GuestRoom) {
  const childAge = (childAges ?? []).map((key) => ({ key, name: key ? `${key} yr` : '<1 yr' }));
  return { adult: adultCount, child: childAge.length, childAge };
}
