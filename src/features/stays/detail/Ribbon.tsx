/*
 * Draws a tag of a fixed 120 by 24 as an SVG shape with the text laid over it.
 */
import Svg, { Path } from 'react-native-svg';

import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';

/** A yellow tag with a notch in its right edge. */
export function Ribbon({ text }: { text: string }) {
  // The absolute position takes the shape out of the layout, so the text centres over it. The
  // right padding keeps the text off the notch, which is 8 deep.
  return (
    <Box justifyContent="center" width={120} height={24} paddingRight={6}>
      <Svg width={120} height={24} style={{ position: 'absolute' }}>
        <Path d="M4 0h116l-8 12 8 12H4a4 4 0 0 1-4-4V4a4 4 0 0 1 4-4z" fill={theme.colors.yellow002} />
      </Svg>
      <Text variant="captionStrong" textAlign="center" color="textPrimary">
        {text}
      </Text>
    </Box>
  );
}
