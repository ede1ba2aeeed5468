import { Turning } from '#/platform/display/Turning';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { CONSTANT_bookingProcessingIcon } from '#/ui/tokens/glyphNames';

/** Says that a booking is on its way. */
export const ProgressGlyph = ({ color }: { color: string }) => (
  <Turning>
    <FontIcon name={CONSTANT_bookingProcessingIcon} size={24} color={color} label="In progress" />
  </Turning>
);
