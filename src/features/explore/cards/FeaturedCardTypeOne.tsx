/*
 * Draws a card in layers: a blurred backdrop, a dark tint over it, and on top the sharp picture
 * with a row for the price. The thumbnail serves twice, as the backdrop and as the first stage of
 * the large picture. Nothing is loaded or chosen here; the caller passes the pictures, the price
 * and the press handler.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { CARD_WIDTH } from '#/features/shared/packageCards/cardSizes';
import { getCurrencySign } from '#/foundation/utils/getCurrencySign';
import { getGlobalPriceWithoutSymbol } from '#/foundation/utils/getGlobalPriceWithoutSymbol';
import { Touchable } from '#/ui/common/buttons/Touchable';
import type { PictureSource } from '#/ui/common/images/pictures';
import { ProgressiveImage } from '#/ui/common/images/ProgressiveImage';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Box } from '#/ui/primitives/Box';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

/**
 * Takes off the card's padding of 24 on either side. The card sets no width itself, so this fits
 * only where the container makes it CARD_WIDTH wide.
 */
export const FEATURED_CARD_IMAGE_WIDTH = CARD_WIDTH - 48;
/**
 * Keeps the picture at 8 to 11, rounded to a whole number: a width of 300 gives 412.5 and so 413.
 */
export const FEATURED_CARD_IMAGE_HEIGHT = Math.round((FEATURED_CARD_IMAGE_WIDTH * 11) / 8);

interface FeaturedCardTypeOneProps {
  image?: PictureSource;
  /** The small picture, which also lies behind the large one, blurred. */
  thumbnail?: PictureSource;
  /**
   * Handed to the backdrop and to the large picture alike.
   */
  fallbackImage?: PictureSource;
  /**
   * Goes to the backdrop only; the large picture isn't given it.
   */
  blurRadius?: number;
  /** The destination, for screen readers: only the picture names it. */
  label?: string;
  /**
   * Formatted without a symbol; the sign of displayCurrency is put in front separately, so both
   * have to use the same currency.
   */
  price: number;
  displayCurrency: string;
  action?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A destination and what a trip there costs at least. */
export function FeaturedCardTypeOne({
  image = {},
  thumbnail = {},
  fallbackImage,
  blurRadius = 50,
  label,
  price,
  displayCurrency,
  action,
  containerStyle,
}: FeaturedCardTypeOneProps) {
  // The backdrop and the tint are positioned absolutely and take no room, so the picture, the
  // price row and the padding alone decide the card's height.
  return (
    <Touchable
      activeOpacity={0.8}
      padding={24}
      borderRadius={4}
      overflow="hidden"
      onPress={action}
      style={containerStyle}
    >
      <SmartImage
        source={thumbnail}
        fallbackSource={fallbackImage}
        blurRadius={blurRadius}
        style={styles.backdrop}
      />
      <Box style={StyleSheet.absoluteFill} backgroundColor="rgba(0, 39, 61, 0.4)" />
      <ProgressiveImage
        thumbnailSource={thumbnail}
        source={image}
        accessibilityLabel={label}
        fallbackSource={fallbackImage}
        containerStyle={{ height: FEATURED_CARD_IMAGE_HEIGHT, borderRadius: 8 }}
      />
      <Row alignItems="center" justifyContent="space-between" marginTop={16}>
        <Text fontSize={16} lineHeight={20} color="textInverse">
          {' From '}
          <Text variant="semiBold" color="textInverse">
            {getCurrencySign(displayCurrency)}
            {getGlobalPriceWithoutSymbol({ amount: price, currency: displayCurrency })}
          </Text>
          {'/ person'}
        </Text>
        <Icon name="ArrowRight" width={18} fill="neutral001" />
      </Row>
    </Touchable>
  );
}

/**
 * The card's hidden overflow cuts off the 40 by which the backdrop sticks out on each side.
 * Without it the blur would spill over whatever lies next to the card.
 */
const styles = StyleSheet.create({
  // The blurred picture reaches beyond the card, because its edges blend with the white around it.
  backdrop: { position: 'absolute', top: -40, right: -40, bottom: -40, left: -40 },
});
