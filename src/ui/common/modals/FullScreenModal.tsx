import type { ReactNode } from 'react';

import { Modal } from '#/platform/display/Modal';
import type { ModalProps } from '#/platform/display/ModalProps';

interface FullScreenModalProps extends Pick<ModalProps, 'statusBarStyle'> {
  visible: boolean;
  /** Someone pressed the back button or Escape. */
  onClose: () => void;
  'aria-label': string;
  /** Mounted only while the modal is visible. They reach under the system's bars, like a screen. */
  children: ReactNode;
}

/** Slides up over the whole screen. */
export function FullScreenModal({ onClose, ...props }: FullScreenModalProps) {
  return (
    <Modal
      animationType="slide"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onClose}
      {...props}
    />
  );
}
