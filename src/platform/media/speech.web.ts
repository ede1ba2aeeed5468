/*
 * Speaks a text with the browser's voices and passes on its events until the returned function is
 * called.
 */
import type { PlaybackEvents } from './PlaybackEvents';

export function speak(text: string, locale: string, { onStart, onEnd, onError }: PlaybackEvents): () => void {
  if (!('speechSynthesis' in window)) {
    onError(new Error('The browser has no voices'));
    return () => undefined;
  }

  const listening = new AbortController();
  const utterance = new SpeechSynthesisUtterance(text);
  utterance.lang = locale;
  utterance.addEventListener('start', onStart, { signal: listening.signal });
  utterance.addEventListener('end', onEnd, { signal: listening.signal });
  utterance.addEventListener('error', ({ error }) => onError(new Error(error)), { signal: listening.signal });
  speechSynthesis.speak(utterance);

  return () => {
    // Cancelling can raise an error event, so the listeners go first. `cancel` also empties the
    // page's whole queue, other utterances included.
    listening.abort();
    speechSynthesis.cancel();
  };
}
