/*
 * Draws a short notice as an icon and a text on a tinted box. The mode picks one colour and one
 * icon, and that colour serves icon, text and, at a tenth of its strength, the background.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { setRgbaAlpha } from '#/ui/common/utils/setRgbaAlpha';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_fifteenthColor, CONSTANT_seventeenthColor } from '#/ui/tokens/colors';
import { CONSTANT_alertFilledIcon, CONSTANT_checkMarkCircle } from '#/ui/tokens/glyphNames';

export interface AlertBoxProps {
  alertText?: string;
  mode?: 'alert' | 'info';
  /**
   * Applied to the outer row, beside the margin and padding set there.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/** A coloured notice about the booking. */
export function AlertBox({ alertText, mode = 'alert', containerStyle }: AlertBoxProps) {
  // Callers may pass a text that is missing or empty; then no box is drawn.
  if (!alertText) return null;
  const isInfo = mode === 'info';
  // The single source of the box's colours, so a new mode needs a choice here and one for the
  // icon.
  const color = isInfo ? CONSTANT_fifteenthColor : CONSTANT_seventeenthColor;
  return (
    <Row
      gap={12}
      marginTop={16}
      padding={12}
      borderRadius={8}
      backgroundColor={setRgbaAlpha(color, 0.1)}
      style={containerStyle}
    >
      <FontIcon
        name={isInfo ? CONSTANT_checkMarkCircle : CONSTANT_alertFilledIcon}
        size={18}
        color={color}
        style={{ marginTop: 1 }}
      />
      <Text flex={1} fontSize={14} lineHeight={20} color={color}>
        {alertText}
      </Text>
    </Row>
  );
}
