/*
 * Draws a number in a pill that is 20 high and at least as wide, so one digit sits in a circle and
 * longer numbers widen it.
 */
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_shade2 } from '#/ui/tokens/colors';

export function CountBadge({ count }: { count: number }) {
  return (
    <Box
      alignItems="center"
      justifyContent="center"
      minWidth={20}
      height={20}
      paddingHorizontal={6}
      borderRadius={10}
      backgroundColor={CONSTANT_shade2}
    >
      <Text variant="captionStrong" color="textInverse">
        {count}
      </Text>
    </Box>
  );
}
