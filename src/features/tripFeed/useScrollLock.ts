import { useCallback, useEffect, useRef, useState } from 'react';

/** When nobody tells that a drag has ended, the feed scrolls again after this. */
const LONGEST_LOCK = 1000;

/** Whether the feed may scroll, and a function that says so. */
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
