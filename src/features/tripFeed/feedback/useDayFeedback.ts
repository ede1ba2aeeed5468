import { reaction } from 'mobx';
import { useEffect } from 'react';

import { fetchDaysToReview } from '#/features/tripFeed/requests';
import { useLoad } from '#/foundation/api/useLoad';
import { useIsTripAway } from '#/foundation/navigation/tripOfScreens';
import { useReturn } from '#/foundation/navigation/useReturn';
import type { DayFeedbackRecord } from '#/stores/records/DayFeedback';
import { rootStore } from '#/stores/rootStore';

/** How long the traveller can read the feed before the footer asks about the day. */
export const QUESTION_DELAY = 2000;

/** The days that the traveller hasn't told about yet, asked for each time the screen is shown. The footer gets them too. */
export function useDayFeedback(): readonly DayFeedbackRecord[] {
  const { selectedItineraryId: itineraryId } = rootStore.itineraries;
  const { data: days, reload } = useLoad(() => fetchDaysToReview(itineraryId), [itineraryId], {
    enabled: itineraryId !== '',
  });
  useReturn(reload);
  // The footer asks about the same day, and its answer is still under way when the feed is shown again.
  useEffect(
    () =>
      reaction(
        () => rootStore.feedbackPrompt.isFeedbackFooterActive,
        () => void reload(),
      ),
    [reload],
  );
  const isTripAway = useIsTripAway();
  useEffect(() => {
    if (!days || isTripAway) return undefined;
    const timer = setTimeout(() => rootStore.feedbackPrompt.setFeedbackData(days), QUESTION_DELAY);
    return () => clearTimeout(timer);
  }, [days, isTripAway]);
  return days ?? [];
}
