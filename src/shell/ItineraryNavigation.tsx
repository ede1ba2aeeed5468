import type { NavigationAction } from '@react-navigation/native';

import { namesItinerary, type ItineraryParams } from '#/features/itinerary/ItineraryParams';
import { ItineraryProvider } from '#/features/shared/itinerary/state/itineraryFlow';
import { SCREEN_ITINERARY } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useOpeningParams } from '#/foundation/navigation/useOpeningParams';
import { createStack } from '#/ui/navigation/createStack';

import { allRoutes } from './allRoutes';

function opensItinerary({ type, payload }: NavigationAction) {
  const { name, params } = (payload ?? {}) as { name?: string; params?: ItineraryParams };
  return type === 'NAVIGATE' && name === SCREEN_ITINERARY && namesItinerary(params);
}

// A link to another itinerary is left to the root stack, since it needs a state of its own.
const ItineraryStack = createStack(allRoutes.itinerary, (action) => (opensItinerary(action) ? null : action));

/** One itinerary's state, around all the screens that show or change it. */
export function ItineraryNavigation({ route }: ScreenProps<'Itinerary'>) {
  const params = useOpeningParams(route.params, () => namesItinerary(route.params));

  return (
    <ItineraryProvider>
      <ItineraryStack initialRouteName={SCREEN_ITINERARY} initialParams={{ 'itinerary/Itinerary': params }} />
    </ItineraryProvider>
  );
}
