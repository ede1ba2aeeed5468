import { Modal as AnimatedModal } from 'react-native';
import { VirtualizedListContextResetter } from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext';

import type { ModalProps } from './ModalProps';

/**
 * Leaves without an animation. While react-native-web's modal fades out it lets clicks through but still pulls the
 * focus back, which scrolls the page away under the pointer: the click is lost, and so is what is typed.
 */
export function Modal({ visible = true, animationType, statusBarStyle: _, children, ...props }: ModalProps) {
  return (
    <AnimatedModal {...props} visible={visible} animationType={visible ? animationType : 'none'}>
      {/* As on phones. Without it a list in a modal that a list's row has opened counts as nested, and can't scroll. */}
      <VirtualizedListContextResetter>{children}</VirtualizedListContextResetter>
    </AnimatedModal>
  );
}
