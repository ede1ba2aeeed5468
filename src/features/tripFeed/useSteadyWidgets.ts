import { useState } from 'react';

import type { TripFeedWidget } from '#/stores/records/TripFeedWidget';

/** The widgets to show, and a function that holds them while something is written on one: the next feed may lack it. */
export function useSteadyWidgets(newest: readonly TripFeedWidget[]) {
  const [isHeld, hold] = useState(false);
  const [shown, setShown] = useState(newest);
  if (!isHeld && shown !== newest) setShown(newest);
  return [shown, hold] as const;
}
