/*
 * Draws one half of the checklist, pending or completed, as a titled box with a row for each item.
 * The same props, with the item added, go on to a row component picked by the item's type, so the
 * callbacks for paying and reloading reach the rows unchanged.
 */
import { showOnTripChecklist } from '#/features/shared/bookedTrip/showOnTripChecklist';
import { readRecords } from '#/foundation/utils/readRecords';
import { Each } from '#/ui/common/errors/Each';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';

import type { ChecklistRowProps } from './rows/ChecklistRowProps';
import { DocumentChecklistRow } from './rows/DocumentChecklistRow';
import { PaymentChecklistRow } from './rows/PaymentChecklistRow';
import { TaskChecklistRow } from './rows/TaskChecklistRow';

/** Either what is still to do or what is done. */
export function ChecklistGroup(props: Omit<ChecklistRowProps, 'item'>) {
  const { checklist, isCompleted } = props;
  const isOnTrip = showOnTripChecklist();
  // Tasks for the journey are left out of both halves until showOnTripChecklist says that they
  // count.
  const items = readRecords(isCompleted ? checklist.completed : checklist.pending).filter(
    ({ type }) => type !== 'ON_TRIP' || isOnTrip,
  );
  // Tested after the filter, so a half that holds nothing but hidden journey tasks shows no
  // heading and no empty box.
  if (items.length === 0) return null;
  // A line is drawn above each row except the first: three rows get two lines.
  return (
    <Column alignItems="center" gap={8}>
      <Text role="heading" variant="semiBold" color="textPrimary">
        {isCompleted ? 'COMPLETED' : 'YOUR TO-DO LIST'}
      </Text>
      <Box width={32} height={2} marginBottom={8} backgroundColor="brand" />
      <Column width="100%" borderWidth={1} borderRadius={8} borderColor="divider" backgroundColor="surface">
        <Each of={items}>
          {(item, index) => (
            <Box borderTopWidth={index > 0 ? 1 : 0} borderColor="divider">
              <ChecklistItemRow {...props} item={item} />
            </Box>
          )}
        </Each>
      </Column>
    </Column>
  );
}

function ChecklistItemRow(props: ChecklistRowProps) {
  switch (props.item.type) {
    case 'PAYMENT':
      return <PaymentChecklistRow {...props} />;
    case 'PRE_TRIP':
    case 'ON_TRIP':
      return <TaskChecklistRow {...props} />;
    // Whatever is neither a payment nor a task is shown as a document, including a type this code
    // does not know.
    default:
      return <DocumentChecklistRow {...props} />;
  }
}
