import { useEffect, useState, type ComponentType } from 'react';

import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useIsTripAway } from '#/foundation/navigation/tripOfScreens';
import { withErrorBoundary } from '#/ui/common/errors/withErrorBoundary';

import { PendingScreen } from './PendingScreen';

export type LoadScreen = () => Promise<ComponentType<never>>;

type AnyScreen = ComponentType<ScreenProps>;

/**
 * A screen whose code is loaded when it is first opened. When that fails, or the screen can't be drawn, the crash
 * screen leads back, and the next opening tries again.
 */
export function lazyScreen(load: LoadScreen) {
  let Loaded: AnyScreen | undefined;

  // Not with `lazy`: React may show its fallback for 300 ms, even when the code is there sooner.
  function LazyScreen(props: ScreenProps) {
    const [Screen, setScreen] = useState(() => Loaded);
    // What was drawn while the stores showed another trip is drawn anew.
    useIsTripAway();

    useEffect(() => {
      if (Screen) return;
      load().then(
        (screen) => {
          Loaded = screen as AnyScreen;
          setScreen(() => Loaded);
        },
        (error: unknown) =>
          setScreen(() => {
            throw error;
          }),
      );
    }, [Screen]);

    return Screen ? <Screen {...props} /> : <PendingScreen />;
  }

  return withErrorBoundary()(LazyScreen);
}
