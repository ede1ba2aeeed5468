import type { ChecklistItem } from '#/stores/records/Checklist';

export interface DocumentFormProps {
  data: ChecklistItem;
  /** The back end has registered the document. */
  onSent: () => void;
}
