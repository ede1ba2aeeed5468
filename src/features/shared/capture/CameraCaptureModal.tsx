/*
 * Puts a viewfinder with a shutter into a full-screen modal, for a photo or, with video set, a
 * recording. CameraCaptureModal keeps visible for the modal and passes the other props to
 * PlainCamera. There useCamera ties them together: it takes onCapture and returns the camera for
 * the viewfinder, the recording state and the handler for the shutter.
 */
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { FullScreenModal } from '#/ui/common/modals/FullScreenModal';
import { CONSTANT_black1 } from '#/ui/tokens/colors';
import { Camera } from '#/ui/tokens/vectorIcons';

import type { CaptureProps } from './CaptureProps';
import { Shutter } from './Shutter';
import { useCamera } from './useCamera';
import { Viewfinder } from './Viewfinder';

/** A plain camera for a photo or a video. The caller closes it once it has the file. */
export function CameraCaptureModal({ visible, ...props }: CaptureProps) {
  return (
    <FullScreenModal statusBarStyle="light" aria-label="Camera" visible={visible} onClose={props.onClose}>
      <PlainCamera {...props} />
    </FullScreenModal>
  );
}

/**
 * onClose serves twice, for the viewfinder here and for the modal around it.
 */
function PlainCamera({ video = false, onCapture, onClose }: Omit<CaptureProps, 'visible'>) {
  const { bottom } = useEdgeInsets();
  const { camera, isRecording, pressShutter } = useCamera({ video, onCapture });

  // The bottom inset is added to the shutter's distance, so an inset of 34 puts it 74 above the
  // edge.
  return (
    <Viewfinder camera={camera} video={video} isRecording={isRecording} onClose={onClose}>
      <Shutter
        video={video}
        isRecording={isRecording}
        position="absolute"
        bottom={bottom + 40}
        alignSelf="center"
        borderRadius={video ? 34 : 20}
        onPress={pressShutter}
      >
        <Camera width={30} height={30} fill={CONSTANT_black1} />
      </Shutter>
    </Viewfinder>
  );
}
