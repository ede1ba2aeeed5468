import type { DailyFeedbackParams } from '#/features/shared/bookedTrip/DailyFeedbackParams';
import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';
import type { FeedbackType } from '#/stores/records/TripOwner';

declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    AgentFeedback: { fbType?: FeedbackType } | undefined;
    FeedbackSuccessState: { selectedItineraryId: string; goodRating: boolean };
    OnTripDailyFeedBack: DailyFeedbackParams;
    /** `identifier` is that of the question to answer. */
    FeedbackPrompt: { identifier?: string } | undefined;
  }
}

export const feedbackRoutes: FeatureRoutes = {
  ofTrip: true,
  root: {
    AgentFeedback: {
      load: async () => (await import('./agent/AgentFeedbackScreen')).AgentFeedbackScreen,
      openToPushes: ['fbType'],
    },
    FeedbackSuccessState: {
      load: async () => (await import('./agent/FeedbackSuccessStateScreen')).FeedbackSuccessStateScreen,
      options: { gestureEnabled: false },
    },
    OnTripDailyFeedBack: {
      load: async () => (await import('./day/OnTripDailyFeedBackScreen')).OnTripDailyFeedBackScreen,
    },
  },
  modal: {
    FeedbackPrompt: {
      load: async () => (await import('./prompt/FeedbackPromptScreen')).FeedbackPromptScreen,
      options: { presentation: 'transparentModal' },
    },
  },
};
