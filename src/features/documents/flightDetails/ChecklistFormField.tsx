import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { TextInput, type TextInputProps } from '#/ui/primitives/TextInput';

/** A white box with a caption over a one-line input. Other props are the input's. */
export function ChecklistFormField({ label, ...props }: TextInputProps & { label?: string }) {
  return (
    <Column paddingHorizontal={16} paddingTop={8} borderRadius={8} backgroundColor="surface">
      <Text variant="caption" minHeight={16} color="textMuted">
        {label}
      </Text>
      <TextInput
        aria-label={label}
        height={36}
        padding={0}
        fontSize={15}
        color="textPrimary"
        outlineWidth={0}
        {...props}
      />
    </Column>
  );
}
