/*
 * Shows a running game in a full-screen modal and replaces it with its outcome once there is one.
 * A single animated value drives the change: as it goes from 0 to 1, the game fades out and the
 * outcome slides up from the bottom edge. The game stays mounted underneath, but is hidden from
 * screen readers and takes no touches. Leaving works the same from the modal itself and from the
 * close button.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import { useWindowSize } from '#/platform/display/window';
import { Animation } from '#/ui/animations/Animation';
import { FullScreenModal } from '#/ui/common/modals/FullScreenModal';
import { Box } from '#/ui/primitives/Box';
import { CloseButton } from '#/ui/primitives/CloseButton';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_confetti_animation } from '#/ui/tokens/animations';

interface GameSheetProps {
  open: boolean;
  title: string;
  onLeave: () => void;
  /** Instead of the close button above the game. */
  header?: ReactNode;
  /** Once there is one, it slides up and the game fades out. */
  outcome?: ReactNode;
  /**
   * Matters only together with an outcome, which then gets confetti behind it.
   */
  hasWon: boolean;
  children: ReactNode;
}

const SLIDE_MS = 800;

/** The full-screen stage of a game and of its outcome. */
export function GameSheet({ open, title, onLeave, header, outcome, hasWon, children }: GameSheetProps) {
  const { height } = useWindowSize();
  // Created once and kept for the life of the sheet. Nothing sets it back to 0, so an outcome is
  // expected to stay once it has been given.
  const [progress] = useState(() => new Animated.Value(0));
  const isOver = Boolean(outcome);

  // Depends on the flag and not on `outcome`, which may be a new element at every render and would
  // start the slide again.
  useEffect(() => {
    if (!isOver) return;
    const easing = Easing.out(Easing.cubic);
    Animated.timing(progress, {
      toValue: 1,
      duration: SLIDE_MS,
      easing,
      useNativeDriver: hasNativeAnimation,
    }).start();
  }, [progress, isOver]);

  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
  // The easing is already in the value, so this mapping is linear: in a window 800 high, the
  // outcome stands 600 below its place at 0.25 and has arrived at 1.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  // Used in both layers. A `header` replaces it during the game, but the outcome shows it in
  // either case.
  const closeButton = (
    <CloseButton
      alignSelf="flex-start"
      padding={20}
      iconProps={{ fill: 'textInverse', width: 20 }}
      onPress={onLeave}
    />
  );

  return (
    <FullScreenModal statusBarStyle="light" visible={open} aria-label={title} onClose={onLeave}>
      <Box backgroundColor="primary011" style={styles.sheet}>
        <Animated.View aria-hidden={isOver} style={[styles.game, isOver && styles.untouchable, { opacity }]}>
          <Screen header={header} backgroundColor="transparent">
            {!header && closeButton}
            {children}
          </Screen>
        </Animated.View>
        {isOver && (
          <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateY }] }]}>
            {hasWon && (
              <Box style={[StyleSheet.absoluteFill, styles.untouchable]}>
                <Animation source={CONSTANT_confetti_animation} autoPlay loop={false} resizeMode="cover" />
              </Box>
            )}
            <Screen backgroundColor="transparent">
              {closeButton}
              <Box
                flex={1}
                alignItems="center"
                justifyContent="center"
                paddingHorizontal={24}
                paddingBottom={60}
              >
                {outcome}
              </Box>
            </Screen>
          </Animated.View>
        )}
      </Box>
    </FullScreenModal>
  );
}

/**
 * The faded game keeps its full size, and the confetti fills the whole outcome layer, so neither
 * may catch touches. The sheet clips the outcome while it is still below the edge.
 */
const styles = StyleSheet.create({
  sheet: { flex: 1, overflow: 'hidden', userSelect: 'none' },
  game: { flex: 1, overflow: 'hidden' },
  untouchable: { pointerEvents: 'none' },
});
