import { useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';

import { useEffectEvent } from '#/platform/react/useEffectEvent';
import { useScrollX } from '#/ui/common/pages/useScrollX';

interface Paging {
  width: number;
  onSwipe: (from: number, to: number) => void;
}

/** After this many milliseconds without scrolling the pages are at rest. A browser doesn't report that. */
const REST = 80;

/** Knows which of the pages side by side is the current one, and how far they are scrolled. */
export function usePaging({ width, onSwipe }: Paging) {
  const pages = useRef<ScrollView>(null);
  const [page, setPage] = useState(0);
  const { scrollX, onScroll } = useScrollX();

  /** Where the pages are going by themselves, unless a finger stops them. */
  const destination = useRef<number>(undefined);
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);

  const arrive = useEffectEvent((offset: number) => {
    const next = Math.round(offset / width);
    if (next === page) return;
    onSwipe(page, next);
    setPage(next);
  });

  useEffect(() => {
    const listener = scrollX.addListener(({ value }) => {
      clearTimeout(resting.current);
      if (destination.current === undefined) resting.current = setTimeout(() => arrive(value), REST);
      else if (Math.abs(value - destination.current) < 1) destination.current = undefined;
    });
    return () => {
      clearTimeout(resting.current);
      scrollX.removeListener(listener);
    };
  }, [scrollX]);

  const goTo = (next: number) => {
    setPage(next);
    // The pages may have come to rest just before. The timer of that would undo this change.
    clearTimeout(resting.current);
    destination.current = next * width;
    pages.current?.scrollTo({ x: destination.current });
  };

  const takeOver = () => {
    destination.current = undefined;
  };

  return { page, scrollX, goTo, pages, onScroll, takeOver };
}
