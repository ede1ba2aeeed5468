import { useState } from 'react';

import { fileSize } from '#/platform/files/fileSize';
import { pickDocument } from '#/platform/files/pickDocument';
import { FullScreenModal } from '#/ui/common/modals/FullScreenModal';
import { Box } from '#/ui/primitives/Box';
import { Button } from '#/ui/primitives/Button';
import { Pressable } from '#/ui/primitives/Pressable';
import { CONSTANT_white } from '#/ui/tokens/colors';
import { ImageIcon } from '#/ui/tokens/vectorIcons';

import { CapturePanel } from './CapturePanel';
import type { CaptureProps } from './CaptureProps';
import { toPendingFile, type PendingUploadFile, type UpdatePendingFiles } from './PendingUploadFile';
import { Shutter } from './Shutter';
import { useCamera } from './useCamera';
import { Viewfinder } from './Viewfinder';

const MAX_BYTES = 10 * 1024 * 1024;

const TITLES: Record<string, string> = {
  'Passport front': 'Front of Passport',
  'Passport back': 'Back of Passport',
  'Pancard front': 'Front of PAN card',
};

interface DocumentCaptureModalProps extends CaptureProps {
  /** The side of the document, such as "Passport front". */
  fileText: string;
  /** Written into the name of a picked file. */
  passengerIndex?: number;
  roomIndex?: number;
  /** Whether the last photo or file was refused for its size. */
  setUploadErr: (isTooLarge: boolean) => void;
  /** A picked file is appended through it. Photos go to `onCapture` instead, for the caller to name. */
  setUploadFiles: UpdatePendingFiles;
  /** The caller's list. With it, `onChange` gets it with the picked file appended, and `getPassenger` that file. */
  files?: readonly PendingUploadFile[];
  onChange?: (files: PendingUploadFile[]) => void;
  getPassenger?: (file: PendingUploadFile) => void;
}

/**
 * Gets one side of an identity document, as a photo or as a picked file. A photo is delivered before its review, so
 * after a retake the caller's last file is the one that counts.
 */
export function DocumentCaptureModal({ visible, ...props }: DocumentCaptureModalProps) {
  return (
    <FullScreenModal
      statusBarStyle="light"
      aria-label={props.fileText}
      visible={visible}
      onClose={props.onClose}
    >
      <DocumentCamera {...props} />
    </FullScreenModal>
  );
}

type DocumentCameraProps = Omit<DocumentCaptureModalProps, 'visible'>;

function DocumentCamera(props: DocumentCameraProps) {
  const { video = false, fileText, files, onClose, setUploadErr } = props;
  const [photo, setPhoto] = useState<string>();

  const { camera, isRecording, pressShutter } = useCamera({
    video,
    acceptPhoto: async (uri) => acceptSize(await fileSize(uri)),
    onCapture(uri, type) {
      props.onCapture(uri, type);
      if (!video) setPhoto(uri);
    },
  });

  function acceptSize(bytes: number) {
    const isTooLarge = bytes > MAX_BYTES;
    setUploadErr(isTooLarge);
    if (isTooLarge) onClose();
    return !isTooLarge;
  }

  async function pickFile() {
    const picked = await pickDocument();
    if (!picked?.size || !acceptSize(picked.size)) return;
    onClose();
    const file = toPendingFile({ ...picked, name: namePickedFile(picked.name, props) });
    props.setUploadFiles((list) => [...list, file]);
    if (!files) return;
    props.onChange?.([...files, file]);
    props.getPassenger?.(file);
  }

  return (
    <Viewfinder
      camera={camera}
      video={video}
      isRecording={isRecording}
      photo={photo}
      onClose={onClose}
      fallback={<Button variant="whiteOutline" text="Upload a file" onPress={() => void pickFile()} />}
    >
      {photo ? (
        <CapturePanel
          title={`Review ${fileText}`}
          guidance={'Make sure the photo is well lit, clear and\nnothing is cut off'}
        >
          <Box gap={12} alignSelf="stretch">
            <Button text="Submit Photo" width="100%" height={48} onPress={onClose} />
            <Button
              variant="whiteOutline"
              text="Retake Photo"
              width="100%"
              height={48}
              onPress={() => setPhoto(undefined)}
            />
          </Box>
        </CapturePanel>
      ) : (
        <CapturePanel
          title={TITLES[fileText]}
          guidance={`Center your ${fileText} and check for\ngood lighting. Then tap the shutter.`}
        >
          <Box alignSelf="stretch" alignItems="center" justifyContent="center">
            <Shutter video={video} isRecording={isRecording} onPress={pressShutter} />
            <Pressable
              aria-label="Upload a file"
              position="absolute"
              left={24}
              onPress={() => void pickFile()}
            >
              <ImageIcon width={32} height={32} fill={CONSTANT_white} />
            </Pressable>
          </Box>
        </CapturePanel>
      )}
    </Viewfinder>
  );
}

function namePickedFile(name: string, { fileText, passengerIndex, roomIndex }: DocumentCameraProps) {
  if (!name) return 'Unknown File';
  const owner = passengerIndex === undefined ? '' : `P${passengerIndex}_R${roomIndex ?? ''}`;
  return `image_${fileText}_${owner}${name.replace(/[\s-]/g, '')}`;
}
