/*
 * Decides what the kangaroo band on a screen shows: a kangaroo to catch, an empty scene, or a mark
 * that this screen's one was already found. The decision joins a random draw with the game store,
 * which holds the start time and the keys of the screens collected so far.
 */
import { useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { rootStore } from '#/stores/rootStore';
import { Animation } from '#/ui/animations/Animation';
import { getDeviceBasedHeight } from '#/ui/common/utils/getDeviceBasedHeight';
import { Box } from '#/ui/primitives/Box';
import {
  CONSTANT_itineraryGameKangarooEmptyAnimation,
  CONSTANT_itineraryGameKangarooFoundAnimation,
} from '#/ui/tokens/animations';

import { Kangaroo } from './Kangaroo';
import { screenKeyOf } from './screenKeyOf';

/** Draws go from 0 to 99. */
const HIGHEST_WINNING_DRAW = 20;

/** The band of a screen in which a kangaroo shows up by chance. */
export const ItineraryGameFindCard = observer(function ItineraryGameFindCard() {
  const game = rootStore.itineraryGameStore;
  const screenName = screenKeyOf(useRoute());
  // Drawn once per mount, so redraws do not make a kangaroo come or go. Draws 0 to 20 win, which
  // is 21 in 100.
  const [draw] = useState(() => Math.floor(Math.random() * 100));
  const [isFoundHere, setIsFoundHere] = useState(false);

  const band = { width: '100%', height: getDeviceBasedHeight(167), overflow: 'hidden' } as const;

  // The local flag keeps the caught kangaroo's own animation in place after collecting; without
  // it, this branch would replace it at once and start the found animation again. All hooks stand
  // above this early return, as React needs the same ones on each render.
  if (game.findCardCollectedScreenList.includes(screenName) && !isFoundHere) {
    return (
      <Box {...band} accessible role="img" aria-label="Kangaroo found">
        <Animation
          source={CONSTANT_itineraryGameKangarooFoundAnimation}
          autoPlay
          loop={false}
          resizeMode="contain"
        />
      </Box>
    );
  }

  function collect() {
    setIsFoundHere(true);
    game.updateFindCardCollectedScreenList({ screenName });
  }

  // Until the game has a start time, even a winning draw shows the empty scene.
  return (
    <Box {...band}>
      {game.gameStartedTimeInMilli && draw <= HIGHEST_WINNING_DRAW ? (
        <Kangaroo onCollect={collect} />
      ) : (
        <Animation source={CONSTANT_itineraryGameKangarooEmptyAnimation} autoPlay resizeMode="cover" />
      )}
    </Box>
  );
});
