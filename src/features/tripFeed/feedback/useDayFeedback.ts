import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { apiCall } from '#/foundation/api/apiCall';
import { withQuery } from '#/foundation/constants/buildPath';
import { CONSTANT_getDaywiseFeedbackOptions } from '#/foundation/constants/endpoints';
import type { DayFeedbackRecord } from '#/stores/records/DayFeedback';
import { readRecords } from '#/foundation/utils/readRecords';
import { rootStore } from '#/stores/rootStore';

/** The days that the traveller hasn't told about yet, asked for each time the screen is shown. */
export function useDayFeedback(): readonly DayFeedbackRecord[] {
  const { selectedItineraryId: itineraryId } = rootStore.itineraries;
  const [answer, setAnswer] = useState<{ itineraryId: string; days: readonly DayFeedbackRecord[] }>();

  const load = useCallback(() => {
    if (!itineraryId) return;
    const path = withQuery(CONSTANT_getDaywiseFeedbackOptions, { itineraryId });
    apiCall<DayFeedbackRecord[]>(path, {}, 'GET').then(
      ({ status, data }) => status === 'SUCCESS' && setAnswer({ itineraryId, days: readRecords(data) }),
      () => undefined,
    );
  }, [itineraryId]);
  useFocusEffect(load);

  return answer?.itineraryId === itineraryId ? answer.days : [];
}
