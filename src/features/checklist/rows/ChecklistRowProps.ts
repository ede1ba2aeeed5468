import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import type { ChecklistItem, DueInstalment, TripChecklist } from '#/stores/records/Checklist';

/** What the row of any item gets. */
export interface ChecklistRowProps extends Pick<ScreenProps, 'navigation'> {
  item: ChecklistItem;
  isCompleted: boolean;
  checklist: TripChecklist;
  onPay: (instalment: DueInstalment) => void;
  /** The back end has a new list. */
  onChanged: () => void;
}
