/*
 * Draws a hotel deal as one touchable card: picture, ribbon, title, ratings and last booking day
 * above a thin line, discount and price below it. Everything comes in through props and is shown
 * without further formatting, so the caller prepares the texts. Optional parts such as the date,
 * the discount pill and the old price drop out when their value is empty or zero.
 * `dealPictureHeight` is exported, so that other code can work out the picture's height from a
 * width.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { Touchable } from '#/ui/common/buttons/Touchable';
import type { PictureSource } from '#/ui/common/images/pictures';
import { ProgressiveImage } from '#/ui/common/images/ProgressiveImage';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Pill } from '#/ui/primitives/Pill';
import { Ribbon } from '#/ui/primitives/Ribbon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_black2, CONSTANT_shade2, CONSTANT_shade5 } from '#/ui/tokens/colors';

import { HotelRatingInfo } from './HotelRatingInfo';

/** Prices and dates are texts that are ready to show. */
interface DealOfferCardProps {
  /**
   * Sets the card's width and, through `dealPictureHeight`, the picture's height: 328 gives 328 ×
   * 21 / 41 = 168.
   */
  width: number;
  imgSource?: PictureSource;
  thumbnailSource?: PictureSource;
  /**
   * Handed to ProgressiveImage as its fallback, apart from the thumbnail.
   */
  defaultSource?: PictureSource;
  title?: string;
  /** The place where the hotel is. */
  location?: string;
  /**
   * Like the TripAdvisor rating, left out of the line by HotelRatingInfo when it is 0.
   */
  hotelStarRating?: number;
  tripAdvisorRating?: number;
  /** The last day of the offer. */
  bookingTime: string;
  /** The discount in percent. */
  offerPercent?: number;
  /** The text of the ribbon. */
  offerText?: string;
  /**
   * Put directly before both the old and the new price, so a space between symbol and amount has
   * to be part of the text.
   */
  priceSymbol?: string;
  price: string;
  /**
   * The price before the discount, struck through to the left of the current one. The card does
   * not compare the two.
   */
  strikedPrice?: string;
  /**
   * Follows the price with no space between them, so the text has to bring its own: "/person"
   * works as it is, "per person" needs a leading space.
   */
  perPersonText?: string;
  paxNightText?: string;
  onClick?: () => void;
  /**
   * Applied after the shadow, so it can replace parts of it.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/** The height of the card's picture. */
export const dealPictureHeight = (width: number) => Math.round((width * 21) / 41);

/** A hotel or resort that costs less for a while. */
export function DealOfferCard({
  width,
  imgSource,
  thumbnailSource,
  defaultSource,
  title,
  location,
  hotelStarRating,
  tripAdvisorRating,
  bookingTime,
  offerPercent,
  offerText,
  priceSymbol = '',
  price,
  strikedPrice,
  perPersonText = '',
  paxNightText,
  onClick,
  containerStyle,
}: DealOfferCardProps) {
  // The Box around the discount pill is drawn even without a pill. It keeps two children in the
  // row, so `space-between` still pushes the price to the right edge.
  return (
    <Touchable
      activeOpacity={0.8}
      width={width}
      borderRadius={8}
      backgroundColor="surface"
      onPress={onClick}
      style={[shadow, containerStyle]}
    >
      <ProgressiveImage
        thumbnailSource={thumbnailSource}
        source={imgSource}
        fallbackSource={defaultSource}
        containerStyle={{
          width,
          height: dealPictureHeight(width),
          borderTopLeftRadius: 8,
          borderTopRightRadius: 8,
          backgroundColor: CONSTANT_shade5,
        }}
      />
      <Ribbon text={offerText} textProps={{ fontSize: 11 }} />
      <Column gap={8} paddingVertical={16} paddingHorizontal={16}>
        <Text variant="subheading" numberOfLines={1} color={CONSTANT_black1}>
          {title}
        </Text>
        <HotelRatingInfo tripAdvisorRating={tripAdvisorRating} stars={hotelStarRating} place={location} />
        {bookingTime ? (
          <Row alignItems="center" gap={8}>
            <Icon name="Calendar" width={14} fill={CONSTANT_shade2} />
            <Text fontSize={14} color={CONSTANT_black2}>
              {'Offer valid till '}
              <Text variant="semiBold" color={CONSTANT_black2}>
                {bookingTime}
              </Text>
            </Text>
          </Row>
        ) : null}
      </Column>
      <Box height={1} marginHorizontal={8} backgroundColor="neutral012" />
      <Row alignItems="center" justifyContent="space-between" padding={16}>
        <Box>
          {offerPercent ? (
            <Pill
              text={`${offerPercent}% off`}
              textProps={{ variant: 'semiBold', fontSize: 13, color: 'neutral001' }}
              backgroundColor="red002"
            />
          ) : null}
        </Box>
        <Column alignItems="flex-end" gap={4}>
          <Text fontSize={14} textAlign="right" color={CONSTANT_black2}>
            {paxNightText}
          </Text>
          <Text fontSize={13} color={CONSTANT_shade2}>
            {strikedPrice ? (
              <>
                <Text fontSize={14} textDecorationLine="line-through">
                  {priceSymbol}
                  {strikedPrice}
                </Text>{' '}
              </>
            ) : null}
            <Text variant="semiBold" fontSize={20} color={CONSTANT_black1}>
              {priceSymbol}
              {price}
            </Text>
            {perPersonText}
          </Text>
        </Column>
      </Row>
    </Touchable>
  );
}

/**
 * iOS draws the shadow from the `shadow…` values and Android from `elevation`, so a change of look
 * needs both. The picture rounds its own top corners because the card doesn't clip its content,
 * which on iOS would cut off the shadow.
 */
const shadow: ViewStyle = {
  shadowColor: '#1F263D',
  shadowOffset: { width: 0, height: 4 },
  shadowOpacity: 0.11,
  shadowRadius: 8,
  elevation: 10,
};
