/*
 * Fetches pictures ahead of use, and empties the memory and disk caches together.
 */
import { Image } from 'expo-image';

export async function loadPictures(addresses: string[]): Promise<void> {
  await Image.prefetch(addresses);
}

export async function forgetPictures(): Promise<void> {
  await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
}
