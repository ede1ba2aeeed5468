import { useEffect } from 'react';

import type { ItineraryGameLoadingScreen } from '#/stores/ItineraryGameStore';
import { rootStore } from '#/stores/rootStore';

/** Loads one of the theme's lists unless the store has it. Call it in an observer; it returns props for the step. */
export function useGameList(
  type: keyof typeof ItineraryGameLoadingScreen,
  list: readonly unknown[],
  load: () => Promise<void>,
) {
  const { theme, loadingType, hasErrorType } = rootStore.itineraryGameStore;
  const isMissing = list.length === 0;

  useEffect(() => {
    if (theme && isMissing) void load();
  }, [theme, isMissing, load]);

  const loading = loadingType === type;
  return { loading, onRetry: isMissing && !loading && hasErrorType === type ? load : undefined };
}
