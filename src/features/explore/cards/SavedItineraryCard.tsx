/*
 * Draws a row with a round picture on the left and, beside it, the time of the last edit, the
 * title and the route through the cities. The whole row is a link that runs action, and an
 * optional menu button inside it runs a handler of its own. The card keeps no state: whether it
 * counts as unread and whether it has a menu is up to the caller.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { RouteList, type RouteListProps } from '#/features/shared/packageCards/RouteList';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { ProgressiveImage } from '#/ui/common/images/ProgressiveImage';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import {
  CONSTANT_black1,
  CONSTANT_eighteenthColor,
  CONSTANT_shade1,
  CONSTANT_shade5,
} from '#/ui/tokens/colors';
import { CONSTANT_moreOptionsHorizIcon } from '#/ui/tokens/glyphNames';

export const SAVED_ITINERARY_IMAGE_WIDTH = 70;
export const SAVED_ITINERARY_IMAGE_HEIGHT = 70;

interface SavedItineraryCardProps {
  /** The pictures' URLs. */
  image?: string;
  /**
   * Given to the picture as the source of its thumbnail, next to the full image.
   */
  thumbnail?: string;
  /**
   * Finished text: no date is formatted here, the line is only put in capitals and cut to one
   * line.
   */
  lastEdited?: string;
  title?: string;
  /**
   * Left out or empty, the route isn't drawn at all, so no gap is left below the title.
   */
  cities?: RouteListProps['cities'];
  /**
   * Changes nothing but the background colour.
   */
  isUnread?: boolean;
  /** Shows a menu button. */
  moreOptions?: boolean;
  /**
   * Matters only together with moreOptions, since the button isn't drawn without it. The button
   * lies within the card, and React Native gives a touch to the innermost view that responds to
   * it, so opening the menu doesn't follow the card's link too.
   */
  moreOptionsAction?: () => void;
  action?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** An itinerary that the user has begun. */
export function SavedItineraryCard({
  image,
  thumbnail,
  lastEdited,
  title,
  cities = [],
  isUnread = false,
  moreOptions = false,
  moreOptionsAction,
  action,
  containerStyle,
}: SavedItineraryCardProps) {
  // The text column takes what the picture leaves. In a card 343 wide, borders, padding, picture
  // and gap use 2, 32, 70 and 16, so 223 remain for the texts.
  return (
    <Touchable
      role="link"
      activeOpacity={0.8}
      flexDirection="row"
      gap={16}
      marginTop={16}
      padding={16}
      borderWidth={1}
      borderRadius={12}
      borderColor="divider"
      backgroundColor={isUnread ? CONSTANT_eighteenthColor : 'neutral001'}
      onPress={action}
      style={containerStyle}
    >
      <ProgressiveImage
        thumbnailSource={{ uri: thumbnail }}
        source={{ uri: image }}
        containerStyle={picture}
      />
      <Column flex={1} justifyContent="center" gap={4}>
        <Row alignItems="center" justifyContent="space-between" gap={8}>
          <Text
            variant="semiBold"
            numberOfLines={1}
            fontSize={11}
            lineHeight={14}
            textTransform="uppercase"
            color={CONSTANT_shade1}
          >
            {lastEdited}
          </Text>
          {moreOptions && (
            <Touchable aria-label="More options" onPress={moreOptionsAction}>
              <FontIcon name={CONSTANT_moreOptionsHorizIcon} size={20} color={CONSTANT_shade1} />
            </Touchable>
          )}
        </Row>
        <Text variant="subheading" color={CONSTANT_black1}>
          {title}
        </Text>
        {cities.length > 0 && (
          <RouteList
            cities={cities}
            containerStyle={{ marginBottom: 0 }}
            routeListTextStyle={{ marginHorizontal: 6, fontSize: 12 }}
          />
        )}
      </Column>
    </Touchable>
  );
}

/**
 * Half the width as the radius, here 35, makes a circle only while width and height are equal;
 * change both sizes together.
 */
const picture = {
  width: SAVED_ITINERARY_IMAGE_WIDTH,
  height: SAVED_ITINERARY_IMAGE_HEIGHT,
  borderRadius: SAVED_ITINERARY_IMAGE_WIDTH / 2,
  backgroundColor: CONSTANT_shade5,
};
