import { useEffect, useState } from 'react';

import type { LoadState } from '#/foundation/api/useLoad';

const LINGERS_FOR = 1000;

/** On while loading and for a moment after the reply, so that a quick refresh is seen too. */
export function useRefreshIndicator({ isLoading, hasFailed }: LoadState<unknown>): boolean {
  const [isShown, setIsShown] = useState(isLoading);
  if (isLoading && !isShown) setIsShown(true);

  useEffect(() => {
    if (isLoading) return;
    const timer = setTimeout(() => setIsShown(false), LINGERS_FOR);
    return () => clearTimeout(timer);
  }, [isLoading]);

  return isShown && !hasFailed;
}
