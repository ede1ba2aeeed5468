import { useRef } from 'react';
import { Animated, type GestureResponderEvent, type GestureResponderHandlers } from 'react-native';

import { ignoreClickAfterDrag } from '#/platform/display/clickAfterDrag';
import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import { isOnScrolledContent } from '#/platform/display/scrolledContent';

/** A finger that moves less is tapping. */
const SHORTEST_DRAG = 6;

/**
 * Lets a sheet follow the finger. Wherever the drag ends, `onDragged` is told, unless the finger has come back to
 * where it began.
 */
export function useSheetDrag(offset: Animated.Value, onDragged: () => void): GestureResponderHandlers {
  const start = useRef({ pageX: 0, pageY: 0, canDrag: true });
  const distance = ({ nativeEvent }: GestureResponderEvent) => ({
    across: Math.abs(nativeEvent.pageX - start.current.pageX),
    down: nativeEvent.pageY - start.current.pageY,
  });
  const settle = () =>
    Animated.spring(offset, { toValue: 0, bounciness: 0, useNativeDriver: hasNativeAnimation }).start();

  return {
    onStartShouldSetResponderCapture(event) {
      const { pageX, pageY } = event.nativeEvent;
      start.current = { pageX, pageY, canDrag: !isOnScrolledContent(event) };
      return false;
    },
    onStartShouldSetResponder: () => start.current.canDrag,
    // Takes over from a button on which the drag began.
    onMoveShouldSetResponderCapture(event) {
      const { across, down } = distance(event);
      return start.current.canDrag && down > SHORTEST_DRAG && down > across;
    },
    onResponderMove: (event) => offset.setValue(Math.max(distance(event).down, 0)),
    onResponderRelease(event) {
      if (distance(event).down <= SHORTEST_DRAG) return settle();
      ignoreClickAfterDrag();
      onDragged();
    },
    onResponderTerminate: settle,
  };
}
