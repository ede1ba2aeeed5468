import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import { useDrag } from '#/ui/motion/useDrag';

import type { SnapPoint } from './InteractableActionSheet';

interface Snapping {
  /** Where the sheet's upper edge is at each snap point. */
  positions: readonly [number, number, number];
  start: number;
  screenHeight: number;
  onSnap?: (index: SnapPoint) => void;
}

const LOWEST: SnapPoint = 2;

/** A finger that moves less is tapping. */
const SHORTEST_DRAG = 6;

/** How long a sheet glides on, in milliseconds of its speed at the end of a drag. */
const GLIDING_TIME = 150;

/** Moves a sheet to its snap points, also with the finger. `top` is where its upper edge is. */
export function useSnapping(given: Snapping) {
  const [top] = useState(() => new Animated.Value(given.start));
  const [index, setIndex] = useState<SnapPoint>(LOWEST);
  const [isOut, setIsOut] = useState(given.start >= given.screenHeight);
  const latest = useRef(given);
  useEffect(() => {
    latest.current = given;
  });

  const snapTo = useCallback(
    (next: SnapPoint) => {
      setIndex(next);
      setIsOut(false);
      Animated.spring(top, {
        toValue: latest.current.positions[next],
        bounciness: 0,
        speed: 14,
        // With the default thresholds the sheet would move on imperceptibly for another second.
        restDisplacementThreshold: 1,
        restSpeedThreshold: 10,
        useNativeDriver: hasNativeAnimation,
      }).start(({ finished }) => {
        if (!finished) return;
        setIsOut(next === LOWEST);
        latest.current.onSnap?.(next);
      });
    },
    [top],
  );

  const { positions } = given;
  const topAtStart = useRef(0);
  const dragging = useDrag({
    isDrag: ({ down, right }) => Math.abs(down) > SHORTEST_DRAG && Math.abs(down) > Math.abs(right),
    onStart: () => top.stopAnimation((position) => (topAtStart.current = position)),
    onMove: ({ down }) => top.setValue(Math.max(topAtStart.current + down, positions[0])),
    onEnd: ({ down, downSpeed }) =>
      snapTo(nearest(positions, topAtStart.current + down + downSpeed * GLIDING_TIME)),
  });

  return { index, top, snapTo, dragging, isOut };
}

function nearest(positions: readonly number[], position: number): SnapPoint {
  const distances = positions.map((one) => Math.abs(one - position));
  return distances.indexOf(Math.min(...distances)) as SnapPoint;
}
