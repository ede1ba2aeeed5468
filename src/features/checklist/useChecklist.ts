import { useFocusEffect } from '@react-navigation/native';
import { reaction } from 'mobx';
import { useCallback, useEffect } from 'react';
import { AppState } from 'react-native';

import { documentUploads } from '#/features/shared/bookedTrip/documentUploads';
import { useLoad } from '#/foundation/api/useLoad';
import { useRefocus } from '#/foundation/navigation/useRefocus';

import { fetchChecklist } from './requests';

/**
 * Loads again whenever the traveller returns to the screen or to the app, since a payment may have been made elsewhere,
 * and when a document has been sent.
 */
export function useChecklist(itineraryId: string) {
  const checklist = useLoad(() => fetchChecklist(itineraryId), [itineraryId], {
    enabled: itineraryId !== '',
  });
  const { reload } = checklist;

  useRefocus(reload);
  useEffect(
    () =>
      reaction(
        () => documentUploads.size,
        (size, sizeBefore) => size < sizeBefore && void reload(),
      ),
    [reload],
  );
  useFocusEffect(
    useCallback(() => {
      const subscription = AppState.addEventListener('change', (state) => {
        if (state === 'active') void reload();
      });
      return () => subscription.remove();
    }, [reload]),
  );

  return checklist;
}
