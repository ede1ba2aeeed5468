import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '#/ui/common/buttons/Touchable';
import { SmartImage, type SmartImageProps } from '#/ui/common/images/SmartImage';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_elevationFive } from '#/ui/tokens/layout';

interface MaritalStatusCardProps {
  /** The status as the back end names it, such as "COUPLE". */
  text?: string;
  /** The picture's URL. */
  imageSource?: string;
  isSelected?: boolean;
  onPress?: () => void;
  maritalStatusCardWidth?: number;
  maritalStatusCardHeight?: number;
  containerStyle?: StyleProp<ViewStyle>;
  imageStyle?: SmartImageProps['style'];
}

const EMOJIS: Readonly<Record<string, string>> = { COUPLE: '❤️', FAMILY: '👪', FRIENDS: '🎉', SOLO: '😎' };

/** Shows with whom one can travel: as a shadow until it is chosen. */
export function MaritalStatusCard({
  text = '',
  imageSource = '',
  isSelected = false,
  onPress,
  maritalStatusCardWidth,
  maritalStatusCardHeight,
  containerStyle,
  imageStyle,
}: MaritalStatusCardProps) {
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      activeOpacity={0.8}
      alignItems="center"
      justifyContent="center"
      gap={16}
      width={maritalStatusCardWidth}
      height={maritalStatusCardHeight}
      marginBottom={8}
      borderRadius={4}
      backgroundColor="surface"
      style={[CONSTANT_elevationFive, containerStyle]}
      onPress={onPress}
    >
      <Text fontSize={22} lineHeight={28} position="absolute" top={10} left={12}>
        {EMOJIS[text]}
      </Text>
      <SmartImage
        source={{ uri: imageSource }}
        tintColor={isSelected ? undefined : SHADOW}
        style={[styles.picture, imageStyle]}
      />
      <Text fontSize={16} color="neutral008" textTransform="capitalize">
        {text}
      </Text>
    </Touchable>
  );
}

const SHADOW = '#E5E5E5';

const styles = StyleSheet.create({ picture: { width: '75%', aspectRatio: 136 / 98 } });
