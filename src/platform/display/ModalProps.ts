import type { ModalProps as NativeModalProps } from 'react-native';

export interface ModalProps extends NativeModalProps {
  /** The colour of the status bar's text. Dark by default, but a transparent modal leaves it as it is. */
  statusBarStyle?: 'dark' | 'light';
}
