/*
 * Shows a temperature text beside its weather glyph in one colour, for both the real card and the
 * placeholder.
 */
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Row } from '#/ui/primitives/Row';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';

import { weatherIconName } from './weatherIconName';

interface LargeTemperatureProps {
  /**
   * Printed as it comes, so the caller adds the degree sign.
   */
  text: string;
  /**
   * A name that weatherIconName doesn't know is logged and drawn as "cloudy".
   */
  icon: string;
  color: Color;
}

export function LargeTemperature({ text, icon, color }: LargeTemperatureProps) {
  return (
    <Row alignItems="center" gap={4}>
      <Text fontSize={40} lineHeight={48} color={color}>
        {text}
      </Text>
      <FontIcon name={weatherIconName(icon)} size={46} color={color} />
    </Row>
  );
}
