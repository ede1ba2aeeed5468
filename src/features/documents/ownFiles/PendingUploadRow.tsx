/*
 * Lets the user name a chosen file and then send it or drop it. The typed name lives in this row,
 * and the parent sees it only when the upload starts. While that runs, a progress bar replaces the
 * input and the upload button.
 */
import { useState } from 'react';

import type { PendingUploadFile } from '#/features/shared/capture/PendingUploadFile';
import { splitFileName } from '#/features/shared/capture/splitFileName';
import { useSubmit } from '#/foundation/api/useSubmit';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { TextInput } from '#/ui/primitives/TextInput';
import { theme } from '#/ui/tokens/colors';
import { Checkmark, Close } from '#/ui/tokens/vectorIcons';

import { FileBadge, FileProgress, FileRow } from './FileRow';
import { nameOwnFile } from './nameOwnFile';

interface PendingUploadRowProps {
  item: PendingUploadFile;
  /** Receives the file under the name that the user has given it. */
  onUpload: (file: PendingUploadFile) => Promise<void>;
  /**
   * Also offered during an upload. useOwnFiles then forgets the file, and once the request ends it
   * deletes the copy that arrived.
   */
  onCancel: () => void;
}

export function PendingUploadRow({ item, onUpload, onCancel }: PendingUploadRowProps) {
  // Only the stem can be edited; nameOwnFile puts the extension back, so "scan.pdf" typed over as
  // "trip" is sent as "trip.pdf".
  const [typedName, setTypedName] = useState(splitFileName(item.name).stem);
  const [upload, isUploading] = useSubmit(() => onUpload({ ...item, name: nameOwnFile(item, typedName) }));
  const spokenName = typedName || 'the file';

  return (
    <FileRow>
      <FileBadge type={shortTypeOf(item)} />
      {isUploading ? (
        <Column flex={1}>
          <Text variant="body" numberOfLines={1} color="textPrimary">
            {typedName}
          </Text>
          <FileProgress aria-label="Uploading" />
        </Column>
      ) : (
        <>
          <TextInput
            placeholder="Enter file name"
            value={typedName}
            onChangeText={setTypedName}
            flex={1}
            height={40}
            paddingHorizontal={10}
            borderWidth={1}
            borderColor="outline"
            borderRadius={6}
            fontSize={15}
          />
          <Touchable aria-label={`Upload ${spokenName}`} padding={8} onPress={() => void upload()}>
            <Checkmark fill={theme.colors.brand} />
          </Touchable>
        </>
      )}
      <Touchable aria-label={`Remove ${spokenName}`} padding={8} onPress={onCancel}>
        <Close width={14} height={14} fill={theme.colors.danger} />
      </Touchable>
    </FileRow>
  );
}

/** The MIME subtype. That of a Word document is too long for the badge, so the file's extension stands in. */
function shortTypeOf({ type, name }: PendingUploadFile) {
  // Without a slash lastIndexOf gives -1, so the slice starts at 0 and keeps the whole type.
  const subtype = type.slice(type.lastIndexOf('/') + 1);
  // "image/jpeg" gives "jpeg", which fits in four characters. "application/msword" gives "msword",
  // which doesn't, so "letter.doc" shows its extension.
  return /^\w{1,4}$/.test(subtype) ? subtype : splitFileName(name).extension || subtype;
}
