import { useEffect, useState, type ComponentType } from 'react';

import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { SplashImageScreen } from './SplashImageScreen';
import { withErrorBoundary } from '#/ui/common/errors/withErrorBoundary';

export type LoadScreen = () => Promise<ComponentType<never>>;

type AnyScreen = ComponentType<ScreenProps>;

/** Until the first one has come, the brand stays. */
let hasOpenedAny = false;

/**
 * A screen whose code is loaded when it is first opened. When that fails, or the screen can't be drawn, the crash
 * screen leads back, and the next opening tries again.
 */
export function lazyScreen(load: LoadScreen) {
  let Loaded: AnyScreen | undefined;

  // Not with `lazy`: React holds back what replaces a fallback, for up to 300 ms.
  function LazyScreen(props: ScreenProps) {
    const [Screen, setScreen] = useState(() => Loaded);

    useEffect(() => {
      if (Loaded) return;
      load().then(
        (screen) => {
          hasOpenedAny = true;
          Loaded = screen as AnyScreen;
          setScreen(() => Loaded);
        },
        (error: unknown) =>
          setScreen(() => {
            throw error;
          }),
      );
    }, []);

    if (Screen) return <Screen {...props} />;
    return hasOpenedAny ? null : <SplashImageScreen />;
  }

  return withErrorBoundary()(LazyScreen);
}
