/*
 * Keeps the index of the current picture and scrolls the list that the caller attaches to `list`.
 * Without autoplay `goTo` only scrolls, and the index changes when the caller reports it through
 * `follow`; with autoplay `goTo` sets the index itself and `follow` is undefined.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import type { FlatList } from 'react-native';

import { useEffectEvent } from '#/platform/react/useEffectEvent';

interface SlidesOptions {
  count: number;
  /** From the start of one picture to the start of the next */
  step: number;
  active: number;
  onChange?: (index: number) => void;
  autoplay: boolean;
  autoplayDuration: number;
}

/** Knows which picture of a slider is the current one, and moves on to others. */
export function useSlides({ count, step, active, onChange, autoplay, autoplayDuration }: SlidesOptions) {
  const list = useRef<FlatList>(null);
  const [current, setCurrent] = useState(active);

  const reportCurrent = useEffectEvent(() => onChange?.(current));
  useEffect(() => reportCurrent(), [current]);

  const showCurrent = useEffectEvent(() =>
    list.current?.scrollToOffset({ offset: current * step, animated: false }),
  );
  // The same offset means another picture once `step` changes, so the list jumps to where the
  // current one now begins.
  useEffect(() => showCurrent(), [step]);

  const goTo = useCallback(
    (index: number) => {
      list.current?.scrollToOffset({ offset: index * step });
      if (autoplay) setCurrent(index);
    },
    [autoplay, step],
  );

  // Wraps at the end: with 5 pictures, (4 + 1) % 5 is 0.
  const goOn = useEffectEvent(() => goTo((current + 1) % count));
  useEffect(() => {
    // Each change of `current` restarts the wait, so a picture chosen by hand also gets the full
    // duration.
    if (!autoplay || count === 0) return;
    const timer = setTimeout(goOn, autoplayDuration);
    return () => clearTimeout(timer);
  }, [autoplay, autoplayDuration, count, current]);

  return { list, current, goTo, follow: autoplay ? undefined : setCurrent };
}
