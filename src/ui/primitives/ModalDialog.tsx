import { StyleSheet, View } from 'react-native';

import { Modal } from '#/platform/display/Modal';

import { Box, type BoxProps } from './Box';

export interface ModalDialogProps extends BoxProps {
  visible: boolean;
  /** Someone pressed beside the dialog, the back button or Escape. */
  onClose: () => void;
  /** What the dialog is about, for screen readers. */
  'aria-label': string;
}

/** A box over the darkened screen. Style values are the box's. */
export function ModalDialog({ visible, onClose, 'aria-label': label, ...props }: ModalDialogProps) {
  return (
    <Modal transparent visible={visible} animationType="fade" onRequestClose={onClose} aria-label={label}>
      <View style={styles.place}>
        <View style={styles.backdrop} onStartShouldSetResponder={() => true} onResponderRelease={onClose} />
        <Box {...dialog} {...props} />
      </View>
    </Modal>
  );
}

const dialog = {
  width: '100%',
  maxWidth: 360,
  maxHeight: '100%',
  borderRadius: 12,
  backgroundColor: 'neutral001',
  overflow: 'hidden',
} as const;

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.47)' },
});
