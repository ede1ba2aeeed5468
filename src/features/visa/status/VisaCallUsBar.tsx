/*
 * Puts a centred text over a call button, with a border on top to part the bar from the content.
 * What a press does is up to the caller.
 */
import { CONSTANT_visaScreenText } from '#/foundation/constants/uiTexts';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1 } from '#/ui/tokens/colors';

interface VisaCallUsBarProps {
  title?: string;
  onPress: () => void;
}

/**
 * The default applies to an undefined title only; an empty string is kept and leaves the button
 * without a text.
 */
export function VisaCallUsBar({ title = CONSTANT_visaScreenText.visaRejected, onPress }: VisaCallUsBarProps) {
  return (
    <Column gap={12} paddingHorizontal={24} paddingVertical={16} borderTopWidth={1} borderColor="divider">
      <Text variant="body" textAlign="center" color={CONSTANT_black1}>
        {title}
      </Text>
      <Button text="Call us" width={160} onPress={onPress} />
    </Column>
  );
}
