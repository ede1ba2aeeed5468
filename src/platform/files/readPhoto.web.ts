import { get } from 'idb-keyval';

import { folder } from './browserFolder.web';

/** The bytes of a photo of the browser's photo library, by its URI there. */
export async function readPhoto(uri: string): Promise<Uint8Array<ArrayBuffer>> {
  const stored = await get<{ file: Blob }>(uri, folder);
  if (!stored) throw new Error('The photo is no longer stored');
  return new Uint8Array(await stored.file.arrayBuffer());
}
