/*
 * Draws the closing strip of an open stage card, a glyph in a dot beside one text.
 */
import { InfoDot } from '#/features/visa/widgets/InfoDot';
import { setRgbaAlpha } from '#/ui/common/utils/setRgbaAlpha';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Row } from '#/ui/primitives/Row';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_white } from '#/ui/tokens/colors';

/**
 * One `color` paints the whole strip: at full strength for the dot and the text, at 0.2 alpha for
 * the background, which keeps the text readable on its own tint.
 */
export function VisaInfoCardFooter({ icon, text, color }: { icon?: string; text?: string; color: Color }) {
  return (
    <Row
      alignItems="center"
      gap={12}
      paddingHorizontal={16}
      paddingVertical={12}
      backgroundColor={setRgbaAlpha(color, 0.2)}
    >
      <InfoDot dotRadius={12} color={color}>
        <FontIcon name={icon} size={14} color={CONSTANT_white} />
      </InfoDot>
      <Text variant="semiBold" flex={1} color={color}>
        {text}
      </Text>
    </Row>
  );
}
