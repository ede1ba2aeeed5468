/*
 * Draws one tappable story picture inside a gradient ring, with its name on a single line below.
 * The position in the row decides how urgently the picture loads: indexes 0 to 4 get high
 * priority, and later ones normal.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { sizedPicture } from '#/features/shared/packageCards/sizedPicture';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { ProgressiveImage } from '#/ui/common/images/ProgressiveImage';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_shade5, CONSTANT_white, theme } from '#/ui/tokens/colors';

interface StoryCircleProps {
  image: string;
  name: string;
  /** Its position in the row. */
  index: number;
  textColor?: Color;
  onPress: () => void;
}

/** How many circles fit on a screen. */
const SEEN_FIRST = 5;

const { primary002, primary004 } = theme.colors;

export function StoryCircle({ image, name, index, textColor = 'primary004', onPress }: StoryCircleProps) {
  // Gives a thumbnail and a full image of the same picture, so something can be shown while the
  // larger one loads.
  const picture = sizedPicture(image, { width: 80, height: 80 });
  return (
    <Touchable alignItems="center" gap={6} width={78} onPress={onPress}>
      <LinearGradient colors={[primary004, primary002]} locations={[0, 0.6]} style={styles.ring}>
        <ProgressiveImage
          thumbnailSource={picture.thumbnail}
          source={picture.image}
          priority={index < SEEN_FIRST ? 'high' : 'normal'}
          containerStyle={styles.picture}
        />
      </LinearGradient>
      <Text numberOfLines={1} variant="small" textAlign="center" color={textColor}>
        {name}
      </Text>
    </Touchable>
  );
}

/**
 * The radii are half the outer sizes, which keeps both shapes round: 72 / 2 = 36 for the picture,
 * and (72 + 2 × 2) / 2 = 38 for the ring. Change size, padding and radius together.
 */
const styles = StyleSheet.create({
  ring: { padding: 2, borderRadius: 38 },
  picture: {
    width: 72,
    height: 72,
    borderWidth: 2,
    borderRadius: 36,
    borderColor: CONSTANT_white,
    backgroundColor: CONSTANT_shade5,
  },
});
