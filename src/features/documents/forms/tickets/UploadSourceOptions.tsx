/*
 * Adds files to the parent's pending list, either from the camera or from the phone's file picker.
 * It begins as a single dashed button and, once pressed, stays as the two sources for as long as
 * it is mounted. Both ways build a pending file and append it through the parent's updater, so
 * files that are already listed are kept.
 */
import { useState, type ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';

import { CameraCaptureModal } from '#/features/shared/capture/CameraCaptureModal';
import { toPendingFile, type UpdatePendingFiles } from '#/features/shared/capture/PendingUploadFile';
import { splitFileName } from '#/features/shared/capture/splitFileName';
import { pickDocument } from '#/platform/files/pickDocument';
import { Picture } from '#/platform/media/Picture';
import { Box } from '#/ui/primitives/Box';
import { Pressable, type PressableProps } from '#/ui/primitives/Pressable';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { imageConstants } from '#/ui/tokens/imageConstants';
import { Camera, Document } from '#/ui/tokens/vectorIcons';

/**
 * Shared by the button and the row that replaces it, so the height and corners stay the same when
 * they swap.
 */
const bar = { minHeight: 58, borderWidth: 1, borderRadius: 8, backgroundColor: 'surface' } as const;
const centred = { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 } as const;

interface UploadSourceOptionsProps {
  setPendingFiles: UpdatePendingFiles;
  disabled: boolean;
}

/** The box "Add Files", which a press turns into the choice between the camera and the phone's files. */
export function UploadSourceOptions({ setPendingFiles, disabled }: UploadSourceOptionsProps) {
  const [areOptionsShown, setAreOptionsShown] = useState(false);
  const [isCameraOpen, setIsCameraOpen] = useState(false);

  async function pickFile() {
    const picked = await pickDocument(['doc', 'docx', 'pdf', 'image']);
    // With nothing picked, the list is left untouched.
    if (!picked) return;
    // Built before the updater runs, as React may call an updater more than once and each call
    // should add the same file.
    const file = toPendingFile(picked);
    setPendingFiles((files) => [...files, file]);
  }

  function addPhoto(uri: string, type: string) {
    // The camera closes after one photo; another needs a new press.
    setIsCameraOpen(false);
    // The name is left empty at first because its number depends on the list, which is known only
    // inside the updater below.
    const photo = toPendingFile({ uri, type, name: '' });
    const { extension } = splitFileName(uri);
    // Counts every pending file, not just photos: with two files listed, the next photo's name
    // ends in _3 plus the extension taken from its path.
    setPendingFiles((files) => [...files, { ...photo, name: `${type}_${files.length + 1}.${extension}` }]);
  }

  if (!areOptionsShown) {
    return (
      <Pressable
        {...bar}
        {...centred}
        borderStyle="dashed"
        borderColor="brand"
        disabled={disabled}
        onPress={() => setAreOptionsShown(true)}
      >
        <Picture
          source={imageConstants.checkListPlusIcon}
          accessibilityLabel=""
          style={{ width: 16, height: 16 }}
        />
        <Text variant="bodyStrong" color="primary003">
          Add Files
        </Text>
      </Pressable>
    );
  }
  return (
    <Row {...bar} borderColor="outline">
      <Source
        Symbol={Camera}
        text="Take a picture"
        disabled={disabled}
        onPress={() => setIsCameraOpen(true)}
      />
      <Box width={1} backgroundColor="outline" />
      <Source Symbol={Document} text="Upload a file" disabled={disabled} onPress={() => void pickFile()} />
      <CameraCaptureModal
        visible={isCameraOpen}
        onCapture={addPhoto}
        onClose={() => setIsCameraOpen(false)}
      />
    </Row>
  );
}

/**
 * One half of the row. The remaining props are spread last, so a caller can override the centring
 * and the flex.
 */
function Source({
  Symbol,
  text,
  ...props
}: PressableProps & { Symbol: ComponentType<SvgProps>; text: string }) {
  return (
    <Pressable {...centred} flex={1} {...props}>
      <Symbol width={18} height={18} fill={theme.colors.primary003} />
      <Text variant="semiBold" color="textPrimary">
        {text}
      </Text>
    </Pressable>
  );
}
