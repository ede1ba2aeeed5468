/*
 * Takes up empty room, by default as wide as the window and half as high; a height or width of 0
 * is kept, and `containerStyle` overrides both.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useWindowSize } from '#/platform/display/window';

export interface BlankSpacerProps {
  /** Half of the window's height by default. */
  height?: number;
  width?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

export function BlankSpacer({ height, width, containerStyle }: BlankSpacerProps) {
  const window = useWindowSize();
  return (
    <View style={[{ height: height ?? window.height / 2, width: width ?? window.width }, containerStyle]} />
  );
}
