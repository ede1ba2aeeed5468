import * as Speech from 'expo-speech';

import type { PlaybackEvents } from './PlaybackEvents';

/** Says a text with the device's voice for a locale such as "fr-FR". Returns what stops it. */
export function speak(text: string, locale: string, events: PlaybackEvents): () => void {
  let isStopped = false;
  const finish = () => {
    if (!isStopped) events.onEnd();
  };

  Speech.speak(text, {
    // Android takes the whole of "fr-FR" for the name of a language, and falls back to the phone's own.
    language: locale.split(/[-_]/)[0] || undefined,
    // A text that waits for the engine to start up is still spoken after a stop.
    onStart: () => (isStopped ? void Speech.stop() : events.onStart()),
    onDone: finish,
    onStopped: finish,
    onError: (error) => {
      if (!isStopped) events.onError(error);
    },
  });

  return () => {
    isStopped = true;
    void Speech.stop();
  };
}
