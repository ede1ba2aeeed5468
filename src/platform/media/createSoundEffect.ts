import { createAudioPlayer, type AudioPlayer } from 'expo-audio';

export interface SoundEffect {
  /** Call it ahead of `play`, so that the first sound isn't late. */
  load(): void;
  /** From its start, also when it is still playing. */
  play(): void;
}

/** A short sound shipped with the app. It is loaded once and kept; one that can't be played stays silent. */
export function createSoundEffect(asset: number, volume = 1): SoundEffect {
  let player: AudioPlayer | undefined;

  async function load() {
    player ??= createAudioPlayer(asset);
    player.volume = volume;
    return player;
  }

  async function play() {
    const sound = await load();
    await sound.seekTo(0);
    sound.play();
  }

  return {
    load: () => void load().catch(() => undefined),
    play: () => void play().catch(() => undefined),
  };
}
