/** What this test file has played through `expo-audio`, the newest last. */
export const playedSounds: unknown[] = [];

export function createAudioPlayer(source: unknown) {
  return {
    volume: 1,
    play: () => void playedSounds.push(source),
    pause: () => undefined,
    seekTo: async () => undefined,
  };
}
