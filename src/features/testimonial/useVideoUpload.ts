import { useEffect, useState } from 'react';

import { DEFAULT_LOADING_NUMBER } from '#/features/shared/capture/DEFAULT_LOADING_NUMBER';
import { useLoad } from '#/foundation/api/useLoad';
import { fileSize } from '#/platform/files/fileSize';
import { useEffectEvent } from '#/platform/react/useEffectEvent';
import { rootStore } from '#/stores/rootStore';

import { uploadTestimonialVideo } from './requests';
import type { TestimonialVideoFile } from './TestimonialVideoFile';

const MEGABYTE = 1024 * 1024;
const FINISHING_TICK = 500;

/** The milliseconds that each percent of the progress takes: 30 a megabyte, and no more than 3 seconds. */
const tickFor = (bytes: number) => Math.min(30 * Math.round(bytes / MEGABYTE), 3000);

/**
 * Uploads the video for as long as its component is mounted. The progress isn't measured: it climbs by the size of
 * the file, waits for the server, and then runs to the end.
 */
export function useVideoUpload(file: TestimonialVideoFile, onUploaded: () => void) {
  const [progress, setProgress] = useState(0);
  const { data: size } = useLoad(async () => file.size ?? fileSize(file.uri).catch(() => 0), [file.uri]);
  const { isLoading, hasFailed } = useLoad(
    (abortHandle) => uploadTestimonialVideo(rootStore.itineraries.selectedItineraryId, file, abortHandle),
    [file.uri],
  );
  const isAccepted = !isLoading && !hasFailed;
  const isWaiting = isLoading && progress === DEFAULT_LOADING_NUMBER;

  useEffect(() => {
    if (!isLoading || isWaiting || size === undefined) return;
    const timer = setInterval(
      () => setProgress((before) => Math.min(before + 1, DEFAULT_LOADING_NUMBER)),
      tickFor(size),
    );
    return () => clearInterval(timer);
  }, [isLoading, isWaiting, size]);

  const finishStep = useEffectEvent(() => {
    if (progress === 100) onUploaded();
    else setProgress(Math.min(progress + 1 + Math.floor(Math.random() * 5), 100));
  });
  useEffect(() => {
    if (!isAccepted) return;
    const timer = setInterval(() => finishStep(), FINISHING_TICK);
    return () => clearInterval(timer);
  }, [isAccepted]);

  return { progress, isWaiting, hasFailed };
}
