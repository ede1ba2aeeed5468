/*
 * Shows a converted amount on one line, in type that shrinks as the text grows.
 */
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1 } from '#/ui/tokens/colors';

/**
 * The decimals count too: "50.00" gets 80, "250000.00" with its nine characters 40, and anything
 * longer 30.
 */
function fontSizeFor({ length }: string) {
  if (length <= 5) return 80;
  return length <= 9 ? 40 : 30;
}

export function ConvertedAmount({ text }: { text: string }) {
  return (
    <Text
      aria-live="polite"
      flex={1}
      numberOfLines={1}
      adjustsFontSizeToFit
      fontSize={fontSizeFor(text)}
      lineHeight={80}
      color={CONSTANT_black1}
    >
      {text}
    </Text>
  );
}
