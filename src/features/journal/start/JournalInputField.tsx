/*
 * A labelled text field with a character counter, used for the title and the description of a
 * journal. The parent holds the text, and the field reports each change through `onChangeText`.
 */
import type { Ref } from 'react';
import type { TextInput as NativeTextInput } from 'react-native';

import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { TextInput } from '#/ui/primitives/TextInput';

interface JournalInputFieldProps {
  /**
   * Reaches the native input with the rest of the props, so a parent can move the focus here.
   */
  ref?: Ref<NativeTextInput>;
  label: string;
  text: string;
  placeholder?: string;
  /**
   * Limits the input and is shown in the counter. Without it the limit is 50.
   */
  maxCharacters?: number;
  minHeight: number;
  onChangeText: (text: string) => void;
  /**
   * Called on the return key. Without it the key only closes the field.
   */
  onSubmit?: () => void;
}

/**
 * What isn't named here, such as `ref`, `placeholder` and `minHeight`, goes to the input through
 * `input`. It is spread first, so the props set after it win.
 */
export function JournalInputField({
  label,
  text,
  maxCharacters,
  onSubmit,
  ...input
}: JournalInputFieldProps) {
  const limit = maxCharacters ?? 50;
  // The counter is hidden while the field is empty, and 12 characters of 50 read as '12/50'. The
  // field is multiline so that long text wraps, and `blurOnSubmit` makes the return key submit
  // instead of adding a line break.
  return (
    <Box gap={8} padding={16}>
      <Row justifyContent="space-between">
        <Text variant="smallStrong" color="textSecondary">
          {label}
        </Text>
        {text !== '' && <Text variant="small" color="textMuted">{`${text.length}/${limit}`}</Text>}
      </Row>
      <TextInput
        {...input}
        multiline
        // Browsers don't know `submitBehavior`.
        blurOnSubmit
        aria-label={label}
        value={text}
        maxLength={limit}
        returnKeyType="next"
        padding={0}
        fontSize={17}
        lineHeight={24}
        color="textPrimary"
        placeholderTextColor="textDisabled"
        textAlignVertical="top"
        outlineWidth={0}
        onSubmitEditing={onSubmit}
      />
    </Box>
  );
}
