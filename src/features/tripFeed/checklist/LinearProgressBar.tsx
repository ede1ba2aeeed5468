/*
 * Draws a horizontal bar whose inner box covers the given percentage of the outer one.
 */
import { Box } from '#/ui/primitives/Box';
import type { Color } from '#/ui/primitives/StyleProps';

interface LinearProgressBarProps {
  percentage?: `${number}%`;
  height?: number;
  backgroundColor?: Color;
  completedColor?: Color;
}

export function LinearProgressBar({
  percentage = '0%',
  height = 10,
  backgroundColor = 'neutral012',
  completedColor = 'primary002',
}: LinearProgressBarProps) {
  // The track stretches over the room its row leaves, and clips the fill to its rounded ends.
  return (
    <Box
      flex={1}
      height={height}
      marginVertical={10}
      borderRadius={5}
      overflow="hidden"
      backgroundColor={backgroundColor}
    >
      <Box width={percentage} height={height} borderRadius={5} backgroundColor={completedColor} />
    </Box>
  );
}
