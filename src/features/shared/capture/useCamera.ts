import { useEffect, useRef, useState } from 'react';

import { showAlert } from '#/foundation/utils/showAlert';
import type { CameraHandle } from '#/platform/camera/CameraPreviewProps';
import { saveToGallery } from '#/platform/camera/saveToGallery';

import { splitFileName } from './splitFileName';

const MAX_VIDEO_SECONDS = 3540;

interface Options {
  video: boolean;
  /** Checks a photo before it is delivered. */
  acceptPhoto?: (uri: string) => Promise<boolean>;
  onCapture: (uri: string, type: string) => void;
}

/** The shutter of a camera. What is under way when the camera closes is not delivered. */
export function useCamera({ video, acceptPhoto, onCapture }: Options) {
  const camera = useRef<CameraHandle>(null);
  const isBusy = useRef(false);
  const [isRecording, setIsRecording] = useState(false);

  // A recording can take an hour, and its caller may have rendered many times by then.
  const deliver = useRef<typeof onCapture>(undefined);
  useEffect(() => {
    deliver.current = onCapture;
    return () => {
      deliver.current = undefined;
    };
  }, [onCapture]);

  async function takePhoto(handle: CameraHandle) {
    try {
      const uri = await handle.takePhoto();
      if (!acceptPhoto || (await acceptPhoto(uri))) deliver.current?.(uri, 'image/jpeg');
    } catch {
      // The camera stays open for another try.
    }
  }

  async function record(handle: CameraHandle) {
    setIsRecording(true);
    try {
      const uri = await handle.record(MAX_VIDEO_SECONDS).finally(() => setIsRecording(false));
      if (!deliver.current) return;
      await saveToGallery(uri).catch(() => undefined);
      deliver.current?.(uri, `video/${splitFileName(uri).extension}`);
    } catch (error) {
      if (deliver.current) showAlert(`Oops! Something went wrong ${String(error)}`);
    }
  }

  async function pressShutter() {
    if (isRecording) return camera.current?.stopRecording();
    if (isBusy.current || !camera.current) return;
    isBusy.current = true;
    await (video ? record : takePhoto)(camera.current);
    isBusy.current = false;
  }

  return { camera, isRecording, pressShutter: () => void pressShutter() };
}
