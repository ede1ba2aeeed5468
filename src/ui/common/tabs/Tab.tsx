/*
 * Draws a title whose weight and opacity follow isActive. That style comes after textStyle, so a
 * caller can't override the three properties it sets.
 */
import type { StyleProp, TextStyle } from 'react-native';

import { Text } from '#/ui/primitives/Text';
import { CONSTANT_primaryRegular, CONSTANT_primarySemiBold } from '#/ui/tokens/fonts';

export interface TabProps {
  name: string;
  isActive?: boolean;
  textStyle?: StyleProp<TextStyle>;
}

/** The title of a tab. */
export function Tab({ name, isActive = false, textStyle }: TabProps) {
  return (
    <Text color="#333333" style={[textStyle, isActive ? active : inactive]}>
      {name}
    </Text>
  );
}

/**
 * Sets the same keys as the resting style, so neither state lets them through from textStyle.
 */
const active = { opacity: 1, fontFamily: CONSTANT_primarySemiBold, letterSpacing: 0.33 };
const inactive = { opacity: 0.7, fontFamily: CONSTANT_primaryRegular, letterSpacing: 0 };
