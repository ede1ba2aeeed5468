/*
 * Shows the score of a running game in a floating bubble and reacts when it changes. `useMood`
 * compares each new score with the last one and gives a mood that falls back to idle after a
 * while. Three animations lie on top of each other, and a change of mood fades one out and another
 * in.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

import { FloatingBubble } from '#/features/shared/games/FloatingBubble';
import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import { rootStore } from '#/stores/rootStore';
import { Animation } from '#/ui/animations/Animation';
import { Text } from '#/ui/primitives/Text';
import {
  CONSTANT_itineraryGameCountDecreaseAnimation,
  CONSTANT_itineraryGameCountIdleAnimation,
  CONSTANT_itineraryGameCountIncreaseAnimation,
} from '#/ui/tokens/animations';

/**
 * Later entries are drawn over earlier ones. All of them stay mounted and differ only in opacity,
 * which is what makes a cross-fade possible.
 */
const LAYERS = [
  { mood: 'idle', source: CONSTANT_itineraryGameCountIdleAnimation },
  { mood: 'increase', source: CONSTANT_itineraryGameCountIncreaseAnimation },
  { mood: 'decrease', source: CONSTANT_itineraryGameCountDecreaseAnimation },
] as const;

type Mood = (typeof LAYERS)[number]['mood'];

/** The fade into a change's animation, and the time for which it then stays. */
const CHANGE_MS = 300 + 1500;

/** The running score, above every screen while a play is on. */
export const GameScoreBubble = observer(function GameScoreBubble() {
  const game = rootStore.itineraryGameStore;
  // Without a start time the bubble is unmounted and its mood is lost, so the next play begins
  // idle.
  return game.gameStartedTimeInMilli ? <Bubble score={game.totalScore} /> : null;
});

/**
 * The font shrinks with the length of the score: 250 gives 120 / 3 = 40, capped at 36, while 1000
 * gives 30 and 12500 gives 24. A minus sign counts as a figure.
 */
function Bubble({ score }: { score: number }) {
  const mood = useMood(score);

  return (
    <FloatingBubble size={100} height={150} right={20} bottom={100}>
      {LAYERS.map((layer) => (
        <Layer key={layer.mood} source={layer.source} isShown={layer.mood === mood} />
      ))}
      <Text
        variant="semiBold"
        aria-label={`Score ${score}`}
        position="absolute"
        bottom={32}
        width="100%"
        textAlign="center"
        userSelect="none"
        // More than three figures would not fit.
        fontSize={Math.min(36, 120 / String(score).length)}
        lineHeight={42}
        color="blue006"
      >
        {score}
      </Text>
    </FloatingBubble>
  );
}

function useMood(score: number): Mood {
  const [last, setLast] = useState<{ score: number; mood: Mood }>({ score, mood: 'idle' });
  // Setting state during render makes React render again at once, before the old mood is painted.
  // From 40 to 55 is an increase, from 55 to 30 a decrease. `Object.is` treats NaN as equal to
  // itself; with `!==`, a NaN score would set state on every render without end.
  if (!Object.is(score, last.score)) setLast({ score, mood: score > last.score ? 'increase' : 'decrease' });

  useEffect(() => {
    if (last.mood === 'idle') return;
    // A further change replaces `last`, so the cleanup cancels this timer and the full 1800 ms
    // start anew: changes at 0 and 1000 ms return to idle at 2800 ms. The score is kept in the new
    // state, so the reset does not look like a change.
    const timer = setTimeout(() => setLast({ ...last, mood: 'idle' }), CHANGE_MS);
    return () => clearTimeout(timer);
  }, [last]);

  return last.mood;
}

function Layer({ source, isShown }: { source: (typeof LAYERS)[number]['source']; isShown: boolean }) {
  const [opacity] = useState(() => new Animated.Value(isShown ? 1 : 0));
  const wasShown = useRef(isShown);

  useEffect(() => {
    // On mount the two are equal, so a layer starts at its final opacity without a fade.
    if (wasShown.current === isShown) return;
    wasShown.current = isShown;
    // The fade starts from the current opacity, so one that is interrupted turns round without a
    // jump.
    Animated.timing(opacity, {
      toValue: isShown ? 1 : 0,
      duration: isShown ? 300 : 400,
      easing: Easing.ease,
      useNativeDriver: hasNativeAnimation,
    }).start();
  }, [isShown, opacity]);

  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
      <Animation source={source} autoPlay resizeMode="contain" />
    </Animated.View>
  );
}
