import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';

export function LabelValueRow({ label, value }: { label: string; value: string | undefined }) {
  return (
    <Column gap={4} paddingBottom={12} borderBottomWidth={2} borderColor="divider">
      <Text variant="captionStrong" color="textMuted">
        {label.toUpperCase()}
      </Text>
      <Text variant="body" color="textPrimary">
        {value || '--'}
      </Text>
    </Column>
  );
}
