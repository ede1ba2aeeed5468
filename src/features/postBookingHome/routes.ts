import type { IntroSlide, PocCard } from '#/features/shared/homeRouting/tripIntroductions';
import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';

declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    Support: undefined;
    Tools: undefined;
    PostBookingIntro: { introData?: readonly IntroSlide[] };
    AgentInfo: {
      itineraryId?: string;
      ownerName?: string;
      ownerImage?: string;
      pocCardData?: readonly PocCard[];
    };
    ItineraryPhase: undefined;
  }
}

export const postBookingHomeRoutes: FeatureRoutes = {
  ofTrip: true,
  root: {
    PostBookingIntro: {
      load: async () => (await import('./intros/PostBookingIntroScreen')).PostBookingIntroScreen,
    },
    AgentInfo: {
      load: async () => (await import('./intros/AgentInfoScreen')).AgentInfoScreen,
      openToPushes: ['pocCardData'],
    },
    ItineraryPhase: {
      load: async () => (await import('./phases/ItineraryPhaseScreen')).ItineraryPhaseScreen,
      openToLinks: [],
    },
  },
};
