/*
 * Fills the place of an empty file list with a picture and, under it, a progress bar or a short
 * text.
 */
import { Picture } from '#/platform/media/Picture';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_NoFilesUploads } from '#/ui/tokens/images';

import { FileProgress } from './FileRow';

export function NoFiles({ isLoading }: { isLoading: boolean }) {
  // While loading, the text is held back, as it isn't known yet whether there are files.
  return (
    <Column flexGrow={1} alignItems="center" justifyContent="center" gap={16}>
      <Picture source={CONSTANT_NoFilesUploads} accessibilityLabel="" style={{ width: 200, height: 150 }} />
      {isLoading ? (
        <FileProgress aria-label="Loading" width={200} marginVertical={8} />
      ) : (
        <Text variant="body" textAlign="center" color="textSecondary">
          You haven’t uploaded any files till now
        </Text>
      )}
    </Column>
  );
}
