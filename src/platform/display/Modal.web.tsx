import { Modal as AnimatedModal, type ModalProps } from 'react-native';

/**
 * Leaves without an animation. While react-native-web's modal fades out it lets clicks through but still pulls the
 * focus back, which scrolls the page away under the pointer: the click is lost, and so is what is typed.
 */
export function Modal({ visible = true, animationType, ...props }: ModalProps) {
  return <AnimatedModal {...props} visible={visible} animationType={visible ? animationType : 'none'} />;
}
