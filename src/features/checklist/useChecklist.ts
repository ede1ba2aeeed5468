import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { AppState } from 'react-native';

import { useLoad } from '#/foundation/api/useLoad';
import { useRefocus } from '#/foundation/navigation/useRefocus';

import { fetchChecklist } from './requests';

/** Loads again whenever the traveller returns to the screen or to the app: a payment may have been made elsewhere. */
export function useChecklist(itineraryId: string) {
  const checklist = useLoad(() => fetchChecklist(itineraryId), [itineraryId], {
    enabled: itineraryId !== '',
  });
  const { reload } = checklist;

  useRefocus(reload);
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
