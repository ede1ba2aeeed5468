/*
 * Lets the user choose or photograph one side of a document and shows its state as empty, filled
 * or failed. The chosen files belong to the parent and are changed through its updater; the tile
 * itself keeps only whether the capture modal is open and whether a file was too large. A stored
 * file name takes precedence over chosen files and locks the box, leaving the link as the way to
 * replace it.
 */
import { useState } from 'react';

import { DocumentCaptureModal } from '#/features/shared/capture/DocumentCaptureModal';
import {
  toPendingFile,
  type PendingUploadFile,
  type UpdatePendingFiles,
} from '#/features/shared/capture/PendingUploadFile';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { PressableBox } from '#/ui/kit/PressableBox';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { Delete, DocumentFailure, DocumentSuccess, UploadDocument } from '#/ui/tokens/vectorIcons';

const FORMATS = 'Pdf, png, or jpg';

/**
 * Symbol is split off when rendering and the remaining keys are spread onto the box, so any key
 * added here must be a valid box prop.
 */
const LOOKS = {
  empty: {
    Symbol: UploadDocument,
    borderStyle: 'dashed',
    borderColor: 'neutral004',
    backgroundColor: 'surface',
  },
  filled: {
    Symbol: DocumentSuccess,
    borderStyle: 'solid',
    borderColor: 'brand',
    backgroundColor: 'brandTint',
  },
  failed: { Symbol: DocumentFailure, borderStyle: 'solid', borderColor: 'danger', backgroundColor: 'red001' },
} as const;

interface DocumentUploadTileProps {
  /** The side of the document, such as "Passport front". */
  fileText: string;
  files: readonly PendingUploadFile[];
  setUploadFile: UpdatePendingFiles;
  /** The file that the back end has for this side. With it, only the link does anything: it calls `onReUpload`. */
  fileName?: string;
  onReUpload: () => void;
  disabled: boolean;
}

/** One side of a document: asks for it, or shows the file that was chosen last. */
export function DocumentUploadTile({
  fileText,
  files,
  setUploadFile,
  fileName,
  onReUpload,
  disabled,
}: DocumentUploadTileProps) {
  const [isCapturing, setIsCapturing] = useState(false);
  const [isTooLarge, setIsTooLarge] = useState(false);
  // A stored file locks the box and the delete button but not the link, which depends on disabled
  // alone.
  const isLocked = disabled || Boolean(fileName);
  // With chosen files a.pdf and b.pdf and nothing stored, b.pdf is shown; a stored name would win
  // over both.
  const shownName = fileName || files.at(-1)?.name;
  const { look, title, hint, link } = describeTile(fileText, shownName, isTooLarge);
  const { Symbol, ...box } = look;

  // Used by the box and by the delete button: the list is emptied before capturing, so the next
  // file replaces the earlier ones. The link opens the modal without emptying it, so further files
  // are appended.
  function startOver() {
    setUploadFile(() => []);
    setIsCapturing(true);
  }

  function addPhoto(uri: string, type: string) {
    // Spaces are dropped from the side's name: "Passport front" gives image_Passportfront.jpeg.
    const photo = toPendingFile({ uri, type, name: `image_${fileText.replace(/\s/g, '')}.jpeg` });
    setUploadFile((list) => [...list, photo]);
  }

  return (
    <>
      <PressableBox
        {...box}
        role={isLocked ? 'group' : 'link'}
        aria-label={`${fileText}: ${title}`}
        flexDirection="row"
        alignItems="center"
        gap={12}
        minHeight={76}
        paddingHorizontal={16}
        borderWidth={1}
        borderRadius={12}
        onPress={isLocked ? undefined : startOver}
      >
        <Symbol />
        <Column flex={1} gap={2}>
          <Text variant="semiBold" numberOfLines={1} color="textPrimary">
            {title}
          </Text>
          <Row flexWrap="wrap" columnGap={4}>
            {hint ? (
              <Text variant="caption" color="textMuted">
                {hint}
              </Text>
            ) : null}
            {link ? (
              <Touchable disabled={disabled} onPress={fileName ? onReUpload : () => setIsCapturing(true)}>
                <Text variant="captionStrong" textDecorationLine="underline" color="primary003">
                  {link}
                </Text>
              </Touchable>
            ) : null}
          </Row>
        </Column>
        {shownName ? (
          <Touchable
            aria-label={`Delete ${fileText}`}
            opacity={isLocked ? 0.3 : 1}
            disabled={isLocked}
            onPress={startOver}
          >
            <Delete width={20} height={20} fill={theme.colors.textSecondary} />
          </Touchable>
        ) : null}
      </PressableBox>
      <DocumentCaptureModal
        visible={isCapturing}
        fileText={fileText}
        onCapture={addPhoto}
        onClose={() => setIsCapturing(false)}
        setUploadFiles={setUploadFile}
        setUploadErr={setIsTooLarge}
      />
    </>
  );
}

/**
 * The size error is checked first, so it shows even when a file name is present. The hint then
 * lists the accepted formats only if there is no file name. A filled tile has no hint, and an
 * empty one has no link because the whole box can be pressed.
 */
function describeTile(fileText: string, fileName: string | undefined, isTooLarge: boolean) {
  if (isTooLarge) {
    const hint = `File to be less than 10 MB,${fileName ? '' : ` ${FORMATS}`}`;
    return { look: LOOKS.failed, title: 'Upload failed', hint, link: 'Upload' };
  }
  if (fileName) return { look: LOOKS.filled, title: fileName, link: `Re-upload ${fileText}` };
  return { look: LOOKS.empty, title: `Upload ${fileText}`, hint: FORMATS };
}
