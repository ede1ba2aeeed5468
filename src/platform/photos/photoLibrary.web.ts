// A page can't see the device's photos. Its library is what the user has chosen so far, kept in IndexedDB, so that
// an upload can go on after a reload.
import { getDocumentAsync } from 'expo-document-picker';
import { getMany, keys, set } from 'idb-keyval';

import { createUuid } from '#/platform/device/createUuid';
import { folder } from '#/platform/files/browserFolder.web';

import type { LibraryPhoto, PhotoPage } from './Photo';

interface StoredPhoto extends LibraryPhoto {
  file: Blob;
}

const SCHEME = 'photo:';

const displayUris = new Map<string, string>();

export async function askForPhotoAccess(): Promise<boolean> {
  return true;
}

export async function listPhotos(first: number, after = ''): Promise<PhotoPage> {
  const names = await keys<string>(folder);
  const uris = names.filter((name) => name.startsWith(SCHEME) && (!after || name < after)).reverse();
  const stored = await getMany<StoredPhoto>(uris.slice(0, first), folder);
  return {
    photos: stored.flatMap((photo) => (photo ? toLibraryPhoto(photo) : [])),
    nextCursor: uris.length > first ? uris[first - 1] : undefined,
  };
}

export const displayUriOf = (uri: string): string => displayUris.get(uri) ?? '';

export const importPhotos: (() => Promise<LibraryPhoto[]>) | undefined = async () => {
  const { assets } = await getDocumentAsync({ type: 'image/*', multiple: true, base64: false });
  const files = (assets ?? []).flatMap(({ file }) => file ?? []);
  const photos: LibraryPhoto[] = [];
  // One at a time: a decoded photo takes dozens of megabytes.
  for (const file of files) {
    const bitmap = await createImageBitmap(file).catch(() => undefined);
    if (!bitmap) continue;
    const { width, height } = bitmap;
    bitmap.close();
    // Keys are listed in order, which makes the time in front the order of the library.
    const photo = { uri: `${SCHEME}${Date.now()}-${createUuid()}`, folder: '', width, height, file };
    await set(photo.uri, photo, folder);
    photos.push(toLibraryPhoto(photo));
  }
  return photos;
};

function toLibraryPhoto({ file, ...photo }: StoredPhoto): LibraryPhoto {
  if (!displayUris.has(photo.uri)) displayUris.set(photo.uri, URL.createObjectURL(file));
  return photo;
}
