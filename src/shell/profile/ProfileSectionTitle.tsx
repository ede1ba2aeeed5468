/*
 * Draws a section's heading in semi-bold, vertically centred in a row of fixed height and indented
 * at both sides.
 */
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';

export function ProfileSectionTitle({ title }: { title: string }) {
  return (
    <Box justifyContent="center" height={48} paddingHorizontal={20}>
      <Text role="heading" variant="semiBold" fontSize={16} color="textPrimary">
        {title}
      </Text>
    </Box>
  );
}
