import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';

interface FlipCardProps {
  front: ReactNode;
  back: ReactNode;
  isFlipped: boolean;
}

/** Two faces that turn about the vertical axis. It fills its parent. */
export function FlipCard({ front, back, isFlipped }: FlipCardProps) {
  const [turn] = useState(() => new Animated.Value(Number(isFlipped)));

  useEffect(() => {
    Animated.timing(turn, {
      toValue: Number(isFlipped),
      duration: 500,
      useNativeDriver: hasNativeAnimation,
    }).start();
  }, [turn, isFlipped]);

  const turning = (...outputRange: string[]) => [
    styles.face,
    { transform: [{ rotateY: turn.interpolate({ inputRange: [0, 1], outputRange }) }] },
  ];
  return (
    <View style={styles.card}>
      <Animated.View style={turning('0deg', '180deg')}>{front}</Animated.View>
      <Animated.View style={turning('180deg', '360deg')}>{back}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, pointerEvents: 'none' },
  face: { position: 'absolute', width: '100%', height: '100%', backfaceVisibility: 'hidden' },
});
