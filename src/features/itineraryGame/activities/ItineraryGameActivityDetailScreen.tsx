/*
 * Shows one activity with a footer that depends on how the player got here. In the alternate flow
 * the activity can be added to the slot; otherwise it already fills the slot and can be removed or
 * changed. The edits go through the game store, which may refuse an addition. A refusal opens a
 * sheet, and confirming it closes the sheet and then leaves the screen.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { GameSheet } from '#/features/itineraryGame/GameSheet';
import { ItineraryGameFindCard } from '#/features/itineraryGame/kangaroo/ItineraryGameFindCard';
import { ActivityDetail } from '#/features/shared/activities/ActivityDetail';
import {
  SCREEN_GAME_ITINERARY,
  SCREEN_GAME_ITINERARY_ACTIVITY_LISTING,
} from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { rootStore } from '#/stores/rootStore';
import { TwoButtonBar } from '#/ui/common/bars/TwoButtonBar';
import { Button } from '#/ui/primitives/Button';
import { Screen } from '#/ui/screen/Screen';

/**
 * The wait between hiding the sheet and going back, so that the sheet can close first.
 */
const SHEET_CLOSING_MS = 400;

/** The activity in a slot, or one that could fill it. */
export const ItineraryGameActivityDetailScreen = observer(function ItineraryGameActivityDetailScreen({
  navigation,
  route,
}: ScreenProps<'ItineraryGameActivityDetail'>) {
  // `slot` is whatever remains of the route's parameters, and it is passed on whole to the store
  // and to the activity listing. A parameter added to this route therefore reaches both unless it
  // is taken out here.
  const { activityData, isAlternateFlow, activityScore = 0, ...slot } = route.params;
  const game = rootStore.itineraryGameStore;
  const [isTooLong, setIsTooLong] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);

  useEffect(() => {
    if (!isLeaving) return;
    // If the player has moved to another screen during the wait, `goBack` would leave the wrong
    // one, hence the focus check. Unmounting cancels the timer.
    const timer = setTimeout(() => navigation.isFocused() && navigation.goBack(), SHEET_CLOSING_MS);
    return () => clearTimeout(timer);
  }, [isLeaving, navigation]);

  const backToItinerary = () => navigation.navigate(SCREEN_GAME_ITINERARY);

  function add() {
    // A falsy result means that the activity was not added, so the player stays here and sees the
    // sheet.
    if (game.updateItineraryActivity({ ...slot, activityData, activityScore })) backToItinerary();
    else setIsTooLong(true);
  }

  function remove() {
    game.updateItineraryActivity({ ...slot, isDelete: true });
    backToItinerary();
  }

  // Hides the sheet and starts the delayed return through the effect above. The sheet's own
  // `onClose` only hides it, which leaves the player on this screen.
  function giveUp() {
    setIsTooLong(false);
    setIsLeaving(true);
  }

  const footer = isAlternateFlow ? (
    <TwoButtonBar
      secondary={{ text: 'Back to itinerary', onPress: backToItinerary }}
      primary={{ text: 'Add to trip', onPress: add }}
    />
  ) : (
    <TwoButtonBar
      secondary={{ text: 'Remove Activity', onPress: remove }}
      primary={{
        text: 'Change Activity',
        onPress: () => navigation.navigate(SCREEN_GAME_ITINERARY_ACTIVITY_LISTING, slot),
      }}
    />
  );

  return (
    <Screen backgroundColor="screenBgColor" footer={footer}>
      <ActivityDetail activityData={activityData} findCardElement={<ItineraryGameFindCard />} />
      <GameSheet
        visible={isTooLong}
        height={289}
        title="The chosen activity's duration exceeds the slot you picked."
        onClose={() => setIsTooLong(false)}
      >
        <Button text="Okay, got it" flex={1} height={47} onPress={giveUp} />
      </GameSheet>
    </Screen>
  );
});
