/*
 * Draws a partner's logo, scaled to fit whole inside a 72 by 24 area and centred in a column 80
 * wide that may shrink. Both sources are optional and go to SmartImage as given, while
 * containerStyle reaches the column.
 */
import type { Styled } from '#/catalogue/Styled';
import type { PictureSource } from '#/ui/common/images/pictures';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Column } from '#/ui/primitives/Column';

interface SecurePartnerLogoSectionProps extends Styled {
  logo?: PictureSource;
  fallbackLogo?: PictureSource;
}

export function SecurePartnerLogoSection({
  logo,
  fallbackLogo,
  containerStyle,
}: SecurePartnerLogoSectionProps) {
  return (
    <Column flexShrink={1} alignItems="center" width={80} style={containerStyle}>
      <SmartImage
        source={logo}
        fallbackSource={fallbackLogo}
        resizeMode="contain"
        style={{ width: 72, height: 24 }}
      />
    </Column>
  );
}
