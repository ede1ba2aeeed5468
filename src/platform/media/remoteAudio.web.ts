/*
 * Plays a URL with an audio element whose listeners all hang on one abort signal.
 */
import type { PlaybackEvents } from './PlaybackEvents';

export function playRemoteAudio(url: string, { onStart, onEnd, onError }: PlaybackEvents): () => void {
  const listening = new AbortController();
  const { signal } = listening;
  const audio = new Audio(url);
  audio.addEventListener('playing', onStart, { signal, once: true });
  audio.addEventListener('ended', onEnd, { signal });
  audio.addEventListener('error', () => onError(new Error(audio.error?.message)), { signal });
  audio.play().catch((error: unknown) => {
    // A failed load also rejects `play`, but then `audio.error` is set and the listener above
    // reports it.
    if (!signal.aborted && !audio.error) onError(error);
  });

  return () => {
    // Comes first, so that emptying the element reports nothing.
    listening.abort();
    audio.removeAttribute('src');
    audio.load();
  };
}
