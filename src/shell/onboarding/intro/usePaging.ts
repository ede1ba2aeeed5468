import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, type ScrollView } from 'react-native';

import { hasNativeAnimation } from '#/platform/nativeAnimation';

interface Paging {
  width: number;
  onSwipe: (from: number, to: number) => void;
}

/** Without news for this long, in milliseconds, the pages are at rest. A browser doesn't tell. */
const REST = 80;

/** On their way to a page that was asked for they may stutter longer than that. */
const LONGEST_STUTTER = 1000;

/** Knows which of the pages side by side is the current one, and how far they are scrolled. */
export function usePaging({ width, onSwipe }: Paging) {
  const pages = useRef<ScrollView>(null);
  const [page, setPage] = useState(0);
  const [scrollX] = useState(() => new Animated.Value(0));
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
      useNativeDriver: hasNativeAnimation,
    }),
  );

  /** Where the pages are going by themselves. */
  const destination = useRef<number>(undefined);

  const arrive = useEffectEvent((offset: number) => {
    destination.current = undefined;
    const next = Math.round(offset / width);
    if (next === page) return;
    onSwipe(page, next);
    setPage(next);
  });

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const listener = scrollX.addListener(({ value }) => {
      clearTimeout(timer);
      const isThere = destination.current === undefined || Math.abs(value - destination.current) < 1;
      timer = setTimeout(() => arrive(value), isThere ? REST : LONGEST_STUTTER);
    });
    return () => {
      clearTimeout(timer);
      scrollX.removeListener(listener);
    };
  }, [scrollX]);

  const goTo = (next: number) => {
    setPage(next);
    destination.current = next * width;
    pages.current?.scrollTo({ x: destination.current });
  };

  return { page, scrollX, goTo, pages, onScroll };
}
