import type { ChecklistItem } from '#/stores/records/Checklist';

export interface DocumentFormProps {
  title: string;
  data: ChecklistItem;
  /** Receives each upload, which resolves to whether the back end has registered the document. */
  onSend: (upload: Promise<boolean>) => Promise<void>;
}
