/*
 * Offers the camera and the gallery as sources of a video, and gives either result to `onChoose`
 * in the same shape. The gallery's file is passed on as it was picked, while a recording arrives
 * as a bare URI from which a file is put together. Closing the sheet after a choice is left to the
 * parent, which owns `visible`.
 */
import { useState, type ReactNode } from 'react';

import { CameraCaptureModal } from '#/features/shared/capture/CameraCaptureModal';
import { splitFileName } from '#/features/shared/capture/splitFileName';
import { useSubmit } from '#/foundation/api/useSubmit';
import { pickDocument } from '#/platform/files/pickDocument';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { BottomSheet } from '#/ui/kit/BottomSheet';
import { BottomSheetHeader } from '#/ui/kit/BottomSheetHeader';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { Camera, ImageIcon } from '#/ui/tokens/vectorIcons';

import type { TestimonialVideoFile } from './TestimonialVideoFile';

interface VideoSourceSheetProps {
  visible: boolean;
  /**
   * Called only with a file, not when the picking ends without one.
   */
  onChoose: (file: TestimonialVideoFile) => void;
  onClose: () => void;
}

const icon = { width: 32, height: 32, fill: theme.colors.primary003 };

export function VideoSourceSheet({ visible, onChoose, onClose }: VideoSourceSheetProps) {
  // Separate from `visible`: the camera opens while the sheet stays open, so leaving it without a
  // recording leads back to the choice.
  const [isCameraOpen, setIsCameraOpen] = useState(false);

  const [pickFromGallery] = useSubmit(async () => {
    const file = await pickDocument(['video']);
    if (file) onChoose(file);
  });

  function takeRecording(uri: string) {
    setIsCameraOpen(false);
    // The name is the current time in milliseconds, without an extension. The type comes from the
    // URI: an extension of `mp4` gives `video/mp4`. `size` stays undefined, so `useVideoUpload`
    // looks it up.
    onChoose({ uri, name: String(Date.now()), type: `video/${splitFileName(uri).extension}` });
  }

  return (
    <>
      <BottomSheet visible={visible} height={200} closeOnDragDown={false} onClose={onClose}>
        <BottomSheetHeader title="Add video from" onClose={onClose} />
        <Row flex={1} paddingVertical={16}>
          <Source name="Camera" onPress={() => setIsCameraOpen(true)}>
            <Camera {...icon} />
          </Source>
          <Box width={1} backgroundColor="divider" />
          <Source name="Gallery" onPress={() => void pickFromGallery()}>
            <ImageIcon {...icon} />
          </Source>
        </Row>
      </BottomSheet>
      <CameraCaptureModal
        video
        visible={isCameraOpen}
        onCapture={takeRecording}
        onClose={() => setIsCameraOpen(false)}
      />
    </>
  );
}

/**
 * One half of the row: both sources have a flex of 1 and share the width beside the divider.
 */
function Source({ name, onPress, children }: { name: string; onPress: () => void; children: ReactNode }) {
  return (
    <Touchable flex={1} alignItems="center" justifyContent="center" gap={8} onPress={onPress}>
      {children}
      <Text variant="body" color="textPrimary">
        {name}
      </Text>
    </Touchable>
  );
}
