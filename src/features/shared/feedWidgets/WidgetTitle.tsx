/*
 * Draws the heading that stands above a widget's content.
 */
import type { StyleProp, TextStyle } from 'react-native';

import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1 } from '#/ui/tokens/colors';

interface WidgetTitleProps {
  title?: string;
  style?: StyleProp<TextStyle>;
}

/** Heads a widget that has a title. */
export function WidgetTitle({ title, style }: WidgetTitleProps) {
  // An empty title also ends here, so that no blank line or bottom margin is left above the
  // widget.
  if (!title) return null;
  return (
    <Text
      role="heading"
      fontSize={17}
      lineHeight={22}
      marginHorizontal={24}
      marginBottom={8}
      color={CONSTANT_black1}
      style={style}
    >
      {title}
    </Text>
  );
}
