/*
 * Draws a square, tappable picture with a gradient and up to two texts over it. The caller
 * supplies both the colour and the action, so the box holds no state and follows no link itself.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { Touchable } from '#/ui/common/buttons/Touchable';
import type { PictureSource } from '#/ui/common/images/pictures';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Text } from '#/ui/primitives/Text';

import { boxGradient } from './boxGradient';

export interface GradientBoxData {
  title: string;
  /** A small text above the title. */
  helpText?: string;
  image?: PictureSource;
  action: () => void;
}

/**
 * The colour is required here, while the carousels accept data without one and fill it in with
 * `colorOfBox`.
 */
interface GradientBoxProps extends GradientBoxData {
  /** Written as "rgba(…)", so that it can fade. */
  gradientColor: string;
  size?: number;
}

/** A square picture with its title in the lower left corner. */
export function GradientBox({ title, helpText, image, action, gradientColor, size = 160 }: GradientBoxProps) {
  // Picture and gradient fill the square without taking part in the layout, so `flex-end` moves
  // the texts alone. The gradient must stay between picture and texts to tint the one and not the
  // other.
  return (
    <Touchable
      activeOpacity={0.9}
      justifyContent="flex-end"
      width={size}
      height={size}
      padding={12}
      borderRadius={5}
      overflow="hidden"
      onPress={action}
    >
      <SmartImage source={image} style={StyleSheet.absoluteFill} />
      <LinearGradient {...boxGradient(gradientColor)} style={StyleSheet.absoluteFill} />
      {helpText ? (
        <Text variant="smallStrong" numberOfLines={1} color="textInverse">
          {helpText}
        </Text>
      ) : null}
      <Text variant="title" numberOfLines={3} color="textInverse">
        {title}
      </Text>
    </Touchable>
  );
}
