import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { Modal } from '#/platform/display/Modal';
import { hasNativeAnimation } from '#/platform/display/nativeAnimation';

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
  const [zoom] = useState(() => new Animated.Value(0));
  const [isMounted, setIsMounted] = useState(isVisible);
  const [content, setContent] = useState(children);
  if (isVisible && !isMounted) setIsMounted(true);
  if (isVisible && content !== children) setContent(children);

  useEffect(() => {
    const animation = Animated.timing(zoom, {
      toValue: isVisible ? 1 : 0,
      duration: DURATION,
      useNativeDriver: hasNativeAnimation,
    });
    animation.start(({ finished }) => {
      if (finished && !isVisible) setIsMounted(false);
    });
    return () => animation.stop();
  }, [isVisible, zoom]);

  return (
    <Modal transparent animationType="none" visible={isMounted} onRequestClose={onClose}>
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
