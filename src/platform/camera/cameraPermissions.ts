import { Camera } from 'expo-camera';
import { AppState } from 'react-native';

import type { CameraAccess } from './CameraAccess';

/** Asks the user where they haven't decided yet. Never rejects. */
export async function askForCameraAccess(withMicrophone: boolean): Promise<CameraAccess> {
  return {
    isCameraRefused: await isRefused(Camera.requestCameraPermissionsAsync),
    isMicrophoneRefused: withMicrophone && (await isRefused(Camera.requestMicrophonePermissionsAsync)),
  };
}

/** Tells when the user may have changed the permissions outside the app. Returns what stops it. */
export function watchCameraAccess(listener: () => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => state === 'active' && listener());
  return () => subscription.remove();
}

function isRefused(ask: () => Promise<{ granted: boolean }>): Promise<boolean> {
  return ask().then(
    ({ granted }) => !granted,
    () => true,
  );
}
