import type { ReactNode } from 'react';

import { Entrance } from '#/ui/motion/Entrance';
import { useHasElapsed } from '#/ui/motion/useHasElapsed';

interface SlideInProps {
  delay: number;
  duration: number;
  /** Shadows wait until it has arrived: Android doesn't fade them with their view. */
  children: (hasArrived: boolean) => ReactNode;
}

/** Brings a new entry into a chat. */
export function SlideIn({ delay, duration, children }: SlideInProps) {
  const hasArrived = useHasElapsed(delay + duration);

  return (
    <Entrance delay={delay} duration={duration} distance={35}>
      {children(hasArrived)}
    </Entrance>
  );
}
