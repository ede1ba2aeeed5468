import { useEffect, useState } from 'react';

import { logError } from '#/foundation/logging/logError';
import { watchConnectivity } from '#/platform/device/connectivity';

import type * as LateScript from './lateScript';

/**
 * Loads what a start can do without: the overlays, which it renders, and all other screens, which then open without
 * a network. After a failure it tries again when the network is back.
 */
export function AfterFirstScreen() {
  const [script, setScript] = useState<typeof LateScript>();

  useEffect(() => {
    if (script) return;
    const load = () => void import('./lateScript').then(setScript, logError);
    load();
    return watchConnectivity((isConnected) => isConnected && load());
  }, [script]);

  return script ? <script.GlobalOverlayHost /> : null;
}
