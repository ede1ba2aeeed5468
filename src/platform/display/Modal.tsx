import { StatusBar } from 'expo-status-bar';
import { use, useInsertionEffect, type ReactNode } from 'react';
import { Modal as NativeModal } from 'react-native';

import type { ModalProps } from './ModalProps';
import { ModalsHidden } from './ModalsHidden';

export function Modal({
  visible: isWanted = true,
  transparent,
  statusBarStyle = transparent ? undefined : 'dark',
  children,
  ...props
}: ModalProps): ReactNode {
  const visible = !use(ModalsHidden) && isWanted;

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
