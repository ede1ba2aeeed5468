import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { TextInput } from '#/ui/primitives/TextInput';

export interface CodeInputProps {
  code: string;
  /** How many digits the code has. */
  pinCount: number;
  onInputChange?: (code: string) => void;
  /** The last box has been filled. */
  onCodeFilled?: (code: string) => void;
  /** Return or Enter was pressed. */
  onSubmitEditing?: () => void;
  /** Stands in boxes that are still empty. */
  emptyMark?: string;
  autoFocus?: boolean;
  boxStyle?: StyleProp<ViewStyle>;
  /** The style of the box that takes the next digit. */
  currentBoxStyle?: StyleProp<ViewStyle>;
}

/**
 * A box for each digit. They are drawn under a single field, so that pasting, deleting and the codes that a phone
 * offers by itself work as in any other.
 */
export function CodeInput({
  code,
  pinCount,
  onInputChange,
  onCodeFilled,
  onSubmitEditing,
  emptyMark,
  autoFocus,
  boxStyle,
  currentBoxStyle,
}: CodeInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  const current = Math.min(code.length, pinCount - 1);

  const change = (text: string) => {
    const digits = text.replace(/\D/g, '').slice(0, pinCount);
    if (digits === code) return;
    onInputChange?.(digits);
    if (digits.length === pinCount) onCodeFilled?.(digits);
  };

  return (
    <Row gap={8}>
      {Array.from({ length: pinCount }, (_, index) => (
        <Box
          key={index}
          aria-hidden
          alignItems="center"
          justifyContent="center"
          style={[boxStyle, isFocused && index === current && currentBoxStyle]}
        >
          <Text variant="semiBold" fontSize={20} color="textPrimary">
            {code[index] ?? emptyMark}
          </Text>
        </Box>
      ))}
      <TextInput
        aria-label="One-time password"
        autoFocus={autoFocus}
        value={code}
        onChangeText={change}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        onSubmitEditing={onSubmitEditing}
        submitBehavior="submit"
        inputMode="numeric"
        autoComplete="one-time-code"
        returnKeyType="done"
        caretHidden
        position="absolute"
        inset={0}
        color="transparent"
        backgroundColor="transparent"
        outlineWidth={0}
        // Wherever the field is touched, the caret goes behind the last digit: the text is tiny, and its line as high
        // as the boxes.
        fontSize={1}
        lineHeight={48}
        padding={0}
      />
    </Row>
  );
}
