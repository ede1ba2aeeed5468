/*
 * Draws a centred message, with an animation above it and a smaller line below it if asked for. It
 * takes its height from its content, with a minimum of 50, and so fits between other parts of a
 * screen.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Animation } from '#/ui/animations/Animation';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_boat_animation } from '#/ui/tokens/animations';

export interface EmptyStateProps {
  /**
   * Its line is drawn even when this is missing, unlike that of `subtext`, which is left out when
   * empty.
   */
  text?: string;
  subtext?: string;
  /** Shows the boat above the text. */
  illustration?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Applies to `text` alone; the look of `subtext` is fixed.
   */
  textStyle?: StyleProp<TextStyle>;
}

/** Says that there is nothing to show, where the rest of the screen stays. `EmptyPlaceholder` fills the screen. */
export function EmptyState({
  text,
  subtext,
  illustration = false,
  containerStyle,
  textStyle,
}: EmptyStateProps) {
  return (
    <Box alignItems="center" justifyContent="center" minHeight={50} style={containerStyle}>
      {illustration && (
        <Box width={236} height={133} marginHorizontal={30}>
          <Animation source={CONSTANT_boat_animation} autoPlay />
        </Box>
      )}
      <Column alignItems="center" marginTop={24} marginHorizontal={16} gap={8}>
        <Text variant="heading" textAlign="center" color="neutral017" style={textStyle}>
          {text}
        </Text>
        {subtext ? (
          <Text fontSize={14} textAlign="center" color="neutral017">
            {subtext}
          </Text>
        ) : null}
      </Column>
    </Box>
  );
}
