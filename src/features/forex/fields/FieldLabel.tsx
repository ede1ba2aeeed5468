import { Text } from '#/ui/primitives/Text';

export function FieldLabel({ label }: { label?: string }) {
  if (!label) return null;
  return (
    <Text variant="caption" marginBottom={4} color="textMuted">
      {label.toUpperCase()}
    </Text>
  );
}
