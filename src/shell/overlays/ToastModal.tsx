/*
 * Shows the toast store's message near the bottom edge, fades it in and empties the store again
 * after a pause. The store is the single source: emptying it is what removes the toast, and a new
 * message starts the cycle afresh.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import { rootStore } from '#/stores/rootStore';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_elevationFive } from '#/ui/tokens/layout';

/**
 * Milliseconds, counted from the end of the fade-in.
 */
const READING_TIME = 1100;

/** The app's own toast, over whatever screen is open. */
export const ToastModal = observer(function ToastModal() {
  const { toastMessage, setToastMessage } = rootStore.toastMessageStore;
  // The initializer runs once, so the same animated value survives every redraw.
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!toastMessage) return;
    let timer: ReturnType<typeof setTimeout>;
    const fadeIn = Animated.spring(opacity, { toValue: 1, useNativeDriver: hasNativeAnimation });
    fadeIn.start(({ finished }) => {
      // An interrupted fade-in reports `finished` as false and must not start a timer, which could
      // wipe the message that replaced it.
      if (finished) timer = setTimeout(() => setToastMessage(''), READING_TIME);
    });
    // Runs when the message changes or the toast unmounts. Clearing the timer protects the next
    // message, and the zero lets it fade in from nothing.
    return () => {
      clearTimeout(timer);
      opacity.setValue(0);
    };
  }, [toastMessage, opacity, setToastMessage]);

  if (!toastMessage) return null;
  return (
    <Animated.View role="status" aria-live="polite" style={[styles.place, { opacity }]}>
      <Box
        alignItems="center"
        justifyContent="center"
        height={60}
        paddingHorizontal={16}
        borderRadius={12}
        backgroundColor="surface"
        {...CONSTANT_elevationFive}
      >
        {typeof toastMessage === 'string' ? (
          <Text fontSize={14} color="textPrimary">
            {toastMessage}
          </Text>
        ) : (
          toastMessage
        )}
      </Box>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 16, bottom: 100, left: 16, pointerEvents: 'none' },
});
