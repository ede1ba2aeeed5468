/*
 * Fills the room between the header and the bottom inset with a centred picture, title, text and
 * button. Each of the four is left out when its prop is missing or empty, so one component serves
 * screens with any mix of them. It holds no state, and a press on the button goes straight to the
 * caller.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { useWindowSize } from '#/platform/display/window';
import { ActionButton, type ActionButtonProps } from '#/ui/common/buttons/ActionButton';
import type { PictureSource } from '#/ui/common/images/pictures';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_black2 } from '#/ui/tokens/colors';
import { layoutConstants } from '#/ui/tokens/layout';

import { useEdgeInsets } from './useEdgeInsets';

export interface EmptyPlaceholderProps {
  image?: PictureSource;
  title?: string;
  body?: string;
  /** Without it there is no button. */
  buttonText?: string;
  buttonAction?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  bodyTextStyle?: StyleProp<TextStyle>;
  buttonContainerStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  /**
   * Spread after the other props of the button, so a `text`, `action` or `containerStyle` in here
   * replaces the one set through the separate props.
   */
  buttonProps?: Partial<ActionButtonProps>;
}

/** Fills a screen below its header that has nothing to list. */
export function EmptyPlaceholder({
  image,
  title,
  body,
  buttonText,
  buttonAction,
  containerStyle,
  titleStyle,
  bodyTextStyle,
  buttonContainerStyle,
  buttonTextStyle,
  buttonProps,
}: EmptyPlaceholderProps) {
  const { width, height } = useWindowSize();
  const { top, bottom } = useEdgeInsets();
  // The height is worked out from the window and doesn't depend on the parent. With a window of
  // 800, a header of 56 and insets of 40 and 20, it is 684. The picture is wider than the padding
  // allows for: in a window 400 wide it takes 352 where the text has 320, and being centred it
  // reaches 16 into the padding on either side.
  return (
    <Column
      alignItems="center"
      justifyContent="center"
      width={width}
      height={height - layoutConstants.headerHeight - top - bottom}
      paddingHorizontal={40}
      backgroundColor="surface"
      style={containerStyle}
    >
      {image ? (
        <SmartImage source={image} resizeMode="contain" style={{ width: width - 48, height: height / 4 }} />
      ) : null}
      {title ? (
        <Text
          role="heading"
          variant="title"
          marginVertical={8}
          textAlign="center"
          color={CONSTANT_black1}
          style={titleStyle}
        >
          {title}
        </Text>
      ) : null}
      {body ? (
        <Text fontSize={15} lineHeight={18} textAlign="center" color={CONSTANT_black2} style={bodyTextStyle}>
          {body}
        </Text>
      ) : null}
      {buttonText ? (
        <ActionButton
          text={buttonText}
          textColor={CONSTANT_black2}
          color="transparent"
          hasBorder
          action={buttonAction}
          containerStyle={[{ marginTop: 8 }, buttonContainerStyle]}
          textStyle={buttonTextStyle}
          {...buttonProps}
        />
      ) : null}
    </Column>
  );
}
