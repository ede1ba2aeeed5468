import type { AudioStatus } from 'expo-audio';

/** What this test file has played through `expo-audio`, the newest last. */
export const playedSounds: unknown[] = [];

type Listener = (status: Partial<AudioStatus>) => void;

/** The players that the app listens to. A test calls `report` to let one load, fail or end. */
export const watchedPlayers = new Set<{ source: unknown; report: Listener }>();

export function createAudioPlayer(source: unknown) {
  return {
    volume: 1,
    play: () => void playedSounds.push(source),
    pause: () => undefined,
    seekTo: async () => undefined,
    remove: () => undefined,
    release: () => undefined,
    addListener(_event: string, report: Listener) {
      const player = { source, report };
      watchedPlayers.add(player);
      return { remove: () => watchedPlayers.delete(player) };
    },
  };
}
