/*
 * Declares the parameters of the campaign screens and says how each screen is loaded. The deal
 * sale has a stack of its own for its four steps, while its entry screen and the three screens of
 * the other campaign sit in the root table.
 */
import type { FeatureRoutes, RouteTable } from '#/foundation/navigation/RouteTable';

import type { DealCampaignUserDetail } from './dealSale/DealCampaignState';

/**
 * Merges into the app-wide interface, so that navigation to these names is type-checked everywhere
 * without the shared module knowing the feature.
 */
declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    DealCampaign: undefined;
    DealCampaignLanding: undefined;
    /**
     * The parameters may be absent altogether, so the form has to fall back to an empty object
     * before reading them.
     */
    DealCampaignForm:
      | {
          nextScreen?: 'DealCampaignStatic';
          /** The form only signs the user in: nobody joins the waitlist. */
          loginOnlyForm?: boolean;
        }
      | undefined;
    /**
     * The form passes the entry it has just made; after a login-only form the field is undefined.
     */
    DealCampaignWaiting: { currentUserDetail?: DealCampaignUserDetail } | undefined;
    DealCampaignStatic: undefined;

    DiwaliCampaign: { gameId?: string } | undefined;
    TermsAndCondition: { gameId: string };
    DiwaliCampaignLeaderboard: { gameId?: string } | undefined;
  }
}

/**
 * Landing, Waiting and Static are also the names that firstScreenOf returns, so a key renamed here
 * has to be renamed there.
 */
export const dealCampaignStack: RouteTable = {
  DealCampaignLanding: {
    // The dynamic import puts off evaluating the screen's module until load is called. The table
    // wants the component itself, so the named export is picked out of the module.
    load: async () => (await import('./dealSale/DealCampaignLanding')).DealCampaignLanding,
  },
  DealCampaignForm: { load: async () => (await import('./dealSale/DealCampaignForm')).DealCampaignForm },
  DealCampaignWaiting: {
    load: async () => (await import('./dealSale/DealCampaignWaiting')).DealCampaignWaiting,
  },
  DealCampaignStatic: {
    load: async () => (await import('./dealSale/DealCampaignStatic')).DealCampaignStatic,
  },
};

/**
 * TermsAndCondition is the one route here without an openToLinks list, and also the one whose
 * gameId is required.
 */
export const campaignRoutes: FeatureRoutes = {
  ofTrip: false,
  root: {
    DealCampaign: {
      load: async () => (await import('./dealSale/DealCampaignScreen')).DealCampaignScreen,
      openToLinks: [],
    },
    DiwaliCampaign: {
      load: async () => (await import('./coinHunt/DiwaliCampaignFormScreen')).DiwaliCampaignFormScreen,
      openToLinks: ['gameId'],
    },
    TermsAndCondition: {
      load: async () => (await import('./coinHunt/DiwaliCampaignTermsScreen')).DiwaliCampaignTermsScreen,
    },
    DiwaliCampaignLeaderboard: {
      load: async () =>
        (await import('./coinHunt/DiwaliCampaignLeaderboardScreen')).DiwaliCampaignLeaderboardScreen,
      openToLinks: ['gameId'],
    },
  },
};
