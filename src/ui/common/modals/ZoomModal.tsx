import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { Modal } from '#/platform/display/Modal';
import { usePresence } from '#/ui/motion/usePresence';

interface ZoomModalProps {
  /** What the modal is about, for screen readers. By default its first heading says so. */
  'aria-label'?: string;
  isVisible: boolean;
  /** The back button was pressed. */
  onClose: () => void;
  children: ReactNode;
}

const DURATION = 600;

/**
 * Darkens the screen and lets its content grow in the middle of it. A tap beside the content does nothing. It leaves by
 * the system's own fade: a modal that animated its way out would take the taps meant for the screen below.
 */
export function ZoomModal({ 'aria-label': label, isVisible, onClose, children }: ZoomModalProps) {
  const { presence: zoom } = usePresence(isVisible, { duration: DURATION });

  return (
    <Modal
      aria-label={label}
      transparent
      statusBarStyle="light"
      animationType="fade"
      visible={isVisible}
      onRequestClose={onClose}
    >
      <Animated.View style={[styles.backdrop, { opacity: zoom }]} />
      <Animated.View style={[styles.place, { opacity: zoom, transform: [{ scale: zoom }] }]}>
        {children}
      </Animated.View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  place: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
