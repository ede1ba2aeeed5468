import { toLabelCase } from '#/features/checklist/toLabelCase';
import { uploadApiCall } from '#/foundation/api/uploadApiCall';
import { useSubmit } from '#/foundation/api/useSubmit';
import { CONSTANT_CHECKLIST_UPLOADASSETS } from '#/foundation/constants/endpoints';
import { logError } from '#/foundation/logging/logError';
import { showAlert } from '#/foundation/utils/showAlert';
import type { ChecklistItem } from '#/stores/records/Checklist';
import { rootStore } from '#/stores/rootStore';

import { ChecklistRow } from './ChecklistRow';
import type { ChecklistRowProps } from './ChecklistRowProps';
import { LineItemButton } from './LineItemButton';

/** Something to do, which the traveller ticks off. */
export function TaskChecklistRow({ item, isCompleted, onChanged }: ChecklistRowProps) {
  const [toggle, isSending] = useSubmit(async () => {
    const isDone = await sendTask(item, isCompleted ? 'DELETE' : 'POST');
    if (isDone) onChanged();
    else showAlert('Something went wrong, please try later');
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

/** Completes with whether the back end has noted it. */
async function sendTask({ type, name = '' }: ChecklistItem, method: 'POST' | 'DELETE'): Promise<boolean> {
  const isOnTrip = type === 'ON_TRIP';
  const form = new FormData();
  form.append('itineraryId', rootStore.itineraries.selectedItineraryId);
  form.append('assetType', isOnTrip ? 'ON_TRIP' : 'PRE_TRIP');
  form.append(isOnTrip ? 'onTripName' : 'preTripName', name);
  try {
    return (await uploadApiCall(CONSTANT_CHECKLIST_UPLOADASSETS, method, form)).status === 'SUCCESS';
  } catch (error) {
    logError(error);
    return false;
  }
}
