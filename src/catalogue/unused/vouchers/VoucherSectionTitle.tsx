/*
 * Draws a section's heading with an optional icon before it.
 */
import type { Styled } from '#/catalogue/Styled';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_shade1 } from '#/ui/tokens/colors';

interface VoucherSectionTitleProps extends Styled {
  titleText: string;
  /** A glyph name of the app's icon font. */
  sectionIcon?: string;
}

export function VoucherSectionTitle({ titleText, sectionIcon, containerStyle }: VoucherSectionTitleProps) {
  // An empty `sectionIcon` counts as none. The title then stands alone, without the gap of 8, and
  // its top margin drops from 2 to 0.
  return (
    <Row alignItems="center" gap={8} margin={24} style={containerStyle}>
      {sectionIcon ? <FontIcon name={sectionIcon} size={14} color={CONSTANT_shade1} /> : null}
      <Text role="heading" variant="semiBold" marginTop={sectionIcon ? 2 : 0} color={CONSTANT_black1}>
        {titleText}
      </Text>
    </Row>
  );
}
