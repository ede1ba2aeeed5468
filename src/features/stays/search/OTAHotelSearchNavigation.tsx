import { getStayPeriodStep } from '#/features/shared/costingWizard/stepDefaults';
import { staySearchStack } from '#/features/stays/routes';
import type { WantedHotel } from '#/features/stays/state/getOTAHotelAction';
import { SCREEN_CITY_SELECTION, SCREEN_DATEPICKER } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useOpeningParams } from '#/foundation/navigation/useOpeningParams';
import { createStack } from '#/ui/navigation/createStack';

import { searchStay } from './searchStay';

const StaySearchStack = createStack(staySearchStack);

const namesHotel = (wanted?: WantedHotel) => Boolean(wanted?.planningToolId || wanted?.slug);
const namesPlace = (wanted?: WantedHotel) => Boolean(wanted?.cityId) || namesHotel(wanted);

/**
 * Asks where, when and for whom the hotel is wanted, unless the parameters say so. The list of hotels opens
 * above the questions.
 */
export function OTAHotelSearchNavigation({ navigation, route }: ScreenProps<'StaySearch'>) {
  // "Change Hotel" returns without parameters: to a city's list as it was left, but not to the same single hotel.
  const startsAnew = (opened?: WantedHotel) => namesPlace(route.params) || namesHotel(opened);
  const wanted = useOpeningParams(route.params, startsAnew) ?? {};

  return (
    <StaySearchStack
      initialParams={{
        'wizard/GCM': {
          initialScreen: namesPlace(wanted) ? SCREEN_DATEPICKER : SCREEN_CITY_SELECTION,
          cityScreenParams: {
            title: 'Select destination city',
            showTrendingCities: true,
            domesticCities: false,
            nextScreen: SCREEN_DATEPICKER,
          },
          dateScreenParams: getStayPeriodStep(),
          paxScreenParams: { cta: (answers) => searchStay(navigation, wanted, answers) },
        },
      }}
    />
  );
}
