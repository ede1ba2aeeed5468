import { useRef, useState } from 'react';

import { useDelayedEffect } from '#/features/journal/useDelayedEffect';
import { CONSTANT_permissionsInfoText } from '#/foundation/constants/uiTexts';
import { logError } from '#/foundation/logging/logError';
import { OpenAppSettings } from '#/foundation/utils/OpenAppSettings';
import { showAlert } from '#/foundation/utils/showAlert';
import type { LibraryPhoto } from '#/platform/photos/Photo';
import { askForPhotoAccess, listPhotos } from '#/platform/photos/photoLibrary';

const PAGE_SIZE = 100;

/** Asks for the device's photos and lists them page by page. */
export function usePhotoLibrary() {
  const [photos, setPhotos] = useState<readonly LibraryPhoto[]>([]);
  const [status, setStatus] = useState<'opening' | 'open' | 'denied'>('opening');
  /** Empty while a page is being loaded, and after the last. */
  const nextCursor = useRef<string>(undefined);

  async function loadPage(after?: string) {
    nextCursor.current = undefined;
    try {
      const page = await listPhotos(PAGE_SIZE, after);
      nextCursor.current = page.nextCursor;
      setPhotos((loaded) => withoutRepeats([...loaded, ...page.photos]));
      setStatus('open');
    } catch (error) {
      logError(error);
      setStatus('denied');
    }
  }

  useDelayedEffect(600, async () => {
    if (await askForPhotoAccess().catch(logError)) return loadPage();
    setStatus('denied');
    showAlert('Unable to access device files', CONSTANT_permissionsInfoText.readFile, [
      { text: 'Open Settings', style: 'cancel', onPress: () => OpenAppSettings.open() },
      { text: 'Cancel' },
    ]);
  });

  return {
    photos,
    status,
    loadMore() {
      if (nextCursor.current) void loadPage(nextCursor.current);
    },
    add: (imported: readonly LibraryPhoto[]) =>
      setPhotos((loaded) => withoutRepeats([...imported, ...loaded])),
  };
}

/** A photo taken between two requests pushes the last photo of one page into the next page. */
const withoutRepeats = (photos: LibraryPhoto[]) => [
  ...new Map(photos.map((photo) => [photo.uri, photo])).values(),
];
