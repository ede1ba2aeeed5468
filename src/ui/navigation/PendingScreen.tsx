import { useState } from 'react';

import { isSplashScreenKept } from '#/platform/display/splashScreen';
import { useHasElapsed } from '#/ui/motion/useHasElapsed';
import { Spinner } from '#/ui/screen/Spinner';

import { SplashImageScreen } from './SplashImageScreen';

/** Code that is on the device is ready sooner, and a spinner would only flicker. */
const SPINNER_AFTER_MS = 300;

/** Stands in for a screen whose code is still loading. While the app starts it shows the splash picture. */
export function PendingScreen() {
  const [isStarting] = useState(isSplashScreenKept);
  const isSlow = useHasElapsed(SPINNER_AFTER_MS);

  if (isStarting) return <SplashImageScreen />;
  return isSlow ? <Spinner /> : null;
}
