/*
 * Connects one document of the checklist to the visa store and hands the tile plain values and
 * callbacks. Whether the document is ticked is read from the store on each render, so a toggle
 * shows once the store's list has changed. Whether the tile is expanded is known to this component
 * alone and is lost when it unmounts.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { recordVisaClick } from '#/features/visa/recordVisaClick';
import { useSubmit } from '#/foundation/api/useSubmit';
import { CONSTANT_visaScreenText } from '#/foundation/constants/uiTexts';
import { toastBottom } from '#/foundation/utils/toasts';
import type { VisaApplicant, VisaDocument } from '#/stores/records/Visa';
import { rootStore } from '#/stores/rootStore';

import { VisaChecklistTile } from './VisaChecklistTile';

interface VisaDocsChecklistItemProps {
  item: VisaDocument;
  applicant: VisaApplicant;
}

/** A document shows as ticked once the back end has confirmed it. */
export const VisaDocsChecklistItem = observer(function VisaDocsChecklistItem({
  item,
  applicant,
}: VisaDocsChecklistItemProps) {
  const { visaStore } = rootStore;
  const [isExpanded, setIsExpanded] = useState(false);
  const isChecked = visaStore.selectedVisaChecklistItems.includes(item.id);

  const [toggle, isToggling] = useSubmit(async () => {
    // The store gets the tick as it was before the press, not the wanted one. Nothing is ticked
    // ahead of the answer here, so a failure needs a toast but no rollback.
    const isToggled = await visaStore.toggleVisaChecklistItem(applicant, item.id, isChecked);
    if (!isToggled) toastBottom(CONSTANT_visaScreenText.failedToUpdateData);
  });

  return (
    <VisaChecklistTile
      title={item.name}
      desc={item.details}
      downloadUrl={item.url}
      isChecked={isChecked}
      isSaving={isToggling}
      isExpanded={isExpanded}
      onToggleSelection={() => void toggle()}
      onToggleExpand={() => {
        recordVisaClick('toggleDocsAccordion');
        setIsExpanded(!isExpanded);
      }}
    />
  );
});
