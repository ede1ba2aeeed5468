import { StatusBar } from 'expo-status-bar';
import { useInsertionEffect, type ReactNode } from 'react';
import { Modal as NativeModal } from 'react-native';

import type { ModalProps } from './ModalProps';

export function Modal({
  visible = true,
  transparent,
  statusBarStyle = transparent ? undefined : 'dark',
  children,
  ...props
}: ModalProps): ReactNode {
  // An Android modal has a status bar of its own, which takes over the app's style once, when the modal opens.
  useInsertionEffect(() => {
    if (visible && statusBarStyle) StatusBar.setStyle(statusBarStyle);
  }, [visible, statusBarStyle]);

  return (
    <NativeModal {...props} visible={visible} transparent={transparent}>
      {statusBarStyle && <StatusBar style={statusBarStyle} />}
      {children}
    </NativeModal>
  );
}
