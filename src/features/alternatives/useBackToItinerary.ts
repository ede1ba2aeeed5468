import { useNavigation } from '@react-navigation/native';

import { SCREEN_ITINERARY } from '#/foundation/constants/routeNames';
import { untilFocused } from '#/foundation/navigation/untilFocused';

/** Closes the screens above the itinerary, once this one is in front: a change may have taken a while. */
export function useBackToItinerary() {
  const navigation = useNavigation();
  return async function backToItinerary() {
    await untilFocused(navigation);
    navigation.navigate(SCREEN_ITINERARY, undefined, { merge: true });
  };
}
