/*
 * Draws a pressable tile of fixed size, its small uppercase line at the top and its title at the
 * bottom, pushed apart by the space between them.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { Touchable } from '#/ui/common/buttons/Touchable';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black2 } from '#/ui/tokens/colors';

/**
 * The height is fixed as well, at 172, so the padding of 16 leaves the texts an area of 114 by
 * 140.
 */
export const BLOCK_CARD_WIDTH = 146;

interface BlockCardProps {
  smallTitle?: string;
  title?: string;
  /**
   * Both texts keep the inverse text colour whatever is passed here, so the background has to
   * contrast with it.
   */
  bgColor?: Color;
  action?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A coloured tile with nothing but text. */
export function BlockCard({
  smallTitle,
  title,
  bgColor = CONSTANT_black2,
  action,
  containerStyle,
}: BlockCardProps) {
  return (
    <Touchable
      activeOpacity={0.8}
      justifyContent="space-between"
      width={BLOCK_CARD_WIDTH}
      height={172}
      padding={16}
      borderRadius={8}
      backgroundColor={bgColor}
      onPress={action}
      style={containerStyle}
    >
      <Text variant="semiBold" fontSize={11} lineHeight={14} textTransform="uppercase" color="textInverse">
        {smallTitle}
      </Text>
      <Text variant="subheading" numberOfLines={3} color="textInverse">
        {title}
      </Text>
    </Touchable>
  );
}
