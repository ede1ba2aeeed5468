import { useNavigation } from '@react-navigation/native';

import { SCREEN_ITINERARY } from '#/foundation/constants/routeNames';

/** Closes the screens above the itinerary, unless the user has left this one while a change was under way. */
export function useBackToItinerary() {
  const navigation = useNavigation();
  return function backToItinerary() {
    if (navigation.isFocused()) navigation.navigate(SCREEN_ITINERARY, undefined, { merge: true });
  };
}
