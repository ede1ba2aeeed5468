import { createAudioPlayer } from 'expo-audio';

import type { PlaybackEvents } from './PlaybackEvents';

/**
 * Plays a URL as soon as it has loaded. Returns what stops it and frees the player: call that once, also
 * after the end.
 */
export function playRemoteAudio(url: string, { onStart, onEnd, onError }: PlaybackEvents): () => void {
  const player = createAudioPlayer(url);
  let hasStarted = false;

  const subscription = player.addListener('playbackStatusUpdate', ({ error, didJustFinish, isLoaded }) => {
    if (error) onError(new Error(error));
    else if (didJustFinish) onEnd();
    else if (isLoaded && !hasStarted) {
      hasStarted = true;
      player.play();
      onStart();
    }
  });

  return () => {
    subscription.remove();
    player.pause();
    player.remove();
    player.release();
  };
}
