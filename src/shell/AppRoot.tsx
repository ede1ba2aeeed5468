import { useEffect, useState } from 'react';

import { AppFrame } from '#/platform/display/AppFrame';
import { openStorage } from '#/platform/storage/storage';

import type * as AppModule from './App';
import { SplashImageScreen } from '#/ui/navigation/SplashImageScreen';

const loading = import('./App');
openStorage();

/** Shows the brand while the app is loaded. */
export function AppRoot() {
  const [app, setApp] = useState<typeof AppModule>();
  useEffect(() => void loading.then(setApp), []);
  return <AppFrame>{app ? <app.App /> : <SplashImageScreen />}</AppFrame>;
}
