import { useState, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { Modal } from '#/platform/display/Modal';
import { usePresence } from '#/ui/motion/usePresence';

interface ZoomModalProps {
  isVisible: boolean;
  /** The back button was pressed. */
  onClose: () => void;
  /** While it closes, the modal keeps what it showed last. */
  children: ReactNode;
}

const DURATION = 600;

/** Darkens the screen and lets its content grow in the middle of it. A tap beside the content does nothing. */
export function ZoomModal({ isVisible, onClose, children }: ZoomModalProps) {
  const { presence: zoom, isPresent } = usePresence(isVisible, { duration: DURATION });
  const [content, setContent] = useState(children);
  if (isVisible && content !== children) setContent(children);

  return (
    <Modal
      transparent
      statusBarStyle="light"
      animationType="none"
      visible={isPresent}
      onRequestClose={onClose}
    >
      <Animated.View style={[styles.backdrop, { opacity: zoom }]} />
      <Animated.View style={[styles.place, { opacity: zoom, transform: [{ scale: zoom }] }]}>
        {content}
      </Animated.View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  place: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
