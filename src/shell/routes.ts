/*
 * Declares the parameters of the shell's routes and maps their names to screens, in one table for
 * the trip home and one for the rest. Almost all screens are given as a `load` function with a
 * dynamic import, so a screen's module is fetched when `load` is called and not when this table is
 * read. The declarations are types alone, so a route's name has to be spelled alike there and in
 * its table.
 */
import { isProduction } from '#/foundation/config/environment';
import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';
import { SplashImageScreen } from '#/ui/navigation/SplashImageScreen';

import type { AppLoginParams } from './signIn/AppLoginScreen';
import type { RequestCallbackOtpParams } from './signIn/otp/RequestCallbackOtpScreen';

/**
 * Merges into the shared `RouteParams`, to which other modules add their own routes in the same
 * way.
 */
declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    /**
     * `undefined` means that the route takes no parameters.
     */
    Splash: undefined;
    Starter: undefined;
    PreTripIntro: undefined;
    TravelProfileWelcome: undefined;
    /**
     * Can be opened with or without parameters, and `isPositive` may be left out even when an
     * object is given.
     */
    TravelCountryPicker:
      | {
          /** This is the user's first holiday: they are asked for wishes instead of memories. */
          isPositive?: boolean;
        }
      | undefined;
    TravelMaritalStatus: undefined;
    TripIntensity: undefined;
    BudgetPreferences: undefined;
    ForceNotification: undefined;
    BookedItineraryTabs: undefined;
    /**
     * A tab inside `BookedItineraryTabs`, so it has its type here but no entry of its own in the
     * tables below.
     */
    TripFeedHome: undefined;
    /** Nobody navigates to this route: its screens open by their own names. */
    ModalStack: never;
    StoryScreen: { batchId?: string } | undefined;
    UltimateMenu: undefined;
    TravellerProfile: undefined;
    EditTravellerProfile: undefined;
    About: undefined;
    AppLogin: AppLoginParams | undefined;
    ' RequestCallbackOtp': RequestCallbackOtpParams;
    /**
     * Typed for each build, though the table adds the route outside production only: spreading
     * `false` adds nothing.
     */
    StoryBook: undefined;
  }
}

/**
 * Kept apart from the other routes because `ofTrip` holds for a whole table.
 */
export const tripHomeRoutes: FeatureRoutes = {
  ofTrip: true,
  root: {
    BookedItineraryTabs: {
      // The module exports its screen by name, so `load` awaits the module and picks the component
      // out of it.
      load: async () =>
        (await import('./postBookingTabs/BookedItineraryTabsScreen')).BookedItineraryTabsScreen,
      tabs: ['TripFeedHome', 'Bookings', 'Support', 'Tools'],
      openToLinks: [],
    },
  },
};

/**
 * `Splash` alone has a ready `component`, so it can be drawn without waiting for an import.
 */
export const shellRoutes: FeatureRoutes = {
  ofTrip: false,
  root: {
    Splash: { component: SplashImageScreen },
    Starter: {
      load: async () => (await import('./onboarding/starter/StarterScreen')).StarterScreen,
      openToLinks: [],
    },
    PreTripIntro: {
      load: async () => (await import('./onboarding/intro/PreTripIntroScreen')).PreTripIntroScreen,
    },
    TravelProfileWelcome: {
      load: async () =>
        (await import('./onboarding/welcome/TravelProfileWelcomeScreen')).TravelProfileWelcomeScreen,
      openToLinks: [],
    },
    TravelCountryPicker: {
      load: async () =>
        (await import('./onboarding/destinations/TravelCountryPickerScreen')).TravelCountryPickerScreen,
    },
    TravelMaritalStatus: {
      load: async () =>
        (await import('./onboarding/companions/TravelMaritalStatusScreen')).TravelMaritalStatusScreen,
    },
    TripIntensity: {
      load: async () => (await import('./onboarding/preferences/TripIntensityScreen')).TripIntensityScreen,
    },
    BudgetPreferences: {
      load: async () =>
        (await import('./onboarding/preferences/BudgetPreferencesScreen')).BudgetPreferencesScreen,
    },
    ForceNotification: { load: async () => (await import('./launch/ForceNotification')).ForceNotification },
    StoryScreen: {
      // `batchId` is the optional parameter declared for this route above.
      load: async () => (await import('./stories/RewardsEarnedScreen')).RewardsEarnedScreen,
      openToLinks: ['batchId'],
    },
    UltimateMenu: {
      load: async () => (await import('./menu/UltimateMenuScreen')).UltimateMenuScreen,
      options: { animation: 'slide_from_right' },
      openToLinks: [],
    },
    TravellerProfile: {
      load: async () => (await import('./profile/TravellerProfileScreen')).TravellerProfileScreen,
      openToLinks: [],
    },
    EditTravellerProfile: {
      load: async () => (await import('./profile/EditTravellerProfileScreen')).EditTravellerProfileScreen,
      openToLinks: [],
    },
    About: { load: async () => (await import('./profile/AboutScreen')).AboutScreen, openToLinks: [] },
    AppLogin: { load: async () => (await import('./signIn/AppLoginScreen')).AppLoginScreen, openToLinks: [] },
    ' RequestCallbackOtp': {
      // The name begins with a space, which is part of the key: navigating needs exactly that
      // string. The option turns off leaving by a swipe.
      load: async () => (await import('./signIn/otp/RequestCallbackOtpScreen')).RequestCallbackOtpScreen,
      options: { gestureEnabled: false },
    },
    Itinerary: {
      load: async () => (await import('./ItineraryNavigation')).ItineraryNavigation,
      openToLinks: ['slug', 'itineraryId'],
    },
    ModalStack: {
      // The options by screen concern `FeedbackPrompt`: as a transparent modal it leaves the
      // screen beneath visible, and it slides in from the bottom.
      load: async () => (await import('./ModalStackNavigator')).ModalStackNavigator,
      optionsByScreen: {
        FeedbackPrompt: { presentation: 'transparentModal', animation: 'slide_from_bottom' },
      },
    },
    ...(!isProduction() && {
      StoryBook: { load: async () => (await import('#/catalogue/StoryBookScreen')).StoryBookScreen },
    }),
  },
};
