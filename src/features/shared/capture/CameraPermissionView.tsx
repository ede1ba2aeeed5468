/*
 * Covers its parent with a dark surface and a camera icon. That is all it shows while neither
 * permission is reported missing, so it also serves as a cover while the camera starts. Once one
 * is missing, it adds the request worded by requestFor, a link to the settings, the caller's
 * children and a close button.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Box } from '#/ui/primitives/Box';
import { Pressable } from '#/ui/primitives/Pressable';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_white } from '#/ui/tokens/colors';
import { Camera } from '#/ui/tokens/vectorIcons';

import { CameraCloseButton } from './CameraCloseButton';

interface CameraPermissionViewProps {
  /**
   * The camera permission is missing.
   */
  notAuthorized?: boolean;
  /**
   * The microphone permission is missing.
   */
  notAuthorizedToRecordAudio?: boolean;
  /**
   * Without it there is no close button, and neither is there one while no permission is missing.
   */
  onClose?: () => void;
  openSetting?: () => void;
  /**
   * Extra content below the link to the settings, shown only with the request.
   */
  children?: ReactNode;
}

/** Covers the camera until it runs, and says which permission is missing. */
export function CameraPermissionView({
  notAuthorized,
  notAuthorizedToRecordAudio,
  onClose,
  openSetting,
  children,
}: CameraPermissionViewProps) {
  return (
    <Box
      style={StyleSheet.absoluteFill}
      alignItems="center"
      justifyContent="center"
      gap={24}
      padding={32}
      backgroundColor="neutral025"
    >
      <Box padding={20} borderRadius={20} backgroundColor="neutral007">
        <Camera width={40} height={40} fill={CONSTANT_white} />
      </Box>
      {notAuthorized || notAuthorizedToRecordAudio ? (
        <>
          <Text variant="body" textAlign="center" color="textInverse">
            {requestFor(notAuthorized, notAuthorizedToRecordAudio)}
          </Text>
          <Pressable onPress={openSetting}>
            <Text variant="subheading" color="brand">
              Open setting
            </Text>
          </Pressable>
          {children}
          {onClose && <CameraCloseButton onPress={onClose} />}
        </>
      ) : null}
    </Box>
  );
}

/**
 * Both flags are tested together first, since the microphone test alone would hide that the camera
 * is missing too.
 */
function requestFor(camera = false, microphone = false) {
  if (camera && microphone) return 'Allow Quilmora to access your camera and record video';
  return microphone ? 'Allow Quilmora to record audio' : ' Allow Quilmora to access your camera';
}
