import { useState } from 'react';

import { readRecords } from '#/foundation/utils/readRecords';
import type { ChecklistItem } from '#/stores/records/Checklist';

/**
 * The files that the back end has of an item lock its form, until the traveller gives a reason to replace them. No
 * upload request has a field for that reason, so it isn't sent.
 */
export function useReUpload({ files }: ChecklistItem) {
  const [isAsking, setIsAsking] = useState(false);
  const [isReplacing, setIsReplacing] = useState(false);
  return {
    storedFiles: isReplacing ? [] : readRecords(files),
    askForReason: () => setIsAsking(true),
    reasonSheet: {
      visible: isAsking,
      onSelect: () => setIsReplacing(true),
      onClose: () => setIsAsking(false),
    },
  };
}
