/*
 * Shows a stored file, which opens on a tap and can be deleted after a confirmation. The row keeps
 * no copy of the list: onDelete does the request, reports a failure and refreshes the list, and
 * the row only shows that this is going on.
 */
import type { UserAsset } from '#/features/documents/requests';
import { formatUploadDay } from '#/features/shared/capture/PendingUploadFile';
import { splitFileName } from '#/features/shared/capture/splitFileName';
import { useSubmit } from '#/foundation/api/useSubmit';
import { openLink } from '#/foundation/links/openLink';
import { showAlert } from '#/foundation/utils/showAlert';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { Delete } from '#/ui/tokens/vectorIcons';

import { FileBadge, FileProgress, FileRow } from './FileRow';

export function SavedFileRow({ item, onDelete }: { item: UserAsset; onDelete: () => Promise<void> }) {
  // The key is a path, of which only the file's name is shown, split between text and badge.
  const { stem, extension } = splitFileName(item.fileKey);
  // The parent's promise also covers the reload after the request, so the bar stays until the list
  // is fresh.
  const [remove, isDeleting] = useSubmit(onDelete);

  // Cancel has no handler, so nothing is sent unless OK is pressed.
  const confirmDeletion = () =>
    showAlert('Delete', 'Are you sure?', [{ text: 'Cancel' }, { text: 'OK', onPress: () => void remove() }]);

  return (
    <FileRow>
      <Touchable
        flex={1}
        flexDirection="row"
        alignItems="center"
        gap={12}
        onPress={() => openLink({ link: item.fileUrl })}
      >
        <FileBadge type={extension} />
        <Column flex={1} gap={2}>
          <Text variant="body" numberOfLines={1} color="textPrimary">
            {stem}
          </Text>
          {isDeleting ? (
            <FileProgress aria-label="Deleting" />
          ) : (
            <Text variant="caption" color="textMuted">
              {`Added on ${formatUploadDay(item.uploadedAt)}`}
            </Text>
          )}
        </Column>
      </Touchable>
      <Touchable aria-label={`Delete ${stem}`} padding={6} disabled={isDeleting} onPress={confirmDeletion}>
        <Delete width={20} height={20} fill={theme.colors.textMuted} />
      </Touchable>
    </FileRow>
  );
}
