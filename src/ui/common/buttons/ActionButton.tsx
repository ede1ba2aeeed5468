import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box, type BoxProps } from '#/ui/primitives/Box';
import { Pressable } from '#/ui/primitives/Pressable';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';

export interface ActionButtonProps {
  text: string;
  /** Also the colour of the icon and the border. */
  textColor: Color;
  /** The colour behind the text. */
  color?: Color;
  action?: () => void;
  /** Takes the place of `color` while a finger is on the button. Without it the button fades. */
  underlayColor?: string;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  hasBorder?: boolean;
  /** A glyph name of the app's icon font, drawn when it has a size too. */
  icon?: string;
  iconSize?: number;
  /** The icon follows the text instead of preceding it. */
  rightIcon?: boolean;
  /** Only looks like a button: something around it takes the press. */
  lightBoxMode?: boolean;
  disabled?: boolean;
}

/** A text button of a fixed size. */
export function ActionButton({
  text,
  textColor,
  color,
  action,
  underlayColor,
  textStyle,
  containerStyle,
  hasBorder = false,
  icon,
  iconSize,
  rightIcon = false,
  lightBoxMode = false,
  disabled = false,
}: ActionButtonProps) {
  const look: BoxProps = {
    flexDirection: rightIcon ? 'row-reverse' : 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    width: 160,
    height: 40,
    borderRadius: 4,
    backgroundColor: 'primary002',
    opacity: disabled ? 0.5 : 1,
    ...(hasBorder && { borderWidth: 1.2, borderColor: textColor }),
    style: [containerStyle, color !== undefined && { backgroundColor: color }],
  };
  const label = (
    <>
      {icon && iconSize ? <FontIcon name={icon} size={iconSize} color={textColor} /> : null}
      <Text
        variant="semiBold"
        fontSize={17}
        lineHeight={18}
        textAlign="center"
        numberOfLines={2}
        style={[textStyle, { color: textColor }]}
      >
        {text}
      </Text>
    </>
  );

  if (lightBoxMode) return <Box {...look}>{label}</Box>;
  return (
    <Pressable
      {...look}
      disabled={disabled}
      pressedStyle={underlayColor ? { backgroundColor: underlayColor } : undefined}
      onPress={action}
    >
      {label}
    </Pressable>
  );
}
