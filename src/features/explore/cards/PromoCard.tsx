/*
 * Draws a pressable card with a square picture on top and a bordered row below it that holds a
 * line of text, a price per person and an arrow. Both parts take their size from the window's
 * width, and they look like one box because each rounds only its outer corners. The price may come
 * as text and is turned into a whole number before it is formatted.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { WINDOW_WIDTH } from '#/features/shared/packageCards/cardSizes';
import { getCurrencySign } from '#/foundation/utils/getCurrencySign';
import { getGlobalPriceWithoutSymbol } from '#/foundation/utils/getGlobalPriceWithoutSymbol';
import { Touchable } from '#/ui/common/buttons/Touchable';
import type { PictureSource } from '#/ui/common/images/pictures';
import { ProgressiveImage } from '#/ui/common/images/ProgressiveImage';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_black2, CONSTANT_shade5 } from '#/ui/tokens/colors';

/**
 * Three fifths of the window, so 390 gives 234. It is worked out once, when the module loads, and
 * the cards keep it if the window changes later.
 */
const PROMO_CARD_IMAGE_WIDTH = Math.round(WINDOW_WIDTH * 0.6);
export const PROMO_CARD_IMAGE_HEIGHT = PROMO_CARD_IMAGE_WIDTH;

interface PromoCardProps {
  image?: PictureSource;
  thumbnail?: PictureSource;
  fallbackImage?: PictureSource;
  text?: string;
  /**
   * Numbers and strings both pass through parseInt, which drops the fraction: 1499.5 and '1499.50'
   * are each shown as the price for 1499.
   */
  price: number | string;
  displayCurrency: string;
  action?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Comes after the card's own picture style in the list, so it wins where both set the same
   * property.
   */
  promoCardImageStyle?: StyleProp<ViewStyle>;
}

/** A partner's offer. */
export function PromoCard({
  image = {},
  thumbnail,
  fallbackImage,
  text = '',
  price,
  displayCurrency,
  action,
  containerStyle,
  promoCardImageStyle,
}: PromoCardProps) {
  // The text column asks for 248 but may shrink, or it would push the arrow out of the row. In a
  // card 234 wide, borders, padding, gap and arrow take 2, 32, 8 and 16, which leaves the column
  // 176.
  return (
    <Touchable activeOpacity={0.8} width={PROMO_CARD_IMAGE_WIDTH} onPress={action} style={containerStyle}>
      <ProgressiveImage
        thumbnailSource={thumbnail}
        source={image}
        fallbackSource={fallbackImage}
        containerStyle={[picture, promoCardImageStyle]}
      />
      <Row
        alignItems="center"
        justifyContent="space-between"
        gap={8}
        padding={16}
        borderWidth={1}
        borderTopWidth={0}
        borderColor={CONSTANT_shade5}
        borderBottomLeftRadius={8}
        borderBottomRightRadius={8}
        backgroundColor="surface"
      >
        <Column flexShrink={1} gap={4} width={248}>
          <Text numberOfLines={1} fontSize={16} lineHeight={20} color={CONSTANT_black2}>
            {text}
          </Text>
          <Text fontSize={13} lineHeight={22} color={CONSTANT_black2}>
            <Text variant="semiBold" fontSize={14} color={CONSTANT_black1}>
              {getCurrencySign(displayCurrency)}
            </Text>
            <Text variant="semiBold" fontSize={18} color={CONSTANT_black1}>
              {getGlobalPriceWithoutSymbol({
                amount: parseInt(String(price), 10),
                currency: displayCurrency,
              })}
            </Text>
            /person
          </Text>
        </Column>
        <Icon name="ArrowRight" width={16} fill={CONSTANT_black2} />
      </Row>
    </Touchable>
  );
}

/**
 * Rounds only the top corners; the row below rounds the bottom ones and has no top border, so no
 * line shows between them. The background fills the square as long as no picture covers it.
 */
const picture: ViewStyle = {
  width: PROMO_CARD_IMAGE_WIDTH,
  height: PROMO_CARD_IMAGE_HEIGHT,
  borderTopLeftRadius: 8,
  borderTopRightRadius: 8,
  backgroundColor: CONSTANT_shade5,
};
