/*
 * Draws a package as one touchable card: picture, wish list icon, title, route, inclusions, then
 * trip type and starting price at the foot. It leaves the picture, the route and the inclusions to
 * ItineraryCardImage, RouteList and InclusionList, and does only the price itself. It keeps no
 * state of its own, and a press runs the caller's `action`.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { WishListIcon } from '#/features/shared/wishList/WishListIcon';
import { getCurrencySign } from '#/foundation/utils/getCurrencySign';
import { getGlobalPriceWithoutSymbol } from '#/foundation/utils/getGlobalPriceWithoutSymbol';
import { Touchable } from '#/ui/common/buttons/Touchable';
import type { PicturePriority } from '#/ui/common/images/pictures';
import { Box } from '#/ui/primitives/Box';
import { Pill } from '#/ui/primitives/Pill';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_shade1 } from '#/ui/tokens/colors';

import { WINDOW_WIDTH } from './cardSizes';
import { InclusionList, type Inclusion } from './InclusionList';
import { ItineraryCardImage } from './ItineraryCardImage';
import { RouteList, type RouteListProps } from './RouteList';

interface ItineraryCardProps {
  /** The pictures' URLs, of which the first is shown. */
  images?: readonly string[];
  /**
   * As with `images`, only the first is used, as the small picture that goes with the full one.
   */
  thumbnailImages?: readonly string[];
  imageLoadingPriority?: PicturePriority;
  title?: string;
  /**
   * Shown in the pill at the foot. It is not passed on to ItineraryCardImage, which would put a
   * second label on the picture.
   */
  tripType?: string;
  cities?: RouteListProps['cities'];
  inclusionList?: readonly Inclusion[];
  /**
   * Read with `parseInt`, so decimals are dropped and a text has to begin with plain digits:
   * "45999.75" becomes 45999, but "45,999" would become 45.
   */
  itineraryCost: number | string;
  /**
   * Picks the sign and also goes to the price formatter, so the two have to be given the same
   * code.
   */
  displayCurrency?: string;
  /** The package's id, by which the wish list knows it. */
  campaignItineraryId?: string;
  hideWishlistIcon?: boolean;
  action?: () => void;
  /**
   * Comes on top of a width of WINDOW_WIDTH - 32, which leaves 16 at either side of the screen. A
   * caller that sets cards side by side can pass another width here.
   */
  containerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
}

/** A package, wherever packages are listed. */
export function ItineraryCard({
  images,
  thumbnailImages,
  imageLoadingPriority,
  title,
  tripType,
  cities,
  inclusionList,
  itineraryCost,
  displayCurrency = '',
  campaignItineraryId,
  hideWishlistIcon = false,
  action,
  containerStyle,
  imageStyle,
}: ItineraryCardProps) {
  // `overflow="hidden"` does more than round the corners: the picture is by default as wide as the
  // window, so in a window of 375 the card of 343 cuts off the rest.
  return (
    <Touchable
      role="link"
      activeOpacity={0.2}
      width={WINDOW_WIDTH - 32}
      borderWidth={1}
      borderRadius={8}
      borderColor="divider"
      backgroundColor="surface"
      overflow="hidden"
      onPress={action}
      style={containerStyle}
    >
      <ItineraryCardImage
        images={images}
        thumbnailImages={thumbnailImages}
        priority={imageLoadingPriority}
        imageStyle={imageStyle}
      />
      {!hideWishlistIcon && <WishListIcon campaignItineraryId={campaignItineraryId} />}
      <Box flexGrow={1} padding={16}>
        <Text variant="subheading" numberOfLines={2} marginBottom={8} color={CONSTANT_black1}>
          {title}
        </Text>
        <RouteList cities={cities} />
        <InclusionList inclusionList={inclusionList} />
        {/* Grows, so that the price stays at the foot when a card beside this one is taller. */}
        <Box flexGrow={1} minHeight={8} />
        <Box height={1} backgroundColor="neutral012" />
        <Row alignItems="center" justifyContent="space-between" gap={4} marginTop={16}>
          <Pill
            text={tripType}
            textProps={{ variant: 'semiBold', fontSize: 14, color: 'primary004' }}
            minHeight={26}
            paddingHorizontal={12}
            borderRadius={28}
            backgroundColor="primary006"
          />
          <Text flexShrink={1} fontSize={12} textAlign="right" color={CONSTANT_shade1}>
            {'Starts from '}
            <Text variant="semiBold" fontSize={20} color={CONSTANT_black1}>
              {getCurrencySign(displayCurrency)}
              {getGlobalPriceWithoutSymbol({
                amount: parseInt(String(itineraryCost), 10),
                currency: displayCurrency,
              })}
            </Text>
          </Text>
        </Row>
      </Box>
    </Touchable>
  );
}
