/*
 * Shows a name as a heading of up to four lines, in display case. A missing name counts as an
 * empty text.
 */
import { toDisplayCase } from '#/foundation/utils/toDisplayCase';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1 } from '#/ui/tokens/colors';

export function VoucherTitle({ name = '' }: { name?: string }) {
  return (
    <Text
      role="heading"
      variant="semiBold"
      marginTop={4}
      fontSize={26}
      lineHeight={32}
      numberOfLines={4}
      color={CONSTANT_black1}
    >
      {toDisplayCase(name)}
    </Text>
  );
}
