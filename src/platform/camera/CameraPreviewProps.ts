import type { Ref } from 'react';

/** The URIs of photos and videos end in the file's extension. */
export interface CameraHandle {
  /** Resolves to the URI of a JPEG. */
  takePhoto(): Promise<string>;
  /** Resolves to the video's URI once it has been stopped, has reached its length, or the preview has unmounted. */
  record(maxSeconds: number): Promise<string>;
  stopRecording(): void;
}

export interface CameraPreviewProps {
  ref: Ref<CameraHandle>;
  /** For videos with sound instead of photos. */
  video: boolean;
  isPaused: boolean;
  onReady: () => void;
  /** There is no camera, or another app holds it. */
  onError: () => void;
}
