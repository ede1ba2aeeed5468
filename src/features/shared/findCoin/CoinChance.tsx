/*
 * Shows a coin, a "keep searching" animation or a "collected" animation for one screen key. The
 * games store holds the lists of collected and visited keys, and as an observer the component
 * renders again when they change. A tap leads through `Coin` to `markCollected`; losing focus
 * leads to `markVisited`.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { useWindowSize } from '#/platform/display/window';
import { rootStore } from '#/stores/rootStore';
import { Animation } from '#/ui/animations/Animation';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_coinCollectedAnimation, CONSTANT_keepSearchingCoinAnimation } from '#/ui/tokens/animations';

import { Coin } from './Coin';

/** Draws go from 0 to 99. */
const HIGHEST_WINNING_DRAW = 20;

/** One screen's only chance of a coin in this hunt: who leaves the screen has lost it. */
export const CoinChance = observer(function CoinChance({ screenKey }: { screenKey: string }) {
  const { findAndClickCountDetails, findAndClickScreenVisited } = rootStore.gamesStore;
  const { width } = useWindowSize();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  // Drawn once per mount, so later renders cannot change the outcome. Draws 0 to 20 win, which is
  // 21 in 100.
  const [draw] = useState(() => Math.floor(Math.random() * 100));

  useEffect(() => {
    // A screen that is popped unmounts without rendering as unfocused.
    return () => {
      // `isFocused` is the value of the render that set up this effect, while
      // `navigation.isFocused()` asks now. True then and false now means the screen has just been
      // left. On the way back the captured value is false, so nothing is marked.
      if (isFocused && !navigation.isFocused()) markVisited(screenKey);
    };
  }, [isFocused, navigation, screenKey]);

  // Keeps a ratio of 360 to 240: a window 390 wide gives a height of 260.
  const size = { width: '100%', height: (240 * width) / 360 } as const;
  const isCollected = findAndClickCountDetails.includes(screenKey);

  // A collected screen is usually visited later too, so `isCollected` picks the animation and wins
  // over the visit.
  if (isCollected || findAndClickScreenVisited.includes(screenKey) || draw > HIGHEST_WINNING_DRAW) {
    return (
      <Box {...size} accessible role="img" aria-label={isCollected ? 'Coin collected' : 'Keep searching'}>
        <Animation
          source={isCollected ? CONSTANT_coinCollectedAnimation : CONSTANT_keepSearchingCoinAnimation}
          autoPlay
          loop
        />
      </Box>
    );
  }
  return (
    <Box {...size}>
      <Coin onCollect={() => markCollected(screenKey)} />
    </Box>
  );
});

/**
 * Reads the store at the time of the call, as the hunt may have ended since the last render. A key
 * is added once at most.
 */
function markVisited(screenKey: string) {
  const { gamesStore } = rootStore;
  if (gamesStore.findAndClickGameStarted && !gamesStore.findAndClickScreenVisited.includes(screenKey)) {
    gamesStore.setFindAndClickScreenVisited(screenKey);
  }
}

/**
 * Runs after the fade, so the hunt is checked again here.
 */
function markCollected(screenKey: string) {
  const { gamesStore } = rootStore;
  if (gamesStore.findAndClickGameStarted && !gamesStore.findAndClickCountDetails.includes(screenKey)) {
    gamesStore.setFindAndClickCountDetails(screenKey);
  }
}
