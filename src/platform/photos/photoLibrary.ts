import { getAssetsAsync, requestPermissionsAsync } from 'expo-media-library/legacy';

import type { LibraryPhoto, PhotoPage } from './Photo';

/** Asks for storage up to Android 12 and for images from 13 on. Access to some photos only counts as granted. */
export async function askForPhotoAccess(): Promise<boolean> {
  const { granted } = await requestPermissionsAsync(false, ['photo']);
  return granted;
}

/** A page of the photos on the phone, the newest first. */
export async function listPhotos(first: number, after?: string): Promise<PhotoPage> {
  const { assets, endCursor, hasNextPage } = await getAssetsAsync({
    first,
    after,
    mediaType: 'photo',
    sortBy: 'modificationTime',
  });
  const photos = assets.map(({ id, uri, width, height }) => ({
    // The library's own URI is a path that isn't escaped, and breaks on a "#" or "%" in a name.
    uri: `content://media/external/images/media/${id}`,
    folder: uri.split('/').at(-2) ?? '',
    width,
    height,
  }));
  return { photos, nextCursor: hasNextPage ? endCursor : undefined };
}

export const displayUriOf = (uri: string): string => uri;

/** Only where the library starts empty: lets the user choose files for it, and resolves to them. */
export const importPhotos: (() => Promise<LibraryPhoto[]>) | undefined = undefined;
