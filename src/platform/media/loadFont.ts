/*
 * Makes a bundled font file usable under the given family name.
 */
import { loadAsync } from 'expo-font';

export function loadFont(family: string, file: number): Promise<void> {
  return loadAsync(family, file);
}
