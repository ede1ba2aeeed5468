import type { Ref } from 'react';
import type { StyleProp, TextInput as NativeTextInput, TextStyle, ViewStyle } from 'react-native';

import { Touchable } from '#/ui/common/buttons/Touchable';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { TextInput, type TextInputProps } from '#/ui/primitives/TextInput';
import {
  CONSTANT_black1,
  CONSTANT_firstColor,
  CONSTANT_seventeenthColor,
  CONSTANT_shade2,
  CONSTANT_shade3,
  CONSTANT_shade4,
} from '#/ui/tokens/colors';

export interface TextInputFieldProps extends Omit<TextInputProps, 'ref' | 'style'> {
  label?: string;
  hasError?: boolean;
  /** A word at the end of the field that does something, such as "Get location". */
  secondaryText?: string;
  secondaryTextAction?: () => void;
  textInputRef?: Ref<NativeTextInput>;
  containerStyle?: StyleProp<ViewStyle>;
  textInputStyle?: StyleProp<TextStyle>;
}

/** An underlined text field. Other props are those of the text input. */
export function TextInputField({
  label = '',
  hasError = false,
  secondaryText = '',
  secondaryTextAction,
  textInputRef,
  containerStyle,
  textInputStyle,
  ...props
}: TextInputFieldProps) {
  return (
    <Column gap={4} marginBottom={20} style={containerStyle}>
      {label !== '' && (
        <Text
          variant="semiBold"
          fontSize={12}
          lineHeight={15}
          textTransform="uppercase"
          color={CONSTANT_shade2}
        >
          {label}
        </Text>
      )}
      <Row
        alignItems="center"
        gap={8}
        borderBottomWidth={1}
        borderBottomColor={hasError ? CONSTANT_seventeenthColor : CONSTANT_shade4}
      >
        <TextInput
          ref={textInputRef}
          aria-label={label || props.placeholder}
          flex={1}
          minHeight={44}
          fontSize={14}
          lineHeight={18}
          color={CONSTANT_black1}
          placeholderTextColor={CONSTANT_shade3}
          {...props}
          style={textInputStyle}
        />
        {secondaryText !== '' && (
          <Touchable onPress={secondaryTextAction}>
            <Text variant="semiBold" fontSize={12} textTransform="uppercase" color={CONSTANT_firstColor}>
              {secondaryText}
            </Text>
          </Touchable>
        )}
      </Row>
    </Column>
  );
}
