/*
 * Draws a tappable tile that is split by height into a picture and a band with a one-line title.
 * It keeps no state and knows nothing of links: the caller's `action` is the whole effect of a
 * tap.
 */
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { Touchable } from '#/ui/common/buttons/Touchable';
import type { PictureSource } from '#/ui/common/images/pictures';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Box } from '#/ui/primitives/Box';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_black2 } from '#/ui/tokens/colors';

import { CARD_SHADOW } from './cardShadow';

export interface CarouselTileProps {
  title: string;
  image?: PictureSource;
  action: () => void;
  width?: number;
  /**
   * The height of picture and band together. The default of 132 gives 99 to the picture and 33 to
   * the band.
   */
  height?: number;
  textStyle?: StyleProp<TextStyle>;
  /** The colour of the band behind the title. */
  backdropColor?: Color;
}

/** A picture with its title in a band below it. */
export function CarouselTile({
  title,
  image,
  action,
  width = 152,
  height = 132,
  textStyle,
  backdropColor = CONSTANT_black1,
}: CarouselTileProps) {
  return (
    <Touchable
      width={width}
      height={height}
      marginVertical={4}
      borderRadius={5}
      overflow="hidden"
      boxShadow={CARD_SHADOW}
      onPress={action}
    >
      <SmartImage source={image} style={styles.picture} />
      <Box height="25%" justifyContent="center" paddingHorizontal={8} backgroundColor={backdropColor}>
        <Text variant="smallStrong" numberOfLines={1} color={CONSTANT_black2} style={textStyle}>
          {title}
        </Text>
      </Box>
    </Touchable>
  );
}

/**
 * Must add up to 100% with the band's 25%, or the tile shows a gap or cuts off the band.
 */
const styles = StyleSheet.create({ picture: { height: '75%' } });
