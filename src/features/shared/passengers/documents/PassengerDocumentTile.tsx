import { useState } from 'react';

import { DocumentCaptureModal } from '#/features/shared/capture/DocumentCaptureModal';
import { toPendingFile, type PendingUploadFile } from '#/features/shared/capture/PendingUploadFile';
import { FormLink } from '#/features/shared/passengers/fields/FormLink';
import type { PassengerPlace } from '#/features/shared/passengers/PassengerFormProps';
import { Box } from '#/ui/primitives/Box';
import { Pressable } from '#/ui/primitives/Pressable';
import { Text } from '#/ui/primitives/Text';
import { Delete, DocumentFailure, DocumentSuccess, UploadDocument } from '#/ui/tokens/vectorIcons';

import { nameDocument, TOO_LARGE_TEXT } from './documents';

interface PassengerDocumentTileProps {
  fileText: string;
  place: PassengerPlace;
  files: PendingUploadFile[];
  onChange: (files: PendingUploadFile[]) => void;
}

const FORMATS = 'Pdf, png, or jpg';

/** Collects the files of one document. The last one is uploaded once the passengers are saved. */
export function PassengerDocumentTile({ fileText, place, files, onChange }: PassengerDocumentTileProps) {
  const [isCapturing, setIsCapturing] = useState(false);
  const [isTooLarge, setIsTooLarge] = useState(false);
  const { Picture, title, hint, link, ...border } = lookOf(fileText, files.at(-1), isTooLarge);

  function replace() {
    onChange([]);
    setIsCapturing(true);
  }

  return (
    <Box
      width={148}
      minHeight={124}
      alignItems="center"
      paddingBottom={10}
      borderWidth={1}
      borderRadius={8}
      {...border}
    >
      <Pressable
        alignSelf="stretch"
        alignItems="center"
        gap={4}
        paddingTop={20}
        paddingBottom={6}
        paddingHorizontal={6}
        onPress={replace}
      >
        <Picture height={28} />
        <Text variant="smallStrong" numberOfLines={1} maxWidth="100%" color="textPrimary">
          {title}
        </Text>
        <Text variant="caption" textAlign="center" color="textMuted">
          {hint}
        </Text>
      </Pressable>
      {link ? <FormLink text={link} onPress={() => setIsCapturing(true)} /> : null}
      {files.length > 0 && (
        <Pressable
          aria-label={`Delete ${fileText}`}
          position="absolute"
          top={10}
          right={10}
          onPress={replace}
        >
          <Delete />
        </Pressable>
      )}
      <DocumentCaptureModal
        visible={isCapturing}
        fileText={fileText}
        {...place}
        setUploadErr={setIsTooLarge}
        setUploadFiles={(update) => onChange(update(files))}
        onCapture={(uri, type) =>
          onChange([...files, toPendingFile({ uri, type, name: nameDocument(fileText, uri, place) })])
        }
        onClose={() => setIsCapturing(false)}
      />
    </Box>
  );
}

const borders = {
  failed: { borderStyle: 'solid', borderColor: 'danger' },
  uploaded: { borderStyle: 'solid', borderColor: 'brand' },
  empty: { borderStyle: 'dashed', borderColor: 'textDisabled' },
} as const;

function lookOf(fileText: string, file: PendingUploadFile | undefined, isTooLarge: boolean) {
  if (isTooLarge) {
    const texts = { title: 'Upload failed', hint: `${TOO_LARGE_TEXT},`, link: 'Upload' };
    return { Picture: DocumentFailure, ...texts, ...borders.failed };
  }
  if (file) {
    const texts = { title: file.name, hint: FORMATS, link: 'Re Upload' };
    return { Picture: DocumentSuccess, ...texts, ...borders.uploaded };
  }
  const texts = { title: `Upload ${fileText}`, hint: FORMATS, link: '' };
  return { Picture: UploadDocument, ...texts, ...borders.empty };
}
