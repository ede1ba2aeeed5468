import { getStayPeriodStep } from '#/features/shared/costingWizard/stepDefaults';
import { staySearchStack } from '#/features/stays/routes';
import { SCREEN_CITY_SELECTION, SCREEN_DATEPICKER } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { createStack } from '#/ui/navigation/createStack';

import { searchStay } from './searchStay';

const StaySearchStack = createStack(staySearchStack);

/** Asks where, when and for whom, as far as its opener hasn't said. The list of hotels opens above the questions. */
export function OTAHotelSearchNavigation({ navigation, route }: ScreenProps<'StaySearch'>) {
  const wanted = route.params ?? {};
  const { cityId, planningToolId, slug } = wanted;

  return (
    <StaySearchStack
      initialParams={{
        'wizard/GCM': {
          initialScreen: cityId || planningToolId || slug ? SCREEN_DATEPICKER : SCREEN_CITY_SELECTION,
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
