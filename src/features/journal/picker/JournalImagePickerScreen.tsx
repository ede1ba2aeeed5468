/*
 * Joins the device's photos, the selection and the story's stored images. The grid changes the
 * selection, the strip shows it and starts the cropping, and the cropper writes its result back
 * into the selection. The selected images reach the store when the header button is pressed: a
 * story is created if there is none yet, the images are queued and the text editor opens.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { HeaderButton } from '#/features/journal/HeaderButton';
import { confirmDeletion, showFailure } from '#/features/journal/journalAlerts';
import { recordJournalClick } from '#/features/journal/recordJournalClick';
import { useSubmit } from '#/foundation/api/useSubmit';
import { SCREEN_JOURNAL_TEXT_EDITOR } from '#/foundation/constants/routeNames';
import { CONSTANT_journalAlertMessages } from '#/foundation/constants/uiTexts';
import { requestStoragePermission } from '#/foundation/files/requestStoragePermission';
import { logError } from '#/foundation/logging/logError';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { removeCrops } from '#/platform/photos/cropPhoto';
import type { LibraryPhoto } from '#/platform/photos/Photo';
import { rootStore } from '#/stores/rootStore';
import { SimpleHeader } from '#/ui/common/headers/SimpleHeader';
import { useConfirmedBack } from '#/ui/navigation/useConfirmedBack';
import { Screen } from '#/ui/screen/Screen';
import { Spinner } from '#/ui/screen/Spinner';
import { CONSTANT_firstColor, CONSTANT_thirdColor } from '#/ui/tokens/colors';

import { ImagePermissionDeniedView } from './ImagePermissionDeniedView';
import { PhotoCropper } from './PhotoCropper';
import { PhotoGrid } from './PhotoGrid';
import { PreviewStrip } from './PreviewStrip';
import { usePhotoLibrary } from './usePhotoLibrary';
import { useSelection } from './useSelection';

const doNothing = () => undefined;

/** The editor goes on showing the crops of photos that are still being uploaded. */
function removeUnusedCrops() {
  // This runs as the cleanup of an effect, so a failure is logged here instead of being thrown
  // into React's unmounting.
  try {
    const { imageUploadQueue } = rootStore.journalStore;
    // These are the paths to be spared. An image without a crop adds nothing to them.
    removeCrops(imageUploadQueue.flatMap(({ image }) => (image.croppedImage ? image.croppedImage.path : [])));
  } catch (error) {
    logError(error);
  }
}

/** Chooses and frames the photos of a story, and hands them to the upload queue. */
export const JournalImagePickerScreen = observer(function JournalImagePickerScreen({
  navigation,
  route,
}: ScreenProps<'JournalImagePicker'>) {
  // An empty activeStory means that there is no story yet, which goOn relies on.
  const { activePage = '', activeStory = '' } = route.params ?? {};
  const { journalStore } = rootStore;
  const storedImages = journalStore.getImagesById({ pageId: activePage, storyId: activeStory });
  const library = usePhotoLibrary();
  const selection = useSelection(storedImages.length);
  const hasSelection = selection.images.length > 0;
  const [photoToCrop, setPhotoToCrop] = useState<LibraryPhoto>();

  // The effect returns the function without calling it, so the crops are removed when the screen
  // unmounts, not when it opens.
  useEffect(() => removeUnusedCrops, []);

  const [goOn, isCreating] = useSubmit(async () => {
    if (!navigation.isFocused()) return;
    // An existing story is used as it is. Without one, a selection creates it, while skipping
    // creates nothing and opens the editor with an empty id.
    const storyId = activeStory || (hasSelection ? await journalStore.createNewStory(activePage) : '');
    // Undefined means that the creation failed. The selection is kept, so the traveller can press
    // the button again.
    if (storyId === undefined) return showFailure('failedToCreateNewStory');
    // The creation takes time, in which another screen may have been opened. The steps below are
    // for this screen in front.
    await untilFocused(navigation);
    if (storyId) journalStore.addImagesToQueue(storyId, selection.images);
    // Keeps the new id on this screen, so that coming back and choosing more photos adds to the
    // same story instead of creating a second one.
    navigation.setParams({ activeStory: storyId });
    navigation.navigate(SCREEN_JOURNAL_TEXT_EDITOR, { activePage, activeStory: storyId });
    // Otherwise a second press after coming back would hand the same images to the queue again.
    selection.clear();
  });

  const goBack = useConfirmedBack(hasSelection, 'imagePicker', navigation);

  function crop(photo: LibraryPhoto) {
    recordJournalClick('imagePickerCrop');
    // The cropper opens from the first callback alone. The other two outcomes leave the screen as
    // it is.
    void requestStoragePermission(() => setPhotoToCrop(photo), doNothing, doNothing);
  }

  // Works on stored images only. A selected photo is taken out by pressing it in the grid.
  function deleteImage(imageId: string) {
    recordJournalClick('imagePickerDelete');
    confirmDeletion(CONSTANT_journalAlertMessages.removeImage, async () => {
      if (!(await journalStore.deleteImage(activeStory, imageId))) showFailure('failedToDeleteImage');
    });
  }

  const nextButton = (
    <HeaderButton
      text={hasSelection ? 'Next' : 'Skip'}
      color={hasSelection ? CONSTANT_firstColor : CONSTANT_thirdColor}
      isBusy={isCreating}
      onPress={() => void goOn()}
    />
  );

  // The strip is there while the library is still opening, so stored images can be seen and
  // deleted before the grid appears. A denied access replaces both.
  return (
    <Screen
      header={
        <SimpleHeader
          title="Select Media"
          navigation={navigation}
          leftAction={goBack}
          RightButton={nextButton}
        />
      }
    >
      {library.status === 'denied' ? (
        <ImagePermissionDeniedView />
      ) : (
        <PreviewStrip
          storedImages={storedImages}
          selection={selection}
          onCrop={crop}
          onDelete={deleteImage}
        />
      )}
      {library.status === 'opening' && <Spinner />}
      {library.status === 'open' && (
        <PhotoGrid
          photos={library.photos}
          selection={selection}
          onEndReached={library.loadMore}
          onImported={(photos) => {
            library.add(photos);
            // Imported photos are selected at once. Those beyond the limit stay in the grid
            // unselected.
            selection.add(photos);
          }}
        />
      )}
      {photoToCrop && (
        <PhotoCropper
          photo={photoToCrop}
          onCropped={(croppedImage) => selection.frame(photoToCrop, { croppedImage, isContain: false })}
          onClose={() => setPhotoToCrop(undefined)}
        />
      )}
    </Screen>
  );
});
