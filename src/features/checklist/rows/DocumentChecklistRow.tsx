/*
 * Shows a document as a row of the checklist, with a button that leads to the details screen.
 * While the item is being uploaded, the button shows the loading text, drops its arrow and can't
 * be pressed. The row is an observer, so a change in observable state that it reads while
 * rendering draws it again.
 */
import { observer } from 'mobx-react-lite';

import { toLabelCase } from '#/features/checklist/toLabelCase';
import { isBeingUploaded } from '#/features/shared/bookedTrip/documentUploads';
import { SCREEN_CHECKLIST_DETAILS } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';

import { ChecklistRow } from './ChecklistRow';
import type { ChecklistRowProps } from './ChecklistRowProps';
import { LineItemButton } from './LineItemButton';

/** A document that the traveller hands in. */
export const DocumentChecklistRow = observer(function DocumentChecklistRow({
  item,
  isCompleted,
}: ChecklistRowProps) {
  const isSending = isBeingUploaded(item);
  const { type, name } = item;
  const headerText = type === 'TICKETS' ? 'FLIGHTS' : type;
  // Tickets read as flights whatever their name is. Other items go by their name, or by their type
  // if the name is empty.
  const label = toLabelCase(type === 'TICKETS' ? headerText : name || type);
  // A form that is open further down keeps its files.
  const open = () => navigateTo(SCREEN_CHECKLIST_DETAILS, { headerText, type, item });
  return (
    <ChecklistRow
      item={item}
      isCompleted={isCompleted}
      label={label}
      pill="Documents"
      pillColor="green"
      button={
        <LineItemButton
          arrow={!isSending}
          text={isCompleted ? 'Edit' : 'Upload'}
          variant={isCompleted ? 'secondary' : undefined}
          loading={isSending}
          loadingText="Uploading..."
          disabled={isSending}
          onPress={open}
        />
      }
    />
  );
});
