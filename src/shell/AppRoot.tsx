import { useEffect, useState } from 'react';

import { AppFrame } from '#/platform/AppFrame';
import { openStorage } from '#/platform/storage';

import type * as AppModule from './App';
import { SplashImageScreen } from './launch/SplashImageScreen';

const loading = import('./App');
openStorage();

/** Shows the brand while the app is loaded. */
export function AppRoot() {
  const [app, setApp] = useState<typeof AppModule>();
  useEffect(() => void loading.then(setApp), []);
  return <AppFrame>{app ? <app.App /> : <SplashImageScreen />}</AppFrame>;
}
