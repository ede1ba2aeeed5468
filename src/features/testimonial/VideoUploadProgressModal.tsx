/*
 * Covers the preview with a ring that shows how far the upload is. All of the state comes from
 * `useVideoUpload`, which sends the file and reports completion through `onUploaded`; this
 * component only draws it. A failure changes the texts and keeps the modal open until Cancel is
 * pressed, as there is no retry here.
 */
import { useIsFocused } from '@react-navigation/native';

import { UploadProgressRing } from '#/features/shared/capture/UploadProgressRing';
import { FormLink } from '#/features/shared/passengers/fields/FormLink';
import { Modal } from '#/platform/display/Modal';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_darkOverlayAlpha } from '#/ui/tokens/colors';

import type { TestimonialVideoFile } from './TestimonialVideoFile';
import { useVideoUpload } from './useVideoUpload';

interface VideoUploadProgressModalProps {
  file: TestimonialVideoFile;
  /**
   * Has to unmount the modal, because the hook's timer repeats the call on each tick while it is
   * mounted.
   */
  onUploaded: () => void;
  /**
   * Serves the link and the system's request to close alike. The parent has to unmount the modal,
   * since that is what aborts the request.
   */
  onCancel: () => void;
}

/** The upload starts when this is mounted, and is aborted when it is unmounted. */
export function VideoUploadProgressModal({ file, onUploaded, onCancel }: VideoUploadProgressModalProps) {
  const { progress, isWaiting, hasFailed } = useVideoUpload(file, onUploaded);

  // Without focus the modal is hidden but still mounted, so the upload goes on. Padding to four
  // characters keeps the text's length steady: "7%" gets two spaces and "100%" none.
  return (
    <Modal
      transparent
      visible={useIsFocused()}
      statusBarStyle="light"
      statusBarTranslucent
      navigationBarTranslucent
      animationType="slide"
      aria-label="Upload of the video"
      onRequestClose={onCancel}
    >
      <Box
        flex={1}
        alignItems="center"
        justifyContent="center"
        padding={24}
        backgroundColor={CONSTANT_darkOverlayAlpha(0.8)}
      >
        <Column
          alignItems="center"
          gap={12}
          width="100%"
          maxWidth={360}
          padding={32}
          borderRadius={12}
          backgroundColor="surface"
        >
          <UploadProgressRing
            percent={progress}
            text={`${progress}%`.padStart(4)}
            hasFailed={hasFailed}
            blinks={isWaiting ? -1 : 0}
          />
          <Text role="status" variant="heading" color={hasFailed ? 'danger' : 'textPrimary'}>
            {hasFailed ? 'Uploading failed..' : 'Uploading video'}
          </Text>
          {!hasFailed && (
            <Text textAlign="center" color="textMuted">
              This may take a while, do not leave until the upload is done. Better connection will help upload
              faster.
            </Text>
          )}
          <FormLink text="Cancel" hasChevron isUnderlined onPress={onCancel} />
        </Column>
      </Box>
    </Modal>
  );
}
