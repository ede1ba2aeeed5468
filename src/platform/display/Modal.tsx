import type { ReactNode } from 'react';
import { Modal as NativeModal, type ModalProps } from 'react-native';

export function Modal(props: ModalProps): ReactNode {
  return <NativeModal {...props} />;
}
