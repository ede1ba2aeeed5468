/*
 * Shows a placeholder animation across the width of the window and announces it as loading. The
 * caller may swap the animation or restyle the box.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { useWindowSize } from '#/platform/display/window';
import { Animation, type AnimationProps } from '#/ui/animations/Animation';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_preLoaderAnimation } from '#/ui/tokens/animations';

export interface LoadingStripProps {
  /**
   * When left out, the box gets no height from here, so it must come from `containerStyle` or the
   * layout.
   */
  height?: number;
  containerStyle?: StyleProp<ViewStyle>;
  animation?: AnimationProps['source'];
}

/** Stands in for cards that are still loading. */
export function LoadingStrip({
  height,
  containerStyle,
  animation = CONSTANT_preLoaderAnimation,
}: LoadingStripProps) {
  // The window's width is used, not the parent's, so padding around the strip doesn't narrow it.
  const { width } = useWindowSize();
  return (
    <Box role="progressbar" aria-label="Loading" width={width} height={height} style={containerStyle}>
      <Animation source={animation} autoPlay resizeMode="cover" />
    </Box>
  );
}
