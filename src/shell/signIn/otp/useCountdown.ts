import { useEffect, useState } from 'react';

/** Counts the seconds down to 0, also while the app is away, and again whenever `restart` is called. */
export function useCountdown(seconds: number) {
  const [start, setStart] = useState(Date.now);
  const [now, setNow] = useState(start);
  const secondsLeft = Math.max(0, seconds - Math.round((now - start) / 1000));
  const isOver = secondsLeft === 0;

  useEffect(() => {
    if (isOver) return;
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [isOver]);

  const restart = () => {
    setStart(Date.now());
    setNow(Date.now());
  };

  return [secondsLeft, restart] as const;
}
