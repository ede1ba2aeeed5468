import {
  LinearGradient as NativeGradient,
  type LinearGradientProps as NativeProps,
} from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { Box, type BoxProps } from '#/ui/primitives/Box';

interface LinearGradientProps extends BoxProps, Pick<NativeProps, 'colors' | 'locations'> {}

/** A box whose colours run into each other from top to bottom. */
export function LinearGradient({ colors, locations, children, ...props }: LinearGradientProps) {
  return (
    <Box {...props}>
      <NativeGradient colors={colors} locations={locations} style={StyleSheet.absoluteFill} />
      {children}
    </Box>
  );
}
