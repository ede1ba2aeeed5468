import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { AppState } from 'react-native';

import { apiCall } from '#/foundation/api/apiCall';
import { encodeSegment } from '#/foundation/constants/buildPath';
import { CONSTANT_FETCHCHECKLIST_DETAILS } from '#/foundation/constants/endpoints';
import { logError } from '#/foundation/logging/logError';
import type { TripChecklist } from '#/stores/records/Checklist';
import { rootStore } from '#/stores/rootStore';

interface ChecklistReply {
  data?: { data?: TripChecklist };
}

/**
 * The checklist of the selected trip, loaded whenever the traveller comes to the screen or back to the app: a payment
 * may have been made elsewhere. `reload` completes with the new one, or with nothing when it can't be loaded.
 */
export function useChecklist() {
  const [checklist, setChecklist] = useState<TripChecklist>();

  const reload = useCallback(async () => {
    const { selectedItineraryId } = rootStore.itineraries;
    if (!selectedItineraryId) return undefined;
    try {
      const path = CONSTANT_FETCHCHECKLIST_DETAILS(encodeSegment(selectedItineraryId));
      const loaded = (await apiCall<ChecklistReply>(path, {}, 'GET')).data?.data?.data;
      if (loaded) setChecklist(loaded);
      return loaded;
    } catch (error) {
      logError(error);
      return undefined;
    }
  }, []);

  useFocusEffect(
    useCallback(() => {
      void reload();
      const subscription = AppState.addEventListener('change', (state) => {
        if (state === 'active') void reload();
      });
      return () => subscription.remove();
    }, [reload]),
  );

  return { checklist, reload };
}
