/*
 * Draws a box and its text as one row that can be pressed anywhere. The row keeps no state: a
 * press calls `action`, and the tick changes when the caller passes a new `isChecked`.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Touchable } from '#/ui/common/buttons/Touchable';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_firstColor } from '#/ui/tokens/colors';
import { CONSTANT_checkIcon } from '#/ui/tokens/glyphNames';

interface CheckBoxItemProps {
  text: string;
  isChecked?: boolean;
  action?: () => void;
  /**
   * The box is 24 wide with a border of 1, which leaves 22 inside. The default of 18 keeps 2 free
   * on each side, and a size above 22 needs a larger box through `checkboxStyle`.
   */
  checkIconSize?: number;
  containerStyle?: StyleProp<ViewStyle>;
  checkboxStyle?: StyleProp<ViewStyle>;
  checkboxTextStyle?: StyleProp<TextStyle>;
}

/** A line of a list that is ticked as a whole. */
export function CheckBoxItem({
  text,
  isChecked = false,
  action,
  checkIconSize = 18,
  containerStyle,
  checkboxStyle,
  checkboxTextStyle,
}: CheckBoxItemProps) {
  // The role and the checked state sit on the row, so a screen reader meets one check box that
  // includes its text.
  return (
    <Touchable
      role="checkbox"
      aria-checked={isChecked}
      activeOpacity={0.8}
      flexDirection="row"
      alignItems="center"
      gap={18}
      marginBottom={24}
      style={containerStyle}
      onPress={action}
    >
      <Box
        alignItems="center"
        justifyContent="center"
        width={24}
        height={24}
        borderWidth={1}
        borderRadius={2}
        borderColor="neutral004"
        style={checkboxStyle}
      >
        {isChecked && <FontIcon name={CONSTANT_checkIcon} size={checkIconSize} color={CONSTANT_firstColor} />}
      </Box>
      <Text fontSize={16} lineHeight={18} color="neutral008" style={checkboxTextStyle}>
        {text}
      </Text>
    </Touchable>
  );
}
