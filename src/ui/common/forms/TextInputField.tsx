/*
 * Places a text input, with an optional element before it, inside the shared field frame. The
 * props are split in two: those of the frame are passed on by name, and the rest go to the input.
 */
import type { ReactNode, Ref } from 'react';
import type { StyleProp, TextInput as NativeTextInput, TextStyle } from 'react-native';

import { TextInput, type TextInputProps } from '#/ui/primitives/TextInput';
import { CONSTANT_black1, CONSTANT_shade3 } from '#/ui/tokens/colors';

import { FieldFrame, type FieldFrameProps } from './FieldFrame';

export interface TextInputFieldProps extends FieldFrameProps, Omit<TextInputProps, 'ref' | 'style'> {
  /** Stands before the text, on the same line. */
  prefix?: ReactNode;
  textInputRef?: Ref<NativeTextInput>;
  textInputStyle?: StyleProp<TextStyle>;
}

/** An underlined text field. Other props are those of the text input. */
export function TextInputField({
  label,
  hasError,
  secondaryText,
  secondaryTextAction,
  containerStyle,
  prefix,
  textInputRef,
  textInputStyle,
  ...props
}: TextInputFieldProps) {
  // Frame props that are undefined fall back to the defaults of `FieldFrame`. The input's rest
  // props can replace its defaults, such as the font size, but the style is set after them.
  return (
    <FieldFrame {...{ label, hasError, secondaryText, secondaryTextAction, containerStyle }}>
      {prefix}
      <TextInput
        ref={textInputRef}
        aria-label={label || props.placeholder}
        aria-invalid={hasError}
        flex={1}
        minWidth={0}
        minHeight={44}
        outlineWidth={0}
        fontSize={14}
        lineHeight={18}
        color={CONSTANT_black1}
        placeholderTextColor={CONSTANT_shade3}
        {...props}
        style={textInputStyle}
      />
    </FieldFrame>
  );
}
