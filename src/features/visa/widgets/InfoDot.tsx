/*
 * Draws a round box whose size follows from one radius and whose remaining props pass through to
 * the box.
 */
import { Box, type BoxProps } from '#/ui/primitives/Box';
import type { Color } from '#/ui/primitives/StyleProps';

interface InfoDotProps extends BoxProps {
  dotRadius?: number;
  color?: Color;
}

/** A filled circle. Children stand in its middle. */
export function InfoDot({ dotRadius = 4, color = 'brand', ...props }: InfoDotProps) {
  // With the default radius of 4 the box is 8 by 8. The caller's props are spread last, so a width
  // or backgroundColor among them wins.
  return (
    <Box
      alignItems="center"
      justifyContent="center"
      width={2 * dotRadius}
      height={2 * dotRadius}
      borderRadius={dotRadius}
      backgroundColor={color}
      {...props}
    />
  );
}
