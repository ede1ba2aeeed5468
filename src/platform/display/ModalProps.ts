import type { ModalProps as NativeModalProps } from 'react-native';

export interface ModalProps extends NativeModalProps {
  /** Of the signs in the status bar. Dark by default, but a transparent modal leaves them as they are. */
  statusBarStyle?: 'dark' | 'light';
}
