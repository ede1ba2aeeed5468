/*
 * Draws a card with the traveller's picture in the top left corner and, to its right, the review,
 * the name and a sentence about the trip. The picture is taken out of the layout, and the text
 * column keeps clear of it by a margin of the same width. All sizes come from the window's width
 * when the module loads, so they must be changed as a set.
 */
import dayjs from 'dayjs';
import type { StyleProp, ViewStyle } from 'react-native';

import { WINDOW_WIDTH } from '#/features/shared/packageCards/cardSizes';
import { Touchable } from '#/ui/common/buttons/Touchable';
import type { PictureSource } from '#/ui/common/images/pictures';
import { ProgressiveImage } from '#/ui/common/images/ProgressiveImage';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_shade1, CONSTANT_shade5 } from '#/ui/tokens/colors';
import { CONSTANT_shortMonthAndYear } from '#/ui/tokens/dateFormats';

/**
 * A third of the window, roughly: 400 gives 132.
 */
export const TESTIMONIAL_USER_IMAGE_WIDTH = Math.round(WINDOW_WIDTH * 0.33);
/**
 * Slightly taller than wide: 132 gives 137.5, which is rounded to 138.
 */
export const TESTIMONIAL_USER_IMAGE_HEIGHT = Math.round((TESTIMONIAL_USER_IMAGE_WIDTH * 25) / 24);

/**
 * Leaves 48 of the window free. At 400 the card is 352 wide and at least 202.4 high; longer texts
 * make it grow.
 */
const WIDTH = WINDOW_WIDTH - 48;

interface TestimonialCardProps {
  /** The traveller's picture. */
  image?: PictureSource;
  thumbnail?: PictureSource;
  fallbackImage?: PictureSource;
  /**
   * Cut after three lines.
   */
  reviewText?: string;
  name?: string;
  tripType?: string;
  region?: string;
  /** When the trip began. */
  date?: string | number;
  action?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** What a traveller says about a trip. */
export function TestimonialCard({
  image = {},
  thumbnail,
  fallbackImage,
  reviewText = '',
  name = '',
  tripType = '',
  region = '',
  date,
  action,
  containerStyle,
}: TestimonialCardProps) {
  // The sentence needs all three parts, since one with a gap would read badly, and dayjs takes an
  // undefined date for the present moment. If a part is missing the line stays blank. 'Honeymoon'
  // and 'Bali' give 'Honeymoon trip to Bali in', followed by the formatted date.
  const trip =
    tripType && region && date
      ? `${tripType} trip to ${region} in ${dayjs(date).format(CONSTANT_shortMonthAndYear)}`
      : '';
  return (
    <Touchable
      activeOpacity={0.8}
      width={WIDTH}
      minHeight={(WIDTH * 23) / 40}
      borderWidth={1}
      borderRadius={8}
      borderColor={CONSTANT_shade5}
      backgroundColor="surface"
      overflow="hidden"
      onPress={action}
      style={containerStyle}
    >
      <ProgressiveImage
        thumbnailSource={thumbnail}
        source={image}
        fallbackSource={fallbackImage}
        containerStyle={portrait}
      >
        <Box flex={1} backgroundColor="rgba(229, 249, 243, 0.15)" />
      </ProgressiveImage>
      <Column
        flex={1}
        justifyContent="center"
        gap={8}
        marginLeft={TESTIMONIAL_USER_IMAGE_WIDTH}
        paddingVertical={16}
        paddingHorizontal={12}
      >
        <Text variant="semiBold" numberOfLines={3} fontSize={18} lineHeight={24} color={CONSTANT_black1}>
          {reviewText}
        </Text>
        <Text variant="semiBold" numberOfLines={1} fontSize={13} color={CONSTANT_black1}>
          {name}
        </Text>
        <Text numberOfLines={2} fontSize={13} color={CONSTANT_shade1}>
          {trip}
        </Text>
      </Column>
    </Touchable>
  );
}

/**
 * Being absolute, the picture doesn't stretch the card. The large radius on one corner gives it a
 * curved edge towards the texts, and the card's hidden overflow trims it to the outer corner.
 */
const portrait: ViewStyle = {
  position: 'absolute',
  top: 0,
  left: 0,
  width: TESTIMONIAL_USER_IMAGE_WIDTH,
  height: TESTIMONIAL_USER_IMAGE_HEIGHT,
  borderBottomRightRadius: 125,
};
