/*
 * Shows a video through expo-video and keeps its playback in step with the props. One effect
 * starts or pauses it, another passes on an error status, and the first rendered frame calls
 * `onLoad`.
 */
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useEffectEvent } from 'react';

import type { VideoPlayerProps } from './VideoPlayerProps';

/** Plays a film once, seen as a whole and without controls. */
export function VideoPlayer({ source, isPaused, onLoad, onError, style }: VideoPlayerProps) {
  const player = useVideoPlayer(source);

  useEffect(() => {
    if (isPaused) player.pause();
    else player.play();
  }, [player, isPaused]);

  // Calls the latest `onError` without being a dependency, so a new callback on a render doesn't
  // renew the subscription below.
  const fail = useEffectEvent(onError);
  useEffect(() => {
    const subscription = player.addListener('statusChange', ({ status }) => status === 'error' && fail());
    return () => subscription.remove();
  }, [player]);

  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit="contain"
      onFirstFrameRender={onLoad}
      style={style}
    />
  );
}
