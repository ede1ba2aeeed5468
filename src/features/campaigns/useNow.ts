import { useEffect, useState } from 'react';

/** More often than the seconds change, so that no displayed second is skipped. */
const TICK_MS = 250;

/** The clock's time. What is derived from it is right again at once when the app returns from the background. */
export function useNow(): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), TICK_MS);
    return () => clearInterval(timer);
  }, []);
  return now;
}
