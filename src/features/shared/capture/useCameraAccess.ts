import { useEffect, useRef, useState } from 'react';

import { logError } from '#/foundation/logging/logError';
import { OpenAppSettings } from '#/foundation/utils/OpenAppSettings';
import type { CameraAccess } from '#/platform/camera/CameraAccess';
import { askForCameraAccess, watchCameraAccess } from '#/platform/camera/cameraPermissions';

/** Asks for the camera, and again when the user is back from the settings. There is no `access` before the answer. */
export function useCameraAccess(withMicrophone: boolean) {
  const [access, setAccess] = useState<CameraAccess>();
  const hasLeftForSettings = useRef(false);

  useEffect(() => {
    const ask = () => void askForCameraAccess(withMicrophone).then(setAccess);
    ask();
    return watchCameraAccess(() => {
      // The system's own question also takes the app to the background and back.
      if (!hasLeftForSettings.current) return;
      hasLeftForSettings.current = false;
      ask();
    });
  }, [withMicrophone]);

  function openSetting() {
    hasLeftForSettings.current = true;
    OpenAppSettings.open().catch(logError);
  }

  /** A camera that doesn't start counts as refused, which leaves the user the same ways on. */
  const giveUp = () => setAccess({ isCameraRefused: true, isMicrophoneRefused: false });

  return { access, openSetting, giveUp };
}
