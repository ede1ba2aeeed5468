/*
 * Wraps an optional icon and an optional text in a `Touchable` with the brand look. The caller's
 * styles are passed on as arrays, in which later entries win, so `containerStyle` prevails over
 * `buttonStyle`.
 */
import type { ReactElement } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Text } from '#/ui/primitives/Text';

import { Touchable } from './Touchable';

export interface PrimaryButtonProps {
  /**
   * Missing or empty, no text is drawn and the icon stands alone.
   */
  text?: string;
  clickAction?: () => void;
  /** Ignores presses, with the look unchanged. */
  disable?: boolean;
  /**
   * The icon goes before the text unless `position` is `right`, which reverses the row instead of
   * reordering the children.
   */
  icon?: { element?: ReactElement; position?: 'left' | 'right' };
  buttonStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Can override the inverse text colour, which an outlined button on a white background needs.
   */
  buttonTextStyle?: StyleProp<TextStyle>;
}

/** The call to action below forms and sheets, as wide as its place. */
export function PrimaryButton({
  text,
  clickAction,
  disable,
  icon,
  buttonStyle,
  containerStyle,
  buttonTextStyle,
}: PrimaryButtonProps) {
  return (
    <Touchable
      activeOpacity={0.8}
      disabled={disable}
      onPress={clickAction}
      flexDirection={icon?.position === 'right' ? 'row-reverse' : 'row'}
      alignItems="center"
      justifyContent="center"
      gap={8}
      height={56}
      paddingHorizontal={24}
      borderRadius={4}
      backgroundColor="brand"
      style={[buttonStyle, containerStyle]}
    >
      {icon?.element}
      {text ? (
        <Text
          variant="semiBold"
          fontSize={17}
          textAlign="center"
          color="textInverse"
          numberOfLines={2}
          style={buttonTextStyle}
        >
          {text}
        </Text>
      ) : null}
    </Touchable>
  );
}
