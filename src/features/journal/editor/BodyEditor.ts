import type { Ref } from 'react';

export const BODY_PLACEHOLDER = 'Write a captivating story...';

export interface BodyEditorHandle {
  focus: () => void;
  blur: () => void;
}

/** What both editors of a story's body take. */
export interface BodyEditorProps {
  ref: Ref<BodyEditorHandle>;
  /** HTML or plain text. */
  storedText: string;
  isEditing: boolean;
  /** Gets what is to be saved: the stored text itself, unless the traveller has changed it. */
  onChange: (richText: string) => void;
  onEditingChange: (isEditing: boolean) => void;
}
