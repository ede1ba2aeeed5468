import { lazy, Suspense, useState, type ComponentType } from 'react';

import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { withErrorBoundary } from '#/ui/common/errors/withErrorBoundary';

export type LoadScreen = () => Promise<ComponentType<never>>;

type AnyScreen = ComponentType<ScreenProps<object | undefined>>;

/**
 * A screen whose code is loaded when it is first opened. When that fails, or the screen can't be drawn, the crash
 * screen leads back, and the next opening tries again.
 */
export function lazyScreen(load: LoadScreen) {
  let Loaded: AnyScreen | undefined;

  async function loadOnce() {
    Loaded = (await load()) as AnyScreen;
    return { default: Loaded };
  }

  function LazyScreen(props: ScreenProps<object | undefined>) {
    const [Screen] = useState(() => Loaded ?? lazy(loadOnce));
    return (
      <Suspense>
        <Screen {...props} />
      </Suspense>
    );
  }

  return withErrorBoundary()(LazyScreen);
}
