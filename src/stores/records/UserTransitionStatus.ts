import type { FeedbackType } from './TripOwner';

/** What a traveller has been shown of a booked trip, and whom they have rated. */
export interface UserTransitionStatus {
  readonly seenPostBookingIntro: boolean;
  readonly completedSOFeedback: boolean;
  readonly seenOpsIntro: boolean;
  readonly feedbacks?: readonly { readonly feedbackType: FeedbackType }[];
  readonly visaGranted?: boolean;
}
