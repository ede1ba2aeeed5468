/*
 * Lays a small round badge with a transport glyph over a day cell. The type picks the side, right
 * for an international departure and left for all else, and the mode picks the glyph.
 */
import type { DayTransfer } from '#/stores/bookedTrip/tripPlan';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_white } from '#/ui/tokens/colors';
import * as glyphs from '#/ui/tokens/glyphNames';

/**
 * The keys must match the mode exactly, in upper case. Any mode that is not listed, the empty
 * default included, gets the general transfer glyph.
 */
const MODE_GLYPHS: Readonly<Record<string, string>> = {
  TRAIN: glyphs.CONSTANT_trainIcon,
  FLIGHT: glyphs.CONSTANT_aeroplaneIcon,
  BUS: glyphs.CONSTANT_busIcon,
  FERRY: glyphs.CONSTANT_ferryIcon,
  RENTALCAR: glyphs.CONSTANT_carIcon,
  CAR: glyphs.CONSTANT_carIcon,
};

/** The means of transport by which the travellers arrive or leave on a day. */
export function TransferModeBadge({ transferType: { mode = '', type } }: { transferType: DayTransfer }) {
  if (mode === 'NONE') return null;
  return (
    <Box
      position="absolute"
      top={16}
      {...(type === 'INTERNATIONAL_DEPART' ? { right: 0 } : { left: 0 })}
      alignItems="center"
      justifyContent="center"
      width={16}
      height={16}
      borderRadius={8}
      backgroundColor="neutral008"
    >
      <FontIcon name={MODE_GLYPHS[mode] ?? glyphs.CONSTANT_transferIcon} size={10} color={CONSTANT_white} />
    </Box>
  );
}
