import { apiCall } from '#/foundation/api/apiCall';
import { apiEndpoints } from '#/foundation/constants/endpoints';

interface DayReview {
  itineraryId: string;
  userId?: string;
  identifier: string;
  /** The comments, by the identifier of the option. */
  reviews: Record<string, string>;
  responseType: 'Yay!' | 'Meh.';
}

export const sendDayReview = (review: DayReview) => apiCall(apiEndpoints.setDaywiseFeedbackOptions, review);
