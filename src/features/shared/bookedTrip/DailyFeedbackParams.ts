import type { DayFeedbackRecord } from '#/stores/records/DayFeedback';

/** What the screen with the questions about a day is opened with. */
export interface DailyFeedbackParams {
  isUserLiked: boolean;
  isUserDisliked: boolean;
  data: readonly DayFeedbackRecord[];
  /** As shown: "12 Mar 2024". */
  date: string;
  footerDetails: { identifier: string; itineraryId: string; cityName?: string };
}
