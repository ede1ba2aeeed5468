import type { CameraAccess } from './CameraAccess';

export async function askForCameraAccess(withMicrophone: boolean): Promise<CameraAccess> {
  return {
    isCameraRefused: await isRefused({ video: true }),
    isMicrophoneRefused: withMicrophone && (await isRefused({ audio: true })),
  };
}

export function watchCameraAccess(listener: () => void): () => void {
  const watching = new AbortController();
  for (const name of ['camera', 'microphone'] as const) {
    navigator.permissions
      .query({ name })
      .then((status) => status.addEventListener('change', listener, { signal: watching.signal }))
      .catch(() => undefined);
  }
  return () => watching.abort();
}

/** A browser only asks when a device is opened. One that is missing counts as refused. */
async function isRefused(device: MediaStreamConstraints): Promise<boolean> {
  try {
    const stream = await navigator.mediaDevices.getUserMedia(device);
    stream.getTracks().forEach((track) => track.stop());
    return false;
  } catch {
    return true;
  }
}
