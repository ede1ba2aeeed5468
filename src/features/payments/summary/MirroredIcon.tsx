import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_backIcon } from '#/ui/tokens/glyphNames';
import { mirrored } from '#/ui/tokens/mirrored';

/** A glyph that is mirrored, so that the back arrow points forward. */
export function MirroredIcon({ name = CONSTANT_backIcon, color }: { name?: string; color: string }) {
  return (
    <Box aria-hidden style={mirrored}>
      <FontIcon name={name} size={16} color={color} />
    </Box>
  );
}
