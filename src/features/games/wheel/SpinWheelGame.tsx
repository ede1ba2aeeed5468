/*
 * Lays out the prize wheel, its spin button and a mascot, and picks the end screen. The timing,
 * the draw and the report belong to useSpin. This component feeds that hook's rotation to the
 * wheel and its slide to the mascot, starts two animations by its stage, and shows an outcome once
 * it hands over a prize.
 */
import { useEffect, useRef } from 'react';
import { Animated, StyleSheet } from 'react-native';

import type { GameProps } from '#/features/games/GameProps';
import { GameSheet } from '#/features/games/GameSheet';
import { GameOutcomeScreen } from '#/features/games/outcome/GameOutcomeScreen';
import { ScratchCardReward } from '#/features/games/outcome/ScratchCardReward';
import { lostWin } from '#/features/shared/games/lostWin';
import { useWindowSize } from '#/platform/display/window';
import type { AnimationHandle } from '#/platform/media/AnimationPlayerProps';
import { Animation } from '#/ui/animations/Animation';
import type { AnimationSource } from '#/ui/animations/AnimationSource';
import { Box } from '#/ui/primitives/Box';
import { Pressable } from '#/ui/primitives/Pressable';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_WheelSpinButtonAnimation, CONSTANT_WheelSpinZupoAnimation } from '#/ui/tokens/animations';

import { useSpin, type SpinSettings } from './useSpin';
import { Wheel } from './Wheel';

export function SpinWheelGame({
  spin: settings,
  open,
  onLeave,
  onClose,
  ...play
}: GameProps & { spin: SpinSettings }) {
  const { width, height } = useWindowSize();
  const { spin, stage, rotation, mascotSlide, prize, coupon, isLost } = useSpin(play, settings);
  const { looserScreenData, shareMessage } = play.config;
  // An empty title gets the fallback as well, which ?? would not do.
  const title = settings.title || 'Spin & Win';
  // Both the height and the overlap follow the window: at a height of 850 the button is 500 high,
  // and its negative margin pulls it 250 up over the wheel.
  const buttonHeight = height / 1.7;
  // At 0 the mascot is shifted by 170. That is the part of its 200 width which shows beside the
  // right offset of -30, so it starts just out of view and slides in as the value nears 1.
  const translateX = mascotSlide.interpolate({ inputRange: [0, 1], outputRange: [170, 0] });

  function renderOutcome() {
    // The prize is set after the wheel has stopped and a pause has passed, so the outcome cannot
    // cover a turning wheel.
    if (!prize) return undefined;
    // Checked before the amount, since a win that is gone still carries the amount that was drawn.
    if (isLost) return <GameOutcomeScreen outcome={lostWin} onClose={onClose} />;
    if (!prize.amount) return <GameOutcomeScreen outcome={looserScreenData} onClose={onClose} />;
    // For a coupon the amount is its discount, which the card moves into the caption once the code
    // is there.
    return (
      <ScratchCardReward
        points={prize.amount}
        reward={prize.reward}
        coupon={coupon}
        shareMessage={shareMessage}
        onClose={onClose}
      />
    );
  }

  // The wheel takes the smaller of the two limits: in a window of 400 by 850 that is 384, from the
  // width, and not 425. The button needs no disabled state because useSpin ignores further
  // presses. Its animation starts when the stage leaves "ready", and the later change to "pushing"
  // does not restart it.
  return (
    <GameSheet
      open={open}
      title={title}
      onLeave={onLeave}
      outcome={renderOutcome()}
      hasWon={Boolean(prize?.amount) && !isLost}
    >
      <Text
        role="heading"
        variant="semiBold"
        fontSize={28}
        lineHeight={34}
        marginBottom={12}
        paddingHorizontal={20}
        textAlign="center"
        color="textInverse"
      >
        {title}
      </Text>
      <Box height={height / 2} justifyContent="center">
        <Wheel
          labels={settings.options.map(({ label }) => label)}
          size={Math.min(width - 16, height / 2)}
          rotation={rotation}
        />
      </Box>
      <Pressable
        role="button"
        aria-label="Spin"
        height={buttonHeight}
        marginTop={-buttonHeight / 2}
        pressedStyle={{}}
        onPress={() => void spin()}
      >
        <PlayOnce source={CONSTANT_WheelSpinButtonAnimation} when={stage !== 'ready'} />
      </Pressable>
      <Animated.View style={[styles.mascot, { bottom: height / 2 - 230, transform: [{ translateX }] }]}>
        <PlayOnce source={CONSTANT_WheelSpinZupoAnimation} when={stage === 'pushing'} />
      </Animated.View>
    </GameSheet>
  );
}

/**
 * Plays when the condition turns true. While it stays true the effect does not run again, so other
 * renders leave the animation alone.
 */
function PlayOnce({ source, when }: { source: AnimationSource; when: boolean }) {
  const player = useRef<AnimationHandle>(null);
  useEffect(() => {
    if (when) player.current?.play();
  }, [when]);
  return <Animation ref={player} source={source} loop={false} />;
}

/**
 * Without pointerEvents set to none, the mascot would catch taps meant for the button it overlaps.
 */
const styles = StyleSheet.create({
  mascot: { position: 'absolute', right: -30, width: 200, height: 200, pointerEvents: 'none' },
});
