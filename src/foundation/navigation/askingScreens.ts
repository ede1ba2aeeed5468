import { use, useEffect } from 'react';

import { RootScreenKey } from './tripOfScreens';

const asking = new Set<{ key: string }>();

/** Notes that going back would ask first, since something that was begun would be lost. */
export function useAskingOnBack(isAsking: boolean): void {
  const key = use(RootScreenKey);
  useEffect(() => {
    if (!isAsking) return;
    const screen = { key };
    asking.add(screen);
    return () => void asking.delete(screen);
  }, [isAsking, key]);
}

/** Whether a screen of the root stack, or one within it, would ask before going back. */
export const isAskingOnBack = (key: string) => [...asking].some((screen) => screen.key === key);
