import { reaction } from 'mobx';
import { useEffect } from 'react';

import { documentUploads } from '#/features/shared/bookedTrip/documentUploads';
import { useLoad } from '#/foundation/api/useLoad';
import { useReturn } from '#/foundation/navigation/useReturn';

import { fetchChecklist } from './requests';

/**
 * Loads again whenever the traveller returns, since a payment may have been made elsewhere, and when a document has
 * been sent.
 */
export function useChecklist(itineraryId: string) {
  const checklist = useLoad(() => fetchChecklist(itineraryId), [itineraryId], {
    enabled: itineraryId !== '',
  });
  const { reload } = checklist;

  useReturn(reload);
  useEffect(
    () =>
      reaction(
        () => documentUploads.size,
        (size, sizeBefore) => size < sizeBefore && void reload(),
      ),
    [reload],
  );

  return checklist;
}
