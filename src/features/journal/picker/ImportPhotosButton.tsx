/*
 * Renders a button that runs the platform's import and hands the photos to the parent, or nothing
 * where the platform has no such function.
 */
import { IconDisc } from '#/features/journal/IconDisc';
import { logError } from '#/foundation/logging/logError';
import { toastBottom } from '#/foundation/utils/toasts';
import type { LibraryPhoto } from '#/platform/photos/Photo';
import { importPhotos } from '#/platform/photos/photoLibrary';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_addIcon } from '#/ui/tokens/glyphNames';

/** Shown only where the app can't see the device's photos by itself. */
export function ImportPhotosButton({ onImported }: { onImported: (photos: LibraryPhoto[]) => void }) {
  if (!importPhotos) return null;

  // Given to then as its second argument, it handles a failed import, but not an error thrown by
  // onImported.
  function showFailure(error: unknown) {
    logError(error);
    toastBottom('Unable to add these photos');
  }

  return (
    <Touchable
      flexDirection="row"
      alignItems="center"
      gap={8}
      onPress={() => void importPhotos?.().then(onImported, showFailure)}
    >
      <IconDisc icon={CONSTANT_addIcon} size={24} />
      <Text variant="subheading" color="brand">
        Add photos
      </Text>
    </Touchable>
  );
}
