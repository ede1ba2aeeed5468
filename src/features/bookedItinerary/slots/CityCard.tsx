/*
 * Draws a banner for a city: its picture under a dark gradient, an optional strip of text at the
 * top, the city's name on a shape at the bottom left and a button at the bottom right. It holds no
 * state and reads no store; the caller supplies the texts and decides what the button does.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { boxGradient } from '#/features/shared/feedWidgets/boxGradient';
import { Picture } from '#/platform/media/Picture';
import { Touchable } from '#/ui/common/buttons/Touchable';
import type { PictureSource } from '#/ui/common/images/pictures';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import {
  CONSTANT_black1,
  CONSTANT_darkGradient,
  CONSTANT_secondColor,
  CONSTANT_white,
} from '#/ui/tokens/colors';
import { CONSTANT_locationIcon } from '#/ui/tokens/glyphNames';
import { CONSTANT_headerBackgroundShape } from '#/ui/tokens/images';

export interface CityCardProps {
  cityImage?: PictureSource;
  /** How the travellers get there. */
  activityText: string;
  /**
   * Kept to one line in a fixed width of 129.75, so a long name is cut off.
   */
  cityName: string;
  /** Called by the button "Explore Places". */
  action: () => void;
  /**
   * Goes to the outer box, which has a fixed height of 152; EnteredCity uses it for the space
   * above and below.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/** A city that the travellers come to. */
export function CityCard({ cityImage, activityText, cityName, action, containerStyle }: CityCardProps) {
  // Later children are drawn over earlier ones, so the picture and the gradient must come first or
  // they would cover the texts. Both are positioned absolutely and take up no room, which leaves
  // the strip at the top edge. An empty activityText leaves out the strip altogether, not just its
  // text.
  return (
    <Box height={152} backgroundColor="neutral012" style={containerStyle}>
      <SmartImage source={cityImage} style={StyleSheet.absoluteFill} />
      <LinearGradient {...boxGradient(CONSTANT_darkGradient)} style={StyleSheet.absoluteFill} />
      {activityText ? (
        <Box height={16} backgroundColor={CONSTANT_secondColor}>
          <Text variant="caption" textAlign="center" numberOfLines={1} color={CONSTANT_black1}>
            {activityText}
          </Text>
        </Box>
      ) : null}
      <Box position="absolute" bottom={0} left={0} justifyContent="center" width={181.25} height={47.5}>
        <Picture
          source={CONSTANT_headerBackgroundShape}
          contentFit="fill"
          accessibilityLabel=""
          style={StyleSheet.absoluteFill}
        />
        <Text variant="title" width={129.75} marginLeft={24} numberOfLines={1} color={CONSTANT_black1}>
          {cityName}
        </Text>
      </Box>
      <Touchable
        position="absolute"
        right={24}
        bottom={12}
        flexDirection="row"
        alignItems="center"
        gap={4}
        onPress={action}
      >
        <FontIcon name={CONSTANT_locationIcon} size={16} color={CONSTANT_white} />
        <Text variant="semiBold" color="textInverse">
          Explore Places
        </Text>
      </Touchable>
    </Box>
  );
}
