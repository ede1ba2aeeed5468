// Stands in for `expo-camera` and for the gallery. A photo's content is "photo 1", "photo 2" and so on.
import { Component } from 'react';

import { storedFiles } from './fileSystem';

/**
 * Builds new objects on each call, so a reset never hands back a gallery that was already filled.
 */
const asNew = () => ({
  isCameraAllowed: true,
  isMicrophoneAllowed: true,
  /** The size of the photos to come, in bytes. */
  photoSize: undefined as number | undefined,
  captures: 0,
  gallery: [] as string[],
  /** Only there while a video is being recorded. */
  recording: undefined as { end(): void; fail(error: Error): void } | undefined,
});

/**
 * The reset overwrites the fields of the same object, so whoever has imported it sees the new
 * values.
 */
export const deviceCamera = { ...asNew(), reset: (): void => void Object.assign(deviceCamera, asNew()) };

export const Camera = {
  requestCameraPermissionsAsync: async () => ({ granted: deviceCamera.isCameraAllowed }),
  requestMicrophonePermissionsAsync: async () => ({ granted: deviceCamera.isMicrophoneAllowed }),
};

export const saveToGallery = async (uri: string) => void deviceCamera.gallery.push(uri);

/**
 * Photos and videos share one count: a photo and then a video become photo1.jpg and video2.mp4. A
 * given size yields that many zero bytes in place of the text.
 */
function capture(kind: 'photo' | 'video', size?: number) {
  const number = ++deviceCamera.captures;
  const uri = `file:///cache/Camera/${kind}${number}.${kind === 'photo' ? 'jpg' : 'mp4'}`;
  storedFiles.set(uri, size ? new Uint8Array(size) : new TextEncoder().encode(`${kind} ${number}`));
  return { uri };
}

export class CameraView extends Component<{ onCameraReady?: () => void }> {
  override componentDidMount() {
    this.props.onCameraReady?.();
  }

  /**
   * Leaving the screen ends a running recording, so its promise still resolves with a video.
   */
  override componentWillUnmount() {
    this.stopRecording();
  }

  takePictureAsync = async () => capture('photo', deviceCamera.photoSize);
  pausePreview = async () => undefined;
  resumePreview = async () => undefined;

  /**
   * Stays pending until stopRecording or a test calls end or fail. Either way the recording is
   * cleared afterwards.
   */
  recordAsync = () =>
    new Promise((resolve, fail) => {
      deviceCamera.recording = { end: () => resolve(capture('video')), fail };
    }).finally(() => {
      deviceCamera.recording = undefined;
    });

  stopRecording = () => deviceCamera.recording?.end();

  override render() {
    return null;
  }
}
