import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import { useWindowSize } from '#/platform/display/window';
import { useEffectEvent } from '#/platform/react/useEffectEvent';
import { useDrag } from '#/ui/motion/useDrag';
import { Button } from '#/ui/primitives/Button';

interface SwipeCardProps {
  isOnTop: boolean;
  canSwipe: boolean;
  /** The card flies away by itself. */
  isLeaving: boolean;
  height: number;
  onDrag?: (isDragging: boolean) => void;
  onGone: () => void;
  children: ReactNode;
}

const SCALE_BELOW = 0.95;
/** Lets the traveller see what becomes of an answer before the card flies away. */
const LEAVING_DELAY = 300;

export function SwipeCard({
  isOnTop,
  canSwipe,
  isLeaving,
  height,
  onDrag,
  onGone,
  children,
}: SwipeCardProps) {
  const { width } = useWindowSize();
  const [way] = useState(() => new Animated.Value(0));
  const [presence] = useState(() => new Animated.Value(isOnTop ? 1 : SCALE_BELOW));

  function flyTo(toValue: number, delay = 0) {
    Animated.timing(way, { toValue, delay, duration: 200, useNativeDriver: hasNativeAnimation }).start(
      ({ finished }) => finished && toValue !== 0 && onGone(),
    );
  }

  const leave = useEffectEvent(() => flyTo(width, LEAVING_DELAY));
  useEffect(() => {
    if (isLeaving) leave();
  }, [isLeaving]);

  useEffect(() => {
    const toValue = isOnTop ? 1 : SCALE_BELOW;
    Animated.timing(presence, { toValue, duration: 150, useNativeDriver: hasNativeAnimation }).start();
  }, [isOnTop, presence]);

  const drag = useDrag({
    isDrag: ({ right, down }) => Math.abs(right) > 8 && Math.abs(right) > Math.abs(down),
    onStart: () => onDrag?.(true),
    onMove: ({ right }) => way.setValue(right),
    onEnd: ({ right }) => {
      onDrag?.(false);
      flyTo(Math.abs(right) > width / 4 ? Math.sign(right) * width : 0);
    },
  });

  // In a browser the Tab key would still find what lies below.
  const browserProps = { inert: !isOnTop };
  const rotate = way.interpolate({ inputRange: [-width, width], outputRange: ['-8deg', '8deg'] });
  return (
    <Animated.View
      {...(isOnTop && canSwipe && drag)}
      {...browserProps}
      aria-hidden={!isOnTop}
      // The next card also comes next for the Tab key, so it can't simply be drawn first.
      style={[
        styles.card,
        {
          zIndex: Number(isOnTop),
          height,
          transform: [{ translateX: way }, { rotate }, { scale: presence }],
        },
      ]}
    >
      {children}
      {isOnTop && canSwipe && <DismissButton onPress={() => flyTo(width)} />}
    </Animated.View>
  );
}

/** For those who can't swipe. It shows while the keyboard is on it, and lets fingers through to the card. */
function DismissButton({ onPress }: { onPress: () => void }) {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <Button
      variant="outline"
      text="Dismiss"
      position="absolute"
      top={4}
      right={4}
      // A phone's screen reader passes over what is fully transparent.
      opacity={isFocused ? 1 : 0.01}
      pointerEvents="none"
      onFocus={() => setIsFocused(true)}
      onBlur={() => setIsFocused(false)}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  // A mouse that drags a card by its text would otherwise select the text.
  card: { position: 'absolute', top: 0, width: '100%', userSelect: 'none' },
});
