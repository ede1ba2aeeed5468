/*
 * Decides what a camera screen shows: a waiting view until access is answered, a refusal view with
 * the caller's fallback, or the live picture with the caller's controls. The caller gets the
 * camera's handle through the ref and works the shutter itself. An error of the preview goes
 * through `giveUp` back into `access`, and so ends in the refusal view too.
 */
import { useState, type ReactNode, type Ref } from 'react';
import { StyleSheet } from 'react-native';

import { CameraPreview } from '#/platform/camera/CameraPreview';
import type { CameraHandle } from '#/platform/camera/CameraPreviewProps';
import { Picture } from '#/platform/media/Picture';
import { Box } from '#/ui/primitives/Box';

import { CameraCloseButton } from './CameraCloseButton';
import { CameraPermissionView } from './CameraPermissionView';
import { RecordingLabel } from './RecordingLabel';
import { useCameraAccess } from './useCameraAccess';

interface ViewfinderProps {
  camera: Ref<CameraHandle>;
  video: boolean;
  isRecording: boolean;
  /** The URI of a photo to show instead of the live picture. */
  photo?: string;
  onClose: () => void;
  /** Offered when the camera can't be used. */
  fallback?: ReactNode;
  /** The controls, below the picture. */
  children: ReactNode;
}

/** The live picture with its controls, or what stands in their way. */
export function Viewfinder({
  camera,
  video,
  isRecording,
  photo,
  onClose,
  fallback,
  children,
}: ViewfinderProps) {
  const { access, openSetting, giveUp } = useCameraAccess(video);
  // The controls wait for this, so the shutter can't be pressed before the camera has started. The
  // preview is mounted meanwhile, as it couldn't report that it is ready otherwise.
  const [isReady, setIsReady] = useState(false);

  if (!access) return <CameraPermissionView />;
  if (access.isCameraRefused || access.isMicrophoneRefused) {
    return (
      <CameraPermissionView
        notAuthorized={access.isCameraRefused}
        notAuthorizedToRecordAudio={access.isMicrophoneRefused}
        onClose={onClose}
        openSetting={openSetting}
      >
        {fallback}
      </CameraPermissionView>
    );
  }

  // A photo covers the preview and doesn't replace it, so the ref stays filled and a retake only
  // has to end the pause. During a recording the timer takes the place of the close button.
  return (
    <Box flex={1} backgroundColor="neutral008">
      <Box flex={1}>
        <CameraPreview
          ref={camera}
          video={video}
          isPaused={Boolean(photo)}
          onReady={() => setIsReady(true)}
          onError={giveUp}
        />
        {photo ? (
          <Box style={StyleSheet.absoluteFill} backgroundColor="neutral008">
            <Picture
              source={photo}
              contentFit="contain"
              accessibilityLabel="Your photo"
              style={StyleSheet.absoluteFill}
            />
          </Box>
        ) : null}
      </Box>
      {isReady ? (
        <>
          {children}
          {isRecording ? <RecordingLabel /> : <CameraCloseButton onPress={onClose} />}
        </>
      ) : (
        <CameraPermissionView />
      )}
    </Box>
  );
}
