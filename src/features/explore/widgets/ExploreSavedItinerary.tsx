/*
 * Shows an animated banner that leads to the saved itineraries, as long as the notification store
 * has at least one. The banner depends on their number alone, not on what they contain.
 */
import { observer } from 'mobx-react-lite';

import { SCREEN_SAVED_ITINERARIES } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { rootStore } from '#/stores/rootStore';
import { Animation } from '#/ui/animations/Animation';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { CONSTANT_SavedItineraries } from '#/ui/tokens/animations';

/** Reminds users of what they have begun to plan. */
export const ExploreSavedItinerary = observer(function ExploreSavedItinerary() {
  const { length } = rootStore.notificationStore.savedItineraries;
  // Returning null also drops the margin of 40 below the banner, so no gap is left in the page.
  if (length === 0) return null;
  return (
    <Touchable
      // Starts the animation again when the number of itineraries changes.
      key={length}
      aria-label="Saved itineraries"
      activeOpacity={0.8}
      height={51}
      marginBottom={40}
      onPress={() => navigateTo(SCREEN_SAVED_ITINERARIES)}
    >
      <Animation source={CONSTANT_SavedItineraries} autoPlay resizeMode="cover" />
    </Touchable>
  );
});
