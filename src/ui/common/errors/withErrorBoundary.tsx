import type { ComponentType } from 'react';

import { logError } from '#/foundation/logging/logError';

import { CrashScreen, type CrashScreenProps } from './CrashScreen';
import { ErrorBoundary } from './ErrorBoundary';

interface Options {
  /** The app itself, or a screen with nowhere to go back to. */
  isRoot?: boolean;
}

/** `withErrorBoundary()(Screen)` shows the crash screen in place of a screen that fails to draw. */
export function withErrorBoundary({ isRoot = false }: Options = {}) {
  return function wrap<Props extends object>(Screen: ComponentType<Props>) {
    return function SafeScreen(props: Props & Pick<CrashScreenProps, 'navigation'>) {
      return (
        <ErrorBoundary
          fallback={<CrashScreen isRoot={isRoot} navigation={props.navigation} />}
          onError={(error, errorInfo) => logError(error, { errorInfo })}
        >
          <Screen {...props} />
        </ErrorBoundary>
      );
    };
  };
}
