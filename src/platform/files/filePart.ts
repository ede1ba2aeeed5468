import { File } from 'expo-file-system';

import type { LocalFile } from './LocalFile';

/**
 * A file for `FormData.append`. Expo's `fetch` refuses React Native's `{ uri, type, name }`, and takes anything that
 * has `bytes()` in place of a blob. It holds the whole body in memory, so this is not for videos.
 */
export async function filePart({ uri, name, type }: LocalFile): Promise<Blob> {
  return { name, type, bytes: () => new File(uri).bytes() } as unknown as Blob;
}
