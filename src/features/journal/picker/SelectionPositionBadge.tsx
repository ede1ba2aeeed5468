/*
 * Draws a number on a small square laid over its parent, for the grid's tiles and the preview
 * cards alike, so a selected photo bears the same number in both.
 */
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_seventhColor } from '#/ui/tokens/colors';

/** Stands in the top right corner of a photo. */
export function SelectionPositionBadge({ number }: { number: number }) {
  return (
    <Box
      position="absolute"
      top={0}
      right={0}
      alignItems="center"
      justifyContent="center"
      width={24}
      height={24}
      backgroundColor={CONSTANT_seventhColor}
    >
      <Text variant="smallStrong" color="textInverse">
        {number}
      </Text>
    </Box>
  );
}
