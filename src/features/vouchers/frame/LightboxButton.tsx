/*
 * Opens a picture in a full-screen modal from an outlined button. One state flag links the two:
 * the button sets it, and both the cross and the system's request to close clear it. The button's
 * text also names the modal for screen readers.
 */
import { useState } from 'react';

import { Modal } from '#/platform/display/Modal';
import type { ActionButtonProps } from '#/ui/common/buttons/ActionButton';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Box } from '#/ui/primitives/Box';
import { CloseButton } from '#/ui/primitives/CloseButton';

import { OutlinedButton } from './OutlinedButton';

/**
 * These reach the button unchanged. Its `action` isn't among them, since opening the modal takes
 * that place.
 */
export interface LightboxButtonProps extends Pick<
  ActionButtonProps,
  'text' | 'hasBorder' | 'containerStyle'
> {
  /** The address of the picture. */
  image: string;
}

/** Shows one picture over the whole screen. */
export function LightboxButton({ image, ...button }: LightboxButtonProps) {
  // Keeps picture and cross clear of the status bar; the same space is left at the bottom, which
  // keeps the picture centred.
  const { top } = useEdgeInsets();
  const [isOpen, setIsOpen] = useState(false);
  // Shared, so that the back button on Android and the cross end in the same state.
  const close = () => setIsOpen(false);
  return (
    <>
      <OutlinedButton {...button} action={() => setIsOpen(true)} />
      <Modal
        visible={isOpen}
        transparent
        statusBarStyle="light"
        animationType="fade"
        aria-label={button.text}
        onRequestClose={close}
      >
        <Box flex={1} paddingVertical={top} backgroundColor="neutral008">
          <SmartImage source={{ uri: image }} resizeMode="contain" style={{ flex: 1 }} />
          <CloseButton
            position="absolute"
            top={top + 12}
            right={12}
            width={40}
            height={40}
            iconProps={{ fill: 'neutral001' }}
            onPress={close}
          />
        </Box>
      </Modal>
    </>
  );
}
