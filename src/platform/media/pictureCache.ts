import { Image } from 'expo-image';

export const loadPictures = async (addresses: string[]) => void (await Image.prefetch(addresses));

export async function forgetPictures(): Promise<void> {
  await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
}
