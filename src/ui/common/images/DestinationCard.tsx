/*
 * Draws a pressable picture with its name on a shaded lower edge, and an insignia over it while
 * selected. The card keeps no selection of its own: the caller changes `isSelected` in answer to
 * `onPress`. That prop also sets the role, which is a plain button when undefined and a checkbox
 * when true or false.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Picture } from '#/platform/media/Picture';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Entrance } from '#/ui/motion/Entrance';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_darkOverlayAlpha } from '#/ui/tokens/colors';
import { CONSTANT_qlmHappyInsignia } from '#/ui/tokens/images';

import { getImgixUrl } from './getImgixUrl';
import type { PicturePriority } from './pictures';
import { PortraitImage } from './PortraitImage';

interface DestinationCardProps {
  name?: string;
  /** The picture's address. */
  imageSource?: string;
  portraitImageHeight?: number;
  priority?: PicturePriority;
  /** Left out where the card can't be selected. */
  isSelected?: boolean;
  onPress: () => void;
  /**
   * Goes to the touchable around everything; the picture's height comes from
   * `portraitImageHeight`.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/** A tall picture of a place. */
export function DestinationCard({
  name,
  imageSource,
  portraitImageHeight = 200,
  priority,
  isSelected,
  onPress,
  containerStyle,
}: DestinationCardProps) {
  // A height of 180.6 gives 'h=181&crop=fit'. Picture and thumbnail share this part, so that one
  // fades in over the other with the same crop.
  const imgFactor = `h=${Math.round(portraitImageHeight)}&crop=fit`;

  // Later children lie over earlier ones: the shade covers the picture's lower edge, and the
  // selection overlay covers the name too. The insignia has an empty label, as `aria-checked`
  // already tells of the selection.
  return (
    <Touchable
      role={isSelected === undefined ? 'button' : 'checkbox'}
      aria-checked={isSelected}
      aria-label={name}
      activeOpacity={0.8}
      borderRadius={8}
      overflow="hidden"
      style={containerStyle}
      onPress={onPress}
    >
      <PortraitImage
        imageSource={getImgixUrl({ src: imageSource, imgFactor })}
        thumbnailSource={getImgixUrl({ src: imageSource, imgFactor, DPR: 0.02 })}
        priority={priority}
        containerStyle={{ height: portraitImageHeight }}
      />
      {name ? (
        <LinearGradient
          colors={[CONSTANT_darkOverlayAlpha(0), CONSTANT_darkOverlayAlpha(0.6)]}
          style={styles.shade}
        >
          <Text variant="subheading" numberOfLines={2} color="textInverse">
            {name}
          </Text>
        </LinearGradient>
      ) : null}
      <Entrance isShown={isSelected === true} duration={300} distance={0} style={styles.overlay}>
        <Picture
          source={CONSTANT_qlmHappyInsignia()}
          contentFit="contain"
          accessibilityLabel=""
          style={styles.insignia}
        />
      </Entrance>
    </Touchable>
  );
}

/**
 * `shade` has no `top`, so it is as tall as the name and its padding. The larger `paddingTop` lets
 * the gradient begin above the text.
 */
const styles = StyleSheet.create({
  shade: { position: 'absolute', right: 0, bottom: 0, left: 0, padding: 12, paddingTop: 32 },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: CONSTANT_darkOverlayAlpha(0.7),
  },
  insignia: { width: 36, height: 60 },
});
