import { useState } from 'react';

import { recordEvent } from '#/foundation/analytics/recordEvent';

/** For a row's `onScroll`: records that somebody has scrolled it, but not how often. */
export function useFirstScroll(event: string): (() => void) | undefined {
  const [isRecorded, setIsRecorded] = useState(false);
  if (isRecorded) return undefined;
  return () => {
    recordEvent(event);
    setIsRecorded(true);
  };
}
