import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import type { Color } from '#/ui/primitives/StyleProps';
import { CONSTANT_firstColor, CONSTANT_white } from '#/ui/tokens/colors';

interface IconDiscProps {
  icon: string;
  size: number;
  color?: Color;
}

/** A white glyph on a coloured circle. */
export function IconDisc({ icon, size, color = CONSTANT_firstColor }: IconDiscProps) {
  return (
    <Box
      alignItems="center"
      justifyContent="center"
      width={size}
      height={size}
      borderRadius={size / 2}
      backgroundColor={color}
    >
      <FontIcon name={icon} size={size / 2} color={CONSTANT_white} />
    </Box>
  );
}
