/*
 * Draws a card with a picture area above a title and an optional text. A tap calls `action` if
 * there is one, and otherwise sends the link and its data through `openFromWidget`. A `videoLink`
 * both puts a play mark on the picture and travels along in that data.
 */
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import type { InfoCardData } from '#/stores/records/TripFeedWidget';
import { Touchable } from '#/ui/common/buttons/Touchable';
import type { PictureSource } from '#/ui/common/images/pictures';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_shade5, CONSTANT_white } from '#/ui/tokens/colors';

import { CARD_SHADOW } from './cardShadow';
import { openFromWidget, type FeedWidgetProps } from './openFromWidget';

/**
 * `image` is taken out of the stored data's type so that it can be declared anew as a
 * `PictureSource`.
 */
export interface InfoCardProps extends FeedWidgetProps, Omit<InfoCardData, 'image'> {
  image?: PictureSource;
  /** Styles the box around the texts below the picture. */
  boxContentStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /** Called by a tap, in place of following the link. */
  action?: () => void;
}

/** A picture with a text, or the cover of a film. */
export function InfoCard({
  title,
  content,
  image,
  link,
  modalData,
  videoLink,
  action,
  containerStyle,
  boxContentStyle,
  titleStyle,
  ...widget
}: InfoCardProps) {
  // `modalData` is spread last, so a `videoLink` of its own wins over the card's. For example, a
  // card with `videoLink` "a" and `modalData` { id: 1 } passes on { videoLink: "a", id: 1 }.
  const open = () => openFromWidget(widget, { link, modalData: { videoLink, ...modalData } });
  // With an `action`, `openFromWidget` isn't called at all, so the widget's `callback` isn't
  // passed on either. The picture area keeps its 160 in height without an image and then shows its
  // background colour.
  return (
    <Touchable
      activeOpacity={0.8}
      marginHorizontal={24}
      borderRadius={5}
      backgroundColor="surface"
      boxShadow={CARD_SHADOW}
      onPress={action ?? open}
      style={containerStyle}
    >
      <Box alignItems="center" justifyContent="center" height={160} style={styles.picture}>
        {image ? <SmartImage source={image} style={StyleSheet.absoluteFill} /> : null}
        {videoLink ? <PlayMark /> : null}
      </Box>
      <Column gap={8} padding={16} style={boxContentStyle}>
        <Text
          role="heading"
          fontSize={20}
          lineHeight={24}
          numberOfLines={2}
          color={CONSTANT_black1}
          style={titleStyle}
        >
          {title}
        </Text>
        {content ? (
          <Text fontSize={15} lineHeight={18} color={CONSTANT_black1}>
            {content}
          </Text>
        ) : null}
      </Column>
    </Touchable>
  );
}

/**
 * The radius is half of the side, which makes the box a circle.
 */
function PlayMark() {
  return (
    <Box
      alignItems="center"
      justifyContent="center"
      width={48}
      height={48}
      borderRadius={24}
      backgroundColor="rgba(0, 0, 0, 0.5)"
    >
      <Svg width={20} height={20} viewBox="0 0 20 20">
        <Path d="M5 2.5v15L18 10z" fill={CONSTANT_white} />
      </Svg>
    </Box>
  );
}

/**
 * The card doesn't clip its children, so the picture area rounds its own upper corners. Its radius
 * has to match the card's 5.
 */
const styles = StyleSheet.create({
  picture: {
    borderTopLeftRadius: 5,
    borderTopRightRadius: 5,
    overflow: 'hidden',
    backgroundColor: CONSTANT_shade5,
  },
});
