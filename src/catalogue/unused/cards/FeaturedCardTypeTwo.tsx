/*
 * Shows a traveller's words about a trip over a picture that is used twice: once behind the whole
 * card, blurred if asked, and once as a rounded image at the top. The name, the trip and the
 * quotation follow below. The card is a single press target that calls `action`.
 */
import { StyleSheet } from 'react-native';

import type { Styled } from '#/catalogue/Styled';
import { useWindowSize } from '#/platform/display/window';
import { Touchable } from '#/ui/common/buttons/Touchable';
import type { PictureSource } from '#/ui/common/images/pictures';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_white } from '#/ui/tokens/colors';
import { CONSTANT_backIcon } from '#/ui/tokens/glyphNames';
import { mirrored } from '#/ui/tokens/mirrored';

interface FeaturedCardTypeTwoProps extends Styled {
  image?: PictureSource;
  fallbackImage?: PictureSource;
  /** Blurs the copy of the picture in the background. */
  blurRadius?: number;
  name?: string;
  /**
   * Goes in front of the region as it stands, unit included: `4 nights` and `Bali` read `4 nights
   * to Bali`.
   */
  nights?: string;
  region?: string;
  /** What the traveller said. */
  description?: string;
  action?: () => void;
}

export function FeaturedCardTypeTwo({
  image,
  fallbackImage,
  blurRadius,
  name = '',
  nights = '',
  region = '',
  description = '',
  action,
  containerStyle,
}: FeaturedCardTypeTwoProps) {
  // Gives the card its width and the upper picture its height: at 300 that is 300 × 0.65 × 31 / 30
  // = 201.5.
  const { width } = useWindowSize();
  // Shared by both copies, so that they can't differ in their source or their fallback.
  const picture = { source: image, fallbackSource: fallbackImage };
  // The background copy comes first so that the rest is drawn over it. Being placed absolutely, it
  // ignores the padding of 24 and reaches the card's edges, where `overflow="hidden"` cuts it to
  // the rounded corners.
  return (
    <Touchable
      width={width}
      marginBottom={32}
      padding={24}
      borderRadius={4}
      overflow="hidden"
      activeOpacity={0.8}
      style={containerStyle}
      onPress={action}
    >
      <SmartImage {...picture} blurRadius={blurRadius} style={StyleSheet.absoluteFill} />
      <SmartImage {...picture} style={{ height: (width * 0.65 * 31) / 30, borderRadius: 8 }} />
      <Text variant="semiBold" marginTop={16} fontSize={10} color="textInverse">
        {name.toUpperCase()}
      </Text>
      <Text fontSize={16} lineHeight={20} color="textInverse">{`${nights} to ${region}`}</Text>
      <Row alignItems="flex-end" justifyContent="space-between" marginTop={8}>
        <Text
          variant="caption"
          width={216}
          lineHeight={24}
          numberOfLines={3}
          color="textInverse"
        >{`“${description}”`}</Text>
        <FontIcon name={CONSTANT_backIcon} size={18} color={CONSTANT_white} style={mirrored} />
      </Row>
    </Touchable>
  );
}
