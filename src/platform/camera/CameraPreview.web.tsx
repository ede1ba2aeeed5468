import { useEffect, useImperativeHandle, useRef } from 'react';

import { createUuid } from '#/platform/device/createUuid';
import { useEffectEvent } from '#/platform/react/useEffectEvent';

import type { CameraPreviewProps } from './CameraPreviewProps';

const BACK_CAMERA = { facingMode: 'environment', width: { ideal: 1920 }, height: { ideal: 1080 } };

export function CameraPreview({ ref, video, isPaused, onReady, onError }: CameraPreviewProps) {
  const element = useRef<HTMLVideoElement>(null);
  const recorder = useRef<MediaRecorder>(undefined);

  useImperativeHandle(ref, () => ({
    takePhoto: async () => uriOf(await currentFrame(element.current!)),
    async record(maxSeconds) {
      recorder.current = new MediaRecorder(element.current?.srcObject as MediaStream);
      return uriOf(await record(recorder.current, maxSeconds));
    },
    stopRecording: () => recorder.current?.stop(),
  }));

  const fail = useEffectEvent(onError);
  useEffect(() => {
    let isMounted = true;
    const opening = navigator.mediaDevices.getUserMedia({ video: BACK_CAMERA, audio: video });
    opening.then(
      (stream) => {
        if (isMounted && element.current) element.current.srcObject = stream;
      },
      () => isMounted && fail(),
    );
    return () => {
      isMounted = false;
      // A recording ends with its tracks.
      opening.then((stream) => stream.getTracks().forEach((track) => track.stop())).catch(() => undefined);
    };
  }, [video]);

  useEffect(() => {
    if (!isPaused) return;
    const preview = element.current;
    preview?.pause();
    return () => void preview?.play().catch(() => undefined);
  }, [isPaused]);

  return (
    <video
      ref={element}
      autoPlay
      muted
      playsInline
      onLoadedData={onReady}
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' }}
    />
  );
}

function currentFrame(preview: HTMLVideoElement): Promise<Blob> {
  const canvas = new OffscreenCanvas(preview.videoWidth, preview.videoHeight);
  canvas.getContext('2d')?.drawImage(preview, 0, 0);
  return canvas.convertToBlob({ type: 'image/jpeg', quality: 0.92 });
}

function record(recorder: MediaRecorder, maxSeconds: number): Promise<Blob> {
  recorder.start();
  const limit = setTimeout(() => recorder.stop(), maxSeconds * 1000);
  return new Promise<Blob>((resolve, reject) => {
    recorder.ondataavailable = ({ data }) => resolve(data);
    recorder.onerror = ({ error }) => reject(error);
  }).finally(() => clearTimeout(limit));
}

/** The browser ignores the fragment, which makes the URI end in a file name as it does on a phone. */
function uriOf(file: Blob): string {
  const extension = file.type === 'image/jpeg' ? 'jpg' : file.type.includes('mp4') ? 'mp4' : 'webm';
  return `${URL.createObjectURL(file)}#/${createUuid()}.${extension}`;
}
