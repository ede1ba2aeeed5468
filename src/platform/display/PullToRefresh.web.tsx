/*
 * Calls onRefresh when a touch that began with the scrolled content at its top ends far enough
 * down, with the content still there. The view's first child is taken for the scrolling element.
 */
import { useRef } from 'react';
import { View, type GestureResponderEvent } from 'react-native';

import type { PullToRefreshProps } from './PullToRefresh';

const ENOUGH = 80;

/** Browsers know this gesture for whole pages only. */
export function PullToRefresh({ onRefresh, color: _, style, ...props }: PullToRefreshProps) {
  const start = useRef<number>(undefined);
  const isAtTop = ({ currentTarget }: GestureResponderEvent) =>
    (currentTarget as unknown as Element).firstElementChild?.scrollTop === 0;
  const placeOf = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.changedTouches[0]?.pageY ?? 0;

  return (
    <View
      {...props}
      style={[style, { overscrollBehavior: 'contain' } as object]}
      onTouchStart={(event) => {
        start.current = isAtTop(event) ? placeOf(event) : undefined;
      }}
      onTouchEnd={(event) => {
        // A touch that began elsewhere gives minus infinity and never counts. From 100 to 190 the
        // way is 90, which is enough.
        const way = placeOf(event) - (start.current ?? Infinity);
        if (way > ENOUGH && isAtTop(event)) onRefresh();
      }}
    />
  );
}
