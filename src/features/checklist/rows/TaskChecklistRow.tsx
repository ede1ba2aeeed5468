/*
 * Shows a task as a row whose button marks it as done or takes the mark back. The row doesn't keep
 * the result itself: it sends the change and calls `onChanged`, and the new state arrives through
 * `isCompleted` when the checklist has been loaded again.
 */
import { markTask } from '#/features/checklist/requests';
import { toLabelCase } from '#/features/checklist/toLabelCase';
import { useSubmit } from '#/foundation/api/useSubmit';
import { logError } from '#/foundation/logging/logError';
import { showAlert } from '#/foundation/utils/showAlert';
import { rootStore } from '#/stores/rootStore';

import { ChecklistRow } from './ChecklistRow';
import type { ChecklistRowProps } from './ChecklistRowProps';
import { LineItemButton } from './LineItemButton';

/** A task, which the traveller ticks off. */
export function TaskChecklistRow({ item, isCompleted, onChanged }: ChecklistRowProps) {
  // The reload is awaited as part of the submission, which thus lasts until the checklist is back
  // and not just until the change is sent.
  const [toggle, isSending] = useSubmit(async () => {
    try {
      // The negation asks for the opposite state: a completed task is sent as not done.
      await markTask(rootStore.itineraries.selectedItineraryId, item, !isCompleted);
    } catch (error) {
      logError(error);
      showAlert('Something went wrong, please try later');
    }
    // Also after a failure: the change may have arrived, and only its answer been lost.
    await onChanged();
  });

  return (
    <ChecklistRow
      item={item}
      isCompleted={isCompleted}
      label={toLabelCase(item.name || item.type)}
      pill="Before trip"
      pillColor="yellow"
      description={item.desc}
      button={
        <LineItemButton
          text={isCompleted ? 'Revert' : 'Finish'}
          variant={isCompleted ? 'secondary' : undefined}
          loading={isSending}
          disabled={isSending}
          onPress={() => void toggle()}
        />
      }
    />
  );
}
