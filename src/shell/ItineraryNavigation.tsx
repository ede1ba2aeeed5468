import type { NavigationAction } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { namesItinerary, type ItineraryParams } from '#/features/itinerary/ItineraryParams';
import { ItineraryProvider } from '#/features/shared/itinerary/state/itineraryFlow';
import { SCREEN_ITINERARY } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { createStack } from '#/ui/navigation/createStack';

import { allRoutes } from './allRoutes';

function opensItinerary({ type, payload }: NavigationAction) {
  const { name, params } = (payload ?? {}) as { name?: string; params?: ItineraryParams };
  return type === 'NAVIGATE' && name === SCREEN_ITINERARY && namesItinerary(params);
}

// A link to another itinerary is left to the root stack, since it needs a state of its own.
const ItineraryStack = createStack(allRoutes.itinerary, (action) => (opensItinerary(action) ? null : action));

/** One itinerary's state, around all the screens that show or change it. */
export function ItineraryNavigation({ navigation, route: { params } }: ScreenProps<'Itinerary'>) {
  const [opened] = useState(params);

  // A new route, because this one would hand its stack's history, old parameters included, to the next itinerary.
  useEffect(() => {
    if (params !== opened && namesItinerary(params)) navigation.replace(SCREEN_ITINERARY, params);
  }, [navigation, params, opened]);

  return (
    <ItineraryProvider>
      <ItineraryStack initialRouteName={SCREEN_ITINERARY} initialParams={{ 'itinerary/Itinerary': opened }} />
    </ItineraryProvider>
  );
}
