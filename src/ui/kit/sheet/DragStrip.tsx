/*
 * Draws a small grip bar in a strip that closes when pressed, and puts the gesture handlers it is
 * given on the box around it. That box is the parent of the Pressable, so its capturing handlers
 * are asked first and can take a drag away from the press.
 */
import type { GestureResponderHandlers } from 'react-native';

import { Box } from '#/ui/primitives/Box';
import { Pressable } from '#/ui/primitives/Pressable';
import type { Color } from '#/ui/primitives/StyleProps';

interface DragStripProps extends GestureResponderHandlers {
  backgroundColor?: Color;
  onPress: () => void;
}

export function DragStrip({ backgroundColor, onPress, ...drag }: DragStripProps) {
  return (
    <Box {...drag}>
      <Pressable
        aria-label="Close"
        alignItems="center"
        justifyContent="center"
        height={40}
        backgroundColor={backgroundColor}
        onPress={onPress}
      >
        <Box width={35} height={5} margin={10} borderRadius={5} backgroundColor="#CCCCCC" />
      </Pressable>
    </Box>
  );
}
