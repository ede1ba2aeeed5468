import { Column } from '#/ui/primitives/Column';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';

interface PaymentInfoTextProps {
  title?: string;
  text?: string;
  textColor?: Color;
  /** `textColor` unless given. */
  titleColor?: Color;
  isLeftAligned?: boolean;
  /** Adds the "#" that refers to the note on foreign currencies. */
  showCurrencyInfoSymbol?: boolean;
}

/** A value under its caption. Without the value there is no caption either. */
export function PaymentInfoText({
  title,
  text,
  textColor = 'textInverse',
  titleColor = textColor,
  isLeftAligned = true,
  showCurrencyInfoSymbol = false,
}: PaymentInfoTextProps) {
  if (!text) return null;
  const textAlign = isLeftAligned ? 'left' : 'right';
  return (
    <Column gap={2}>
      <Text variant="small" textAlign={textAlign} color={titleColor}>
        {title}
      </Text>
      <Text variant="heading" textAlign={textAlign} color={textColor}>
        {text}
        {showCurrencyInfoSymbol && (
          <Text variant="caption" color="danger">
            {' #'}
          </Text>
        )}
      </Text>
    </Column>
  );
}
