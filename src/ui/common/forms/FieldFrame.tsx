/*
 * Lays out what underlined fields have in common: an optional label, a row that holds the field
 * itself, and an optional pressable word at the end of that row. The field comes in as `children`,
 * so this code holds no value or state of its own.
 */
import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Touchable } from '#/ui/common/buttons/Touchable';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import {
  CONSTANT_firstColor,
  CONSTANT_seventeenthColor,
  CONSTANT_shade2,
  CONSTANT_shade4,
} from '#/ui/tokens/colors';

export interface FieldFrameProps {
  label?: string;
  /**
   * Changes the color of the rule only; announcing the error to screen readers is up to the field
   * inside.
   */
  hasError?: boolean;
  /** A word at the end of the field that does something, such as "Get location". */
  secondaryText?: string;
  /**
   * The word is drawn whenever `secondaryText` is not empty, even if no action is given.
   */
  secondaryTextAction?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The label above a field and the rule below it. */
export function FieldFrame({
  label = '',
  hasError = false,
  secondaryText = '',
  secondaryTextAction,
  containerStyle,
  children,
}: PropsWithChildren<FieldFrameProps>) {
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
        {children}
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
