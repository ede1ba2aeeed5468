/*
 * Shows a chosen value as plain text that takes its style from a text field's props.
 */
import { Text } from '#/ui/primitives/Text';
import type { TextInputProps } from '#/ui/primitives/TextInput';
import { useTextProps } from '#/ui/primitives/useTextProps';

interface ChosenTextProps {
  text?: string;
  placeholder?: string;
  /** The props of the text field that it looks like */
  inputProps: TextInputProps;
}

/**
 * An empty `text` counts as nothing chosen and gives way to the placeholder in the placeholder's
 * colour.
 */
export function ChosenText({ text, placeholder, inputProps }: ChosenTextProps) {
  const { style } = useTextProps(inputProps);
  return (
    <Text numberOfLines={1} style={style} color={text ? undefined : inputProps.placeholderTextColor}>
      {text || placeholder}
    </Text>
  );
}
