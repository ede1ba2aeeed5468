/*
 * Draws the content of a dialog that asks for an update: title, description, a button and, if
 * wanted, a line of support with a link. It neither opens nor closes anything itself, and presses
 * are handed to the caller.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { PrimaryButton } from '#/ui/common/buttons/PrimaryButton';
import { TextLink } from '#/ui/common/buttons/TextLink';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_black2, CONSTANT_shade1, CONSTANT_white1 } from '#/ui/tokens/colors';

export interface ForceUpdateModalContentProps {
  title?: string;
  /**
   * Cut off after three lines.
   */
  description?: string;
  buttonText?: string;
  buttonClickAction?: () => void;
  /** Shows `bottomText` and the link below the button. */
  enableSupport?: boolean;
  bottomText?: string;
  /** The link that follows `bottomText`. */
  linkText?: string;
  /**
   * Does nothing by default, so a link without an action can still be pressed.
   */
  linkClickAction?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Asks for an update of the app. */
export function ForceUpdateModalContent({
  title,
  description,
  buttonText,
  buttonClickAction,
  enableSupport = false,
  bottomText = '',
  linkText,
  linkClickAction = () => {},
  containerStyle,
}: ForceUpdateModalContentProps) {
  // The support line needs `enableSupport`, and the link in it needs a `linkText` as well. The
  // link stands inside the same `Text`, so that it wraps with the words before it. The space is
  // written out because JSX drops the white space around a line break.
  return (
    <Column
      alignItems="center"
      gap={12}
      paddingVertical={24}
      paddingHorizontal={32}
      borderRadius={8}
      backgroundColor={CONSTANT_white1}
      style={containerStyle}
    >
      <Text role="heading" variant="semiBold" fontSize={16} textAlign="center" color={CONSTANT_black1}>
        {title}
      </Text>
      <Text numberOfLines={3} variant="body" textAlign="center" color={CONSTANT_black2}>
        {description}
      </Text>
      <PrimaryButton
        text={buttonText}
        clickAction={buttonClickAction}
        buttonStyle={{ height: 44 }}
        buttonTextStyle={{ fontSize: 15 }}
      />
      {enableSupport && (
        <Text fontSize={13} textAlign="center" color={CONSTANT_shade1}>
          {bottomText}
          {linkText ? (
            <>
              {' '}
              <TextLink onPress={linkClickAction}>{linkText}</TextLink>
            </>
          ) : null}
        </Text>
      )}
    </Column>
  );
}
