import { useState } from 'react';

import { readRecords } from '#/foundation/utils/readRecords';
import type { ChecklistItem } from '#/stores/records/Checklist';

/** The files that the back end has of an item lock its form, until the traveller gives a reason to replace them. */
export function useReUpload({ files }: ChecklistItem) {
  const [isAsking, setIsAsking] = useState(false);
  const [reUploadReason, setReason] = useState<string>();
  return {
    storedFiles: reUploadReason === undefined ? readRecords(files) : [],
    reUploadReason,
    askForReason: () => setIsAsking(true),
    reasonSheet: { visible: isAsking, onSelect: setReason, onClose: () => setIsAsking(false) },
  };
}
