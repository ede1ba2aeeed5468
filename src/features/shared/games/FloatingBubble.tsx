import { useRef, useState, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { clamp } from '#/foundation/utils/clamp';
import { useWindowSize } from '#/platform/display/window';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { useDrag } from '#/ui/motion/useDrag';

interface FloatingBubbleProps {
  size: number;
  /** The same as `size` by default. */
  height?: number;
  /** `right` and `bottom` are its first distances from the window's edges. */
  right: number;
  bottom: number;
  children: ReactNode;
}

const DRAG_SLOP = 6;

/** Floats above the screens and can be dragged anywhere within the window. It covers no more than its own size. */
export function FloatingBubble({ size, height = size, right, bottom, children }: FloatingBubbleProps) {
  const window = useWindowSize();
  const insets = useEdgeInsets();
  const [offset] = useState(() => new Animated.ValueXY());
  const resting = useRef({ x: 0, y: 0 });

  const movedBy = (drag: { right: number; down: number }) => ({
    x: clamp(resting.current.x + drag.right, size + right - window.width, right),
    y: clamp(
      resting.current.y + drag.down,
      height + bottom + insets.top - window.height,
      bottom - insets.bottom,
    ),
  });
  const handlers = useDrag({
    isDrag: (drag) => Math.hypot(drag.right, drag.down) > DRAG_SLOP,
    onMove: (drag) => offset.setValue(movedBy(drag)),
    onEnd: (drag) => {
      resting.current = movedBy(drag);
      offset.setValue(resting.current);
    },
  });

  return (
    <Animated.View
      {...handlers}
      style={[
        styles.bubble,
        { width: size, height, right, bottom, transform: offset.getTranslateTransform() },
      ]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ bubble: { position: 'absolute' } });
