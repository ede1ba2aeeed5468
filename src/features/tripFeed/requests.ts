/*
 * Talks to the server for the trip feed: it reads the days to review, sends answers and reports
 * clicks on widgets. The first two put the reply through `expectSuccess`, while a click report
 * hands it back unchecked.
 */
import { apiCall } from '#/foundation/api/apiCall';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import { withQuery } from '#/foundation/constants/buildPath';
import {
  CONSTANT_feedWidgetClicked,
  CONSTANT_getDaywiseFeedbackOptions,
} from '#/foundation/constants/endpoints';
import { readRecords } from '#/foundation/utils/readRecords';
import type { DayFeedbackRecord } from '#/stores/records/DayFeedback';

/** The days that the traveller hasn't told about yet. */
export async function fetchDaysToReview(itineraryId: string) {
  // The itinerary travels in the query, so the body stays an empty object.
  const path = withQuery(CONSTANT_getDaywiseFeedbackOptions, { itineraryId });
  return readRecords(expectSuccess(await apiCall<DayFeedbackRecord[]>(path, {}, 'GET')).data);
}

interface FeedbackAnswer {
  itineraryId: string;
  review: string;
  responseType: 'POSITIVE' | 'NEGATIVE' | 'DISMISSED';
}

/** Answers one of the feed's questions, which names the path for it. */
export const sendAnswer = (path: string, answer: FeedbackAnswer) => apiCall(path, answer).then(expectSuccess);

/**
 * A caller that cares whether the click was recorded has to look at the reply itself.
 */
export const reportWidgetClick = (itineraryId: string, identifier: string) =>
  apiCall(withQuery(CONSTANT_feedWidgetClicked, { itineraryId, identifier }), {}, 'PATCH');
