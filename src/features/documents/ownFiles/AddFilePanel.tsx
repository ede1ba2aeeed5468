/*
 * Shows a row of four buttons and turns whatever the user takes or picks into one LocalFile for
 * the parent. Three buttons go through the document picker with different kinds, while the camera
 * opens a modal whose photo is put together here. The only state is whether that modal is open;
 * the files themselves belong to the parent.
 */
import { useState, type ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';

import { CameraCaptureModal } from '#/features/shared/capture/CameraCaptureModal';
import type { LocalFile } from '#/platform/files/LocalFile';
import { pickDocument, type DocumentKind } from '#/platform/files/pickDocument';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { Camera, Document, ImageIcon, Plus } from '#/ui/tokens/vectorIcons';

/** Offers the four sources of a new file. A photo from the camera comes without a name. */
export function AddFilePanel({ onAdd }: { onAdd: (file: LocalFile) => void }) {
  const [isCameraOpen, setIsCameraOpen] = useState(false);

  // A pick that yields no file ends here, so onAdd only ever receives a real one.
  const pick = (...kinds: DocumentKind[]) => void pickDocument(kinds).then((file) => file && onAdd(file));

  // The empty name matters later: nameOwnFile takes it as the sign of a photo and gives the typed
  // name the extension "jpg".
  function addPhoto(uri: string, type: string) {
    setIsCameraOpen(false);
    onAdd({ uri, type, name: '' });
  }

  return (
    <Column gap={16} padding={20} borderTopWidth={1} borderColor="divider">
      <Text role="heading" variant="bodyStrong" color="textPrimary">
        Upload your files here
      </Text>
      <Row justifyContent="space-between">
        <Choice text="Camera" Symbol={Camera} onPress={() => setIsCameraOpen(true)} />
        <Choice text="Gallery" Symbol={ImageIcon} onPress={() => pick('image')} />
        <Choice text="Document" Symbol={Document} onPress={() => pick('doc', 'docx', 'pdf')} />
        <Choice text="Others" Symbol={Plus} isDashed onPress={() => pick('any')} />
      </Row>
      <CameraCaptureModal
        visible={isCameraOpen}
        onCapture={addPhoto}
        onClose={() => setIsCameraOpen(false)}
      />
    </Column>
  );
}

interface ChoiceProps {
  text: string;
  Symbol: ComponentType<SvgProps>;
  isDashed?: boolean;
  onPress: () => void;
}

/**
 * Spread after the default props of the box, so its background replaces the tint.
 */
const dashed = {
  borderWidth: 1,
  borderStyle: 'dashed',
  borderColor: 'primary003',
  backgroundColor: 'surface',
} as const;

/**
 * The dashed border is 1 wide and the padding drops from 16 to 15, so 15 + 1 keeps all four boxes
 * the same size.
 */
function Choice({ text, Symbol, isDashed = false, onPress }: ChoiceProps) {
  return (
    <Touchable alignItems="center" gap={6} minWidth={64} onPress={onPress}>
      <Box
        padding={isDashed ? 15 : 16}
        borderRadius={12}
        backgroundColor="brandTint"
        {...(isDashed && dashed)}
      >
        <Symbol width={24} height={24} fill={theme.colors.primary003} />
      </Box>
      <Text variant="small" color="textSecondary">
        {text}
      </Text>
    </Touchable>
  );
}
