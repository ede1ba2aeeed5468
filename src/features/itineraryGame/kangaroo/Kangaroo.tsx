/*
 * Draws a kangaroo that can be tapped once, with the found animation lying ready beneath it. A tap
 * starts that animation, the sound and a timed fade together; the fade uncovers the layer below
 * and reports the catch when it has run to its end.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import type { AnimationHandle } from '#/platform/media/AnimationPlayerProps';
import { createSoundEffect } from '#/platform/media/createSoundEffect';
import { Animation } from '#/ui/animations/Animation';
import { Touchable } from '#/ui/common/buttons/Touchable';
import {
  CONSTANT_itineraryGameKangarooAnimation,
  CONSTANT_itineraryGameKangarooFoundAnimation,
} from '#/ui/tokens/animations';

/**
 * Created once for the module and shared by all kangaroos; each one asks for it to be loaded when
 * it mounts.
 */
const sound = createSoundEffect(require('#assets/sounds/kangaroo.wav'), 0.9);

/** Stays for half of the time after the tap, and then fades. */
const FADE = { inputRange: [0, 0.5, 1], outputRange: [1, 1, 0] };

/** A kangaroo that is collected once it has faded. Who leaves the screen before that has not caught it. */
export function Kangaroo({ onCollect }: { onCollect: () => void }) {
  // The found animation has no autoplay, so it waits for the tap to start it through this handle.
  const find = useRef<AnimationHandle>(null);
  const [progress] = useState(() => new Animated.Value(0));
  const [isTapped, setIsTapped] = useState(false);

  // Stopping the value on unmount ends a running fade as unfinished, so the catch is not reported.
  useEffect(() => {
    sound.load();
    return () => progress.stopAnimation();
  }, [progress]);

  // The flag disables the touch area, so one kangaroo starts one fade. Over the 800 ms, opacity
  // stays 1 until 400 ms, is 0.5 at 600 ms and reaches 0 at the end.
  function catchIt() {
    setIsTapped(true);
    find.current?.play();
    sound.play();
    Animated.timing(progress, {
      toValue: 1,
      duration: 800,
      easing: Easing.linear,
      useNativeDriver: hasNativeAnimation,
    }).start(({ finished }) => finished && onCollect());
  }

  return (
    <>
      <Animation
        ref={find}
        source={CONSTANT_itineraryGameKangarooFoundAnimation}
        loop={false}
        resizeMode="contain"
      />
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: progress.interpolate(FADE) }]}>
        <Touchable
          flex={1}
          activeOpacity={1}
          aria-label="Catch the kangaroo"
          disabled={isTapped}
          onPress={catchIt}
        >
          <Animation source={CONSTANT_itineraryGameKangarooAnimation} autoPlay resizeMode="cover" />
        </Touchable>
      </Animated.View>
    </>
  );
}
