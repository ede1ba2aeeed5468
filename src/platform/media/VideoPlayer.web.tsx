import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

import type { VideoPlayerProps } from './VideoPlayerProps';

export function VideoPlayer({
  source,
  isPaused,
  isLooping = false,
  contentFit = 'contain',
  onLoad,
  onEnd,
  onError,
  style,
}: VideoPlayerProps) {
  const video = useRef<HTMLVideoElement>(null);

  // Set here, because a film from the cache could load before React has attached `onLoadedData`.
  useEffect(() => {
    if (video.current) video.current.src = source;
  }, [source]);

  useEffect(() => {
    const player = video.current;
    if (!player) return;
    if (isPaused) player.pause();
    else void play(player);
  }, [source, isPaused]);

  return (
    <video
      ref={video}
      playsInline
      loop={isLooping}
      onLoadedData={onLoad}
      onEnded={onEnd}
      onError={onError}
      style={{ objectFit: contentFit, ...(StyleSheet.flatten(style) as React.CSSProperties) }}
    />
  );
}

/** Before the first click a browser plays no sound. */
async function play(player: HTMLVideoElement): Promise<void> {
  try {
    await player.play();
  } catch (error) {
    if ((error as Error).name !== 'NotAllowedError') return;
    player.muted = true;
    await player.play().catch(() => undefined);
  }
}
