/*
 * A tap starts a burst, a sound and a fade of the coin together, and `onCollect` runs when the
 * fade ends. The coin keeps no record of being collected; that is up to its parent.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import type { AnimationHandle } from '#/platform/media/AnimationPlayerProps';
import { createSoundEffect } from '#/platform/media/createSoundEffect';
import { Animation } from '#/ui/animations/Animation';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { CONSTANT_coinAnimation, CONSTANT_onCoinCollectAnimation } from '#/ui/tokens/animations';

/**
 * Created once with the module and shared by every coin.
 */
const coinSound = createSoundEffect(require('#assets/sounds/coin_music.wav'), 0.9);

/** A spinning coin that bursts when it is tapped, and is collected once it has faded. */
export function Coin({ onCollect }: { onCollect: () => void }) {
  const burst = useRef<AnimationHandle>(null);
  // The initializer runs once, so the render that `setIsTapped` causes keeps the value that is
  // being animated.
  const [opacity] = useState(() => new Animated.Value(1));
  const [isTapped, setIsTapped] = useState(false);

  // Loads on mount, ahead of the tap. React runs a function returned from here as cleanup.
  useEffect(() => coinSound.load(), []);

  // Disabling the coin first stops a second tap during the 800 ms fade from collecting again.
  function collect() {
    setIsTapped(true);
    burst.current?.play();
    coinSound.play();
    // Leaving the screen cuts the fade short. The coin counts all the same.
    Animated.timing(opacity, {
      toValue: 0,
      duration: 800,
      easing: Easing.ease,
      useNativeDriver: hasNativeAnimation,
    }).start(onCollect);
  }

  // The burst lies outside the fading view and beneath it, so it stays visible while the coin
  // vanishes.
  return (
    <>
      <Animation ref={burst} source={CONSTANT_onCoinCollectAnimation} loop={false} />
      <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
        <Touchable
          flex={1}
          activeOpacity={1}
          aria-label="Collect the coin"
          disabled={isTapped}
          onPress={collect}
        >
          <Animation source={CONSTANT_coinAnimation} autoPlay loop />
        </Touchable>
      </Animated.View>
    </>
  );
}
