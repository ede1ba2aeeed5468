/*
 * Renders a read-only card with a passenger's name and one document number, both taken from its
 * props. The caller chooses which number to pass and what to call it.
 */
import type { ChecklistItem } from '#/stores/records/Checklist';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';

interface PassengerCardProps {
  item: ChecklistItem;
  /** What the document's number is called. */
  label: string;
  /**
   * When absent or empty, the label is shown again in its place in the disabled colour.
   */
  number?: string;
}

/** Shows the passenger's name and the number of their document. */
export function PassengerCard({
  item: { salutation, firstName, lastName },
  label,
  number,
}: PassengerCardProps) {
  // Missing name parts are filtered out before joining, so Mr and Asha without a last name give
  // "Mr. Asha". Without a first name there is no heading.
  return (
    <Column gap={16} padding={16} borderRadius={12} backgroundColor="surface">
      {firstName ? (
        <Text role="heading" variant="subheading" color="textPrimary">
          {[salutation && `${salutation}.`, firstName, lastName].filter(Boolean).join(' ')}
        </Text>
      ) : null}
      <Column
        gap={4}
        paddingHorizontal={16}
        paddingVertical={8}
        borderRadius={8}
        backgroundColor="surfaceMuted"
      >
        <Text variant="caption" color="textMuted">
          {label}
        </Text>
        <Text variant="body" color={number ? 'textPrimary' : 'textDisabled'}>
          {number || label}
        </Text>
      </Column>
    </Column>
  );
}
