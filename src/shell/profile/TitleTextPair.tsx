/*
 * Stacks a small muted title above a larger text, each with an optional style of its own.
 */
import type { StyleProp, TextStyle } from 'react-native';

import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';

/**
 * Either text may be missing or empty: it then renders no element, so the column leaves no gap for
 * it.
 */
interface TitleTextPairProps {
  title?: string;
  text?: string;
  titleStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** What something is, in small capitals, above what it says. */
export function TitleTextPair({ title, text, titleStyle, textStyle }: TitleTextPairProps) {
  return (
    <Column gap={4}>
      {title ? (
        <Text variant="caption" textTransform="uppercase" color="textMuted" style={titleStyle}>
          {title}
        </Text>
      ) : null}
      {text ? (
        <Text fontSize={16} lineHeight={20} color="textPrimary" style={textStyle}>
          {text}
        </Text>
      ) : null}
    </Column>
  );
}
