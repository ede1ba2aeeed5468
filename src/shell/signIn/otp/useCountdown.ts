import { useEffect, useState } from 'react';

/** Counts the seconds down to 0, and again whenever `restart` is called. */
export function useCountdown(seconds: number) {
  const [secondsLeft, setSecondsLeft] = useState(seconds);
  const isOver = secondsLeft === 0;

  useEffect(() => {
    if (isOver) return;
    const timer = setInterval(() => setSecondsLeft((left) => Math.max(left - 1, 0)), 1000);
    return () => clearInterval(timer);
  }, [isOver]);

  return [secondsLeft, () => setSecondsLeft(seconds)] as const;
}
