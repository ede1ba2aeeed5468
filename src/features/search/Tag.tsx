/*
 * Draws a short text as a Pill with fixed corners and type size; containStyle reaches the pill and
 * textStyle its text.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Pill } from '#/ui/primitives/Pill';

interface TagProps {
  text: string;
  containStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export function Tag({ text, containStyle, textStyle }: TagProps) {
  return (
    <Pill
      text={text}
      borderRadius={12}
      style={containStyle}
      textProps={{ fontSize: 12, lineHeight: 16, style: textStyle }}
    />
  );
}
