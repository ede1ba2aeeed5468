/*
 * Plays a film through a player that the hook creates and frees. Effects pass `isPaused` on to it
 * and listen for errors and the end.
 */
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';

import { useEffectEvent } from '#/platform/react/useEffectEvent';

import type { VideoPlayerProps } from './VideoPlayerProps';

/** Plays a film without controls. */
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
  const player = useVideoPlayer(source, (created) => {
    created.loop = isLooping;
  });

  useEffect(() => {
    if (isPaused) player.pause();
    else player.play();
  }, [player, isPaused]);

  // Not among the dependencies below, so a new `onError` doesn't renew the listener.
  const fail = useEffectEvent(onError);
  useEffect(() => {
    const subscription = player.addListener('statusChange', ({ status }) => status === 'error' && fail());
    return () => subscription.remove();
  }, [player]);

  const end = useEffectEvent(() => {
    if (!onEnd || isLooping) return;
    player.pause();
    // `seekBy` is relative: at 12.5 seconds it moves by -12.5, back to 0. This comes before
    // `onEnd`, so the film is already rewound if the caller plays it again.
    player.seekBy(-player.currentTime);
    onEnd();
  });
  useEffect(() => {
    const subscription = player.addListener('playToEnd', () => end());
    return () => subscription.remove();
  }, [player]);

  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit={contentFit}
      onFirstFrameRender={onLoad}
      style={style}
    />
  );
}
