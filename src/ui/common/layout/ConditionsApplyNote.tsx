/*
 * Draws a small centred note and puts the asterisk before the text itself, so callers pass the
 * text without one.
 */
import { CONSTANT_voucherText } from '#/foundation/constants/uiTexts';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_shade1 } from '#/ui/tokens/colors';

/** What an asterisk further up refers to. */
export function ConditionsApplyNote({ text = CONSTANT_voucherText.conditionsApplyText }: { text?: string }) {
  return (
    <Text marginVertical={24} variant="caption" textAlign="center" color={CONSTANT_shade1}>
      {`*${text}`}
    </Text>
  );
}
