import { useRef } from 'react';
import type { GestureResponderEvent, GestureResponderHandlers } from 'react-native';

import { ignoreClickAfterDrag } from '#/platform/display/clickAfterDrag';

/** How far the finger is from where it began, and how fast it moves down, in points per millisecond. */
export interface Drag {
  right: number;
  down: number;
  downSpeed: number;
  fingers: number;
}

interface DragPlan {
  /** Whether a movement is meant for this view, even when it began on a button in it. */
  isDrag: (drag: Drag) => boolean;
  onStart?: () => void;
  onMove?: (drag: Drag) => void;
  onEnd: (drag: Drag) => void;
}

interface Place {
  pageX: number;
  pageY: number;
  timestamp: number;
}

const nowhere: Place = { pageX: 0, pageY: 0, timestamp: 0 };

/** Follows a finger, or a mouse, over a view that is given these handlers. */
export function useDrag({ isDrag, onStart, onMove, onEnd }: DragPlan): GestureResponderHandlers {
  const start = useRef(nowhere);
  const last = useRef(nowhere);
  const downSpeed = useRef(0);

  const follow = ({ nativeEvent }: GestureResponderEvent): Drag => {
    const { pageX, pageY, timestamp, touches } = nativeEvent;
    const time = timestamp - last.current.timestamp;
    // The event of lifting the finger has the last position again, and must not set the speed to 0.
    if (time > 0 && (pageY !== last.current.pageY || time > 100)) {
      downSpeed.current = (pageY - last.current.pageY) / time;
      last.current = { pageX, pageY, timestamp };
    }
    return {
      right: pageX - start.current.pageX,
      down: pageY - start.current.pageY,
      downSpeed: downSpeed.current,
      fingers: touches.length,
    };
  };

  return {
    onStartShouldSetResponderCapture({ nativeEvent: { pageX, pageY, timestamp } }) {
      start.current = last.current = { pageX, pageY, timestamp };
      downSpeed.current = 0;
      return false;
    },
    onMoveShouldSetResponder: (event) => isDrag(follow(event)),
    onResponderGrant: onStart,
    onResponderMove: (event) => onMove?.(follow(event)),
    onResponderRelease(event) {
      ignoreClickAfterDrag();
      onEnd(follow(event));
    },
    onResponderTerminate: (event) => onEnd(follow(event)),
  };
}
