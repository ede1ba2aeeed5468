import { saveToLibraryAsync } from 'expo-media-library/legacy';

import { askForStoragePermission } from '#/platform/files/storagePermission';

/** Leaves a copy of a photo or video in the phone's gallery, if the user allows it. */
export async function saveToGallery(uri: string): Promise<void> {
  if (await askForStoragePermission()) await saveToLibraryAsync(uri);
}
