import { lazy, Suspense } from 'react';

import { AppFrame } from '#/platform/AppFrame';

import { SplashImageScreen } from './launch/SplashImageScreen';

const loading = import('./App');
const App = lazy(async () => ({ default: (await loading).App }));

/** Shows the brand while the app is loaded. */
export function AppRoot() {
  return (
    <AppFrame>
      <Suspense fallback={<SplashImageScreen />}>
        <App />
      </Suspense>
    </AppFrame>
  );
}
