import { useEffect } from 'react';

import { useEffectEvent } from '#/platform/react/useEffectEvent';

/** Runs once, so many milliseconds after the screen has opened: by then it has stopped sliding in. */
export function useDelayedEffect(delay: number, effect: () => unknown): void {
  const run = useEffectEvent(effect);
  useEffect(() => {
    const timer = setTimeout(() => run(), delay);
    return () => clearTimeout(timer);
  }, [delay]);
}
