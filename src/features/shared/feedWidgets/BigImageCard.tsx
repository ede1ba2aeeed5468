/*
 * Draws a picture card for a feed and follows its link when tapped. The layers lie in the order in
 * which they are written: shimmer, picture, gradient, texts, ribbon, so each covers the ones
 * before it. The picture's `onLoad` clears the one piece of state, which takes the shimmer away. A
 * tap goes through `open`, which treats links to the listing page differently before it hands over
 * to `openFromWidget`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { recordEvent } from '#/foundation/analytics/recordEvent';
import { EVENT_PACKAGES_DESTINATION_CLICKED } from '#/foundation/constants/analyticsEvents';
import { SCREEN_LISTING_PAGE } from '#/foundation/constants/routeNames';
import type { BigImageCardData } from '#/stores/records/TripFeedWidget';
import { Animation } from '#/ui/animations/Animation';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Ribbon } from '#/ui/primitives/Ribbon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_SHIMMER_LOADER } from '#/ui/tokens/animations';
import { CONSTANT_darkGradient, CONSTANT_shade3, CONSTANT_thirdColor } from '#/ui/tokens/colors';

import { boxGradient } from './boxGradient';
import { openFromWidget, type FeedWidgetProps } from './openFromWidget';

export interface BigImageCardProps extends FeedWidgetProps, BigImageCardData {
  /** For screen readers, where the card has no title. */
  label?: string;
  titleStyle?: StyleProp<TextStyle>;
  /**
   * Has an effect only with a non-empty `type`, as the small text above the title is otherwise
   * left out.
   */
  typeStyle?: StyleProp<TextStyle>;
}

/** A tall picture with its title at the bottom. */
export function BigImageCard({
  title,
  image,
  link,
  modalData,
  type,
  icon,
  iconText,
  gradient = CONSTANT_darkGradient,
  noGradient = false,
  ribbonProps,
  edgeCard = false,
  width,
  height = 320,
  containerStyle,
  label,
  titleStyle,
  typeStyle,
  widgetName,
  callback,
}: BigImageCardProps) {
  // Nothing sets this back to true, so a mounted card that gets another `image` shows no second
  // shimmer. Until `onLoad` is called, the shimmer goes on.
  const [isLoading, setIsLoading] = useState(true);

  function open() {
    const isListing = link === SCREEN_LISTING_PAGE;
    if (isListing && widgetName) {
      // `modalData` may be missing, and the empty object then gives an undefined `slug` instead of
      // an error.
      const { slug } = (modalData ?? {}) as { slug?: string };
      recordEvent(EVENT_PACKAGES_DESTINATION_CLICKED.name, { section: widgetName, slug });
    }
    // For a listing link the name is held back here, whether or not the event above was recorded.
    // With any other link it is passed on and nothing is recorded in this function.
    openFromWidget({ widgetName: isListing ? undefined : widgetName, callback }, { link, modalData });
  }

  // Later entries of a style array win, so `height`, 320 unless given, beats a height in
  // `containerStyle`. An `iconText` shows only beside an icon, and there even 0 is drawn, since
  // just undefined is left out.
  return (
    <Touchable
      aria-label={label}
      activeOpacity={0.8}
      marginHorizontal={24}
      borderRadius={edgeCard ? 0 : 12}
      overflow="hidden"
      onPress={open}
      style={[containerStyle, { width, height }]}
    >
      {isLoading && (
        <Box position="absolute" inset={0}>
          <Animation source={CONSTANT_SHIMMER_LOADER} loop resizeMode="cover" />
        </Box>
      )}
      <SmartImage source={image} onLoad={() => setIsLoading(false)} style={StyleSheet.absoluteFill} />
      {!noGradient && <LinearGradient {...boxGradient(gradient)} style={StyleSheet.absoluteFill} />}
      <Column flex={1} justifyContent="flex-end" gap={4} padding={16}>
        {type ? (
          <Text variant="smallStrong" color={CONSTANT_shade3} style={typeStyle}>
            {type}
          </Text>
        ) : null}
        <Row alignItems="flex-end" gap={16}>
          <Text
            role={title ? 'heading' : undefined}
            variant="title"
            flex={1}
            numberOfLines={2}
            color="textInverse"
            style={titleStyle}
          >
            {title}
          </Text>
          {icon ? (
            <Column alignItems="center" gap={2} minWidth={32}>
              <FontIcon name={icon} size={26} color={CONSTANT_thirdColor} />
              {iconText === undefined ? null : (
                <Text variant="small" color="textInverse">
                  {iconText}
                </Text>
              )}
            </Column>
          ) : null}
        </Row>
      </Column>
      {ribbonProps ? <Ribbon textProps={{ fontSize: 11 }} {...ribbonProps} /> : null}
    </Touchable>
  );
}
