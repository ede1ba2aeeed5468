import { Box } from '#/ui/primitives/Box';
import type { Color } from '#/ui/primitives/StyleProps';

interface LineBarProps {
  /** The filled part in percent. */
  lineFilledWidth?: number;
  height?: number;
  borderRadius?: number;
  /** The bar has `lowColor` when it is filled up to this percentage. */
  mediumValue?: number;
  lowColor?: Color;
}

export function LineBar({
  lineFilledWidth = 0,
  height = 6,
  borderRadius = 0,
  mediumValue = 66,
  lowColor = 'grey006',
}: LineBarProps) {
  return (
    <Box height={height} borderRadius={borderRadius} overflow="hidden" backgroundColor="brandTint">
      <Box
        width={`${lineFilledWidth}%`}
        height={height}
        borderRadius={borderRadius}
        backgroundColor={lineFilledWidth > mediumValue ? 'primary004' : lowColor}
      />
    </Box>
  );
}
