import { useCallback, useEffect, useRef, useState } from 'react';

/** When the end of a drag isn't reported, the feed scrolls again after this time. */
const LONGEST_LOCK = 1000;

/** Whether the feed may scroll, and a function that sets it. */
export function useScrollLock() {
  const [isEnabled, setIsEnabled] = useState(true);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const toggleScrollLock = useCallback((enable: boolean) => {
    clearTimeout(timer.current);
    setIsEnabled(enable);
    if (!enable) timer.current = setTimeout(() => setIsEnabled(true), LONGEST_LOCK);
  }, []);
  useEffect(() => () => clearTimeout(timer.current), []);

  return [isEnabled, toggleScrollLock] as const;
}
