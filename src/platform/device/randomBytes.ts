/*
 * Passes on random bytes from expo-crypto, from which createUuid builds its ids.
 */
import { getRandomBytes } from 'expo-crypto';

export function randomBytes(count: number): Uint8Array {
  return getRandomBytes(count);
}
