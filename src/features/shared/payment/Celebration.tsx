import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

import { useEffectEvent } from '#/platform/react/useEffectEvent';
import { Animation } from '#/ui/animations/Animation';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_packedIntensityAnimation } from '#/ui/tokens/animations';

interface CelebrationProps {
  /** Starts the animation that takes the celebration off the screen. */
  isLeaving: boolean;
  onGone: () => void;
  /** The title below the animation. */
  children: ReactNode;
}

/** The first moment of the success screen. */
export function Celebration({ isLeaving, onGone, children }: CelebrationProps) {
  const [progress] = useState(() => new Animated.Value(0));
  const run = (from: number, to: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });

  const finish = useEffectEvent(onGone);
  useEffect(() => {
    if (!isLeaving) return;
    // The native driver can't animate a height.
    const leave = Animated.timing(progress, {
      toValue: 1,
      duration: 900,
      easing: Easing.linear,
      useNativeDriver: false,
    });
    leave.start(({ finished }) => finished && finish());
    return () => leave.stop();
  }, [progress, isLeaving]);

  return (
    <Screen>
      <Animated.View style={styles.stage}>
        <Animated.View
          style={{ height: run(300, 0), opacity: run(1, 0), transform: [{ translateY: run(0, -600) }] }}
        >
          <Animation source={CONSTANT_packedIntensityAnimation} autoPlay />
        </Animated.View>
        <Animated.View style={{ transform: [{ translateY: run(0, -200) }, { scale: run(1, 0.9) }] }}>
          {children}
        </Animated.View>
      </Animated.View>
    </Screen>
  );
}

const styles = StyleSheet.create({ stage: { flex: 1, justifyContent: 'center' } });
