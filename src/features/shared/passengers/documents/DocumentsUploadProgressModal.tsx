import { useIsFocused } from '@react-navigation/native';

import { DEFAULT_LOADING_NUMBER } from '#/features/shared/capture/DEFAULT_LOADING_NUMBER';
import { UploadProgressRing } from '#/features/shared/capture/UploadProgressRing';
import { FormLink } from '#/features/shared/passengers/fields/FormLink';
import type { UploadProgress } from '#/features/shared/passengers/useSavePassengers';
import { ModalDialog } from '#/ui/primitives/ModalDialog';
import { Text } from '#/ui/primitives/Text';

interface DocumentsUploadProgressModalProps extends UploadProgress {
  /** Only a failed upload can be dismissed. */
  onDismiss: () => void;
}

/** Blocks the screen that it is on, but not what has been opened above that. */
export function DocumentsUploadProgressModal({
  percentage,
  hasFailed,
  onDismiss,
}: DocumentsUploadProgressModalProps) {
  const isInFront = useIsFocused();
  const isWaiting = percentage === DEFAULT_LOADING_NUMBER && !hasFailed;
  return (
    <ModalDialog
      visible={isInFront}
      aria-label="Upload of the documents"
      alignItems="center"
      gap={12}
      padding={32}
      onClose={() => hasFailed && onDismiss()}
    >
      <UploadProgressRing
        percent={percentage}
        text={`${percentage}%`}
        hasFailed={hasFailed}
        blinks={isWaiting ? 1 : 0}
      />
      <Text role="status" variant="heading" color={hasFailed ? 'danger' : 'textPrimary'}>
        {hasFailed ? 'Uploading failed..' : 'Uploading documents'}
      </Text>
      {hasFailed ? (
        <FormLink text="Cancel" hasChevron isUnderlined onPress={onDismiss} />
      ) : (
        <Text textAlign="center" color="textMuted">
          Please wait for documents upload to continue
        </Text>
      )}
    </ModalDialog>
  );
}
