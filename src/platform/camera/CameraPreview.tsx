import { CameraView } from 'expo-camera';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';

import type { CameraPreviewProps } from './CameraPreviewProps';

/** At full quality a photo of a passport can exceed the 10 MB that an upload may have. */
const PHOTO_QUALITY = 0.7;

/** Fills its parent with what the back camera sees. Mount it once `askForCameraAccess` has allowed it. */
export function CameraPreview({ ref, video, isPaused, onReady, onError }: CameraPreviewProps) {
  const view = useRef<CameraView>(null);

  useImperativeHandle(ref, () => ({
    takePhoto: async () => uriOf(await view.current?.takePictureAsync({ quality: PHOTO_QUALITY })),
    record: async (maxSeconds) => uriOf(await view.current?.recordAsync({ maxDuration: maxSeconds })),
    stopRecording: () => view.current?.stopRecording(),
  }));

  useEffect(() => {
    if (!isPaused) return;
    const camera = view.current;
    camera?.pausePreview().catch(() => undefined);
    return () => void camera?.resumePreview().catch(() => undefined);
  }, [isPaused]);

  return (
    <CameraView
      ref={view}
      facing="back"
      flash="auto"
      mode={video ? 'video' : 'picture'}
      mute={!video}
      onCameraReady={onReady}
      onMountError={onError}
      style={StyleSheet.absoluteFill}
    />
  );
}

function uriOf(file?: { uri: string }): string {
  if (!file) throw new Error('The camera is not running');
  return file.uri;
}
