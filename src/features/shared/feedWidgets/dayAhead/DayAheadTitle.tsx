/*
 * A heading shared by both booking widgets, indented by 24.
 */
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_sixthColor } from '#/ui/tokens/colors';

export function DayAheadTitle({ title }: { title?: string }) {
  // An empty title counts as none.
  if (!title) return null;
  return (
    <Text role="heading" variant="smallStrong" marginHorizontal={24} color={CONSTANT_sixthColor}>
      {title}
    </Text>
  );
}
