/*
 * Plays a text with the remote voice when the app is connected and with the device's voice
 * otherwise, or when the remote one fails or is too slow. Both ways begin with `silence`, then
 * leave their own stop function in `stopVoice`, so a new voice ends the one before it.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { CONSTANT_googleTranslateTts } from '#/foundation/config/envConfig';
import { logError } from '#/foundation/logging/logError';
import { playRemoteAudio } from '#/platform/media/remoteAudio';
import { speak } from '#/platform/media/speech';
import type { PhraseLanguage } from '#/stores/records/Phrases';
import { rootStore } from '#/stores/rootStore';

/** How long the remote voice may take to load before the device's own speaks. */
const REMOTE_TIMEOUT = 5000;

type SpeechState = 'silent' | 'loading' | 'speaking';

/** Says one text at a time, with the remote voice where that can be had. Leaving the screen silences it. */
export function useSpeech() {
  const [state, setState] = useState<SpeechState>('silent');
  // A ref, since a change needs no render and `silence` can stay the same function throughout.
  const stopVoice = useRef<() => void>(undefined);

  const silence = useCallback(() => {
    stopVoice.current?.();
    stopVoice.current = undefined;
    setState('silent');
  }, []);
  // The effect does nothing on focus and returns `silence` as its cleanup. Without the stable
  // callback the cleanup would run on each render and cut the voice off.
  useFocusEffect(useCallback(() => silence, [silence]));

  function speakOnDevice(text: string, { languageCode }: PhraseLanguage) {
    silence();
    stopVoice.current = speak(text, languageCode, {
      onStart: () => setState('speaking'),
      onEnd: silence,
      onError(error) {
        logError(error);
        silence();
      },
    });
  }

  function speakRemotely(text: string, language: PhraseLanguage) {
    silence();
    // Has to follow `silence`, which sets the state to `silent`.
    setState('loading');
    // If the time runs out, `speakOnDevice` first calls `silence`, which stops the remote audio
    // through `stopVoice`, so a late start can't talk over the device.
    const timer = setTimeout(() => speakOnDevice(text, language), REMOTE_TIMEOUT);
    const stopAudio = playRemoteAudio(CONSTANT_googleTranslateTts(text, language.language), {
      onStart() {
        clearTimeout(timer);
        setState('speaking');
      },
      onEnd: silence,
      onError(error) {
        logError(error, { soundModule: 'Unable to obtain the audio from google translate' });
        speakOnDevice(text, language);
      },
    });
    stopVoice.current = () => {
      clearTimeout(timer);
      stopAudio();
    };
  }

  function toggle(text: string, language: PhraseLanguage) {
    // A press during `loading` doesn't stop but starts over with the given text.
    if (state === 'speaking') silence();
    else if (rootStore.appState.isConnected) speakRemotely(text, language);
    else speakOnDevice(text, language);
  }

  return { state, toggle };
}
