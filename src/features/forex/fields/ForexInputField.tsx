import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { TextInput, type TextInputProps } from '#/ui/primitives/TextInput';
import { CONSTANT_black1, CONSTANT_black2, CONSTANT_thirdColor } from '#/ui/tokens/colors';

import { FieldLabel } from './FieldLabel';

interface ForexInputFieldProps extends TextInputProps {
  label: string;
  hasError: boolean;
  /** Stands before the text. */
  prefix?: ReactNode;
}

/** An underlined field. Other props are the text input's. */
export function ForexInputField({ label, hasError, prefix, ...input }: ForexInputFieldProps) {
  return (
    <Column>
      <FieldLabel label={label} />
      <Row
        borderBottomWidth={hasError ? 1 : StyleSheet.hairlineWidth}
        borderBottomColor={hasError ? CONSTANT_thirdColor : CONSTANT_black2}
      >
        {prefix}
        <TextInput
          aria-label={label}
          aria-invalid={hasError}
          flex={1}
          height={40}
          padding={0}
          fontSize={17}
          lineHeight={22}
          outlineWidth={0}
          color={CONSTANT_black1}
          placeholderTextColor="textDisabled"
          returnKeyType="done"
          {...input}
        />
      </Row>
    </Column>
  );
}
