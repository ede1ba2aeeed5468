import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import type { ChecklistItem, DueInstalment, TripChecklist } from '#/stores/records/Checklist';

/** The props that the rows of all kinds of items share. */
export interface ChecklistRowProps extends Pick<ScreenProps, 'navigation'> {
  item: ChecklistItem;
  isCompleted: boolean;
  checklist: TripChecklist;
  onPay: (instalment: DueInstalment) => void;
  /** Called when the back end may have changed the checklist. Resolves once it is loaded again. */
  onChanged: () => Promise<unknown>;
}
