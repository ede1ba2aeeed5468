import { useEffect, useRef, useState } from 'react';

const AT_REST_AFTER_MS = 200;

/**
 * Tells whether a list is moving. It relies on scroll events alone, because a browser reports no end of a
 * fling.
 */
export function useIsScrolling() {
  const [isScrolling, setIsScrolling] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function onScroll() {
    setIsScrolling(true);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setIsScrolling(false), AT_REST_AFTER_MS);
  }

  return { isScrolling, onScroll };
}
