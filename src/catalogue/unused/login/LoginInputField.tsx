/*
 * Puts an icon before a text input, on a row whose underline shows an error. Props that aren't
 * named here go to the input after its defaults, so a caller can replace the height or the font
 * size.
 */
import type { Ref } from 'react';
import type { StyleProp, TextInput as NativeTextInput, ViewStyle } from 'react-native';

import { FontIcon } from '#/ui/fonts/FontIcon';
import { TextInput, type TextInputProps } from '#/ui/primitives/TextInput';
import { CONSTANT_shade1 } from '#/ui/tokens/colors';

import { UnderlinedRow } from './UnderlinedRow';

interface LoginInputFieldProps extends TextInputProps {
  /** A glyph name of the app's icon font. */
  icon?: string;
  hasError?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Reaches the input itself, not the row, so a parent can focus it.
   */
  textInputRef?: Ref<NativeTextInput>;
}

export function LoginInputField({
  icon,
  hasError,
  containerStyle,
  textInputRef,
  ...inputProps
}: LoginInputFieldProps) {
  return (
    <UnderlinedRow hasError={hasError} style={containerStyle}>
      <FontIcon name={icon} size={24} color={CONSTANT_shade1} />
      <TextInput ref={textInputRef} flex={1} height={48} fontSize={17} outlineWidth={0} {...inputProps} />
    </UnderlinedRow>
  );
}
