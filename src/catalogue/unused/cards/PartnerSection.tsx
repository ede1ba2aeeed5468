/*
 * Stacks a picture over a small centred caption in a column 80 wide, both supplied by the caller.
 */
import type { Styled } from '#/catalogue/Styled';
import type { PictureSource } from '#/ui/common/images/pictures';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_shade1 } from '#/ui/tokens/colors';

interface PartnerSectionProps extends Styled {
  image?: PictureSource;
  fallbackImage?: PictureSource;
  text?: string;
}

export function PartnerSection({ image, fallbackImage, text, containerStyle }: PartnerSectionProps) {
  // `contain` fits the whole picture into the square of 55 and keeps its proportions: one of 110
  // by 40 is drawn at 55 by 20, with room left above and below.
  return (
    <Column alignItems="center" gap={8} width={80} style={containerStyle}>
      <SmartImage
        source={image}
        fallbackSource={fallbackImage}
        resizeMode="contain"
        style={{ width: 55, height: 55 }}
      />
      <Text variant="caption" textAlign="center" color={CONSTANT_shade1}>
        {text}
      </Text>
    </Column>
  );
}
