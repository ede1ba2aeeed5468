import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { isProduction } from '#/foundation/config/environment';
import type * as routeNames from '#/foundation/constants/routeNames';
import type { ModalRoute } from '#/foundation/links/modalRoutes';

import { lazyScreen, type LoadScreen } from '#/ui/navigation/lazyScreen';
import { SplashImageScreen } from '#/ui/navigation/SplashImageScreen';

type RouteName = (typeof routeNames)[keyof typeof routeNames];

export interface Route {
  component: ReturnType<typeof lazyScreen> | typeof SplashImageScreen;
  options?: NativeStackNavigationOptions;
}

const withHeader = (load: LoadScreen, options?: NativeStackNavigationOptions): Route => ({
  component: lazyScreen(load),
  options,
});

const withoutHeader = (load: LoadScreen, options?: NativeStackNavigationOptions): Route =>
  withHeader(load, { headerShown: false, ...options });

/**
 * Every screen of the app but those inside tabs and other navigators of a feature. A link to a route that is not
 * listed here does nothing.
 */
export const rootRoutes: Partial<Record<RouteName, Route>> = {
  Splash: { component: SplashImageScreen, options: { headerShown: false } },
  Starter: withoutHeader(async () => (await import('./onboarding/starter/StarterScreen')).StarterScreen),
  PreTripIntro: withoutHeader(
    async () => (await import('./onboarding/intro/PreTripIntroScreen')).PreTripIntroScreen,
  ),
  TravelProfileWelcome: withoutHeader(
    async () => (await import('./onboarding/welcome/TravelProfileWelcomeScreen')).TravelProfileWelcomeScreen,
  ),
  TravelCountryPicker: withoutHeader(
    async () =>
      (await import('./onboarding/destinations/TravelCountryPickerScreen')).TravelCountryPickerScreen,
  ),
  TravelMaritalStatus: withoutHeader(
    async () => (await import('./onboarding/companions/TravelMaritalStatusScreen')).TravelMaritalStatusScreen,
  ),
  TripIntensity: withoutHeader(
    async () => (await import('./onboarding/preferences/TripIntensityScreen')).TripIntensityScreen,
  ),
  BudgetPreferences: withoutHeader(
    async () => (await import('./onboarding/preferences/BudgetPreferencesScreen')).BudgetPreferencesScreen,
  ),
  ForceNotification: withoutHeader(
    async () => (await import('./launch/ForceNotification')).ForceNotification,
  ),
  PreTripHomeTabs: withoutHeader(
    async () => (await import('#/features/explore/PreTripHomeTabsScreen')).PreTripHomeTabsScreen,
  ),
  BookedItineraryTabs: withoutHeader(
    async () => (await import('./postBookingTabs/BookedItineraryTabsScreen')).BookedItineraryTabsScreen,
  ),
  SavedItineraries: withoutHeader(
    async () => (await import('#/features/explore/wishList/SavedItinerariesScreen')).SavedItinerariesScreen,
  ),
  Promo: withoutHeader(async () => (await import('#/features/explore/promo/PromoScreen')).PromoScreen),
  NotificationTab: withoutHeader(
    async () =>
      (await import('#/features/explore/notifications/NotificationTabScreen')).NotificationTabScreen,
  ),
  PostBookingIntro: withoutHeader(
    async () =>
      (await import('#/features/postBookingHome/intros/PostBookingIntroScreen')).PostBookingIntroScreen,
  ),
  AgentInfo: withoutHeader(
    async () => (await import('#/features/postBookingHome/intros/AgentInfoScreen')).AgentInfoScreen,
  ),
  YourBookings: withoutHeader(
    async () => (await import('#/features/bookings/YourBookingsScreen')).YourBookingsScreen,
  ),
  BookedItinerary: withoutHeader(
    async () => (await import('#/features/bookedItinerary/BookedItineraryScreen')).BookedItineraryScreen,
  ),
  CheckList: withoutHeader(
    async () => (await import('#/features/checklist/CheckListScreen')).CheckListScreen,
  ),
  ItineraryPhase: withoutHeader(
    async () => (await import('#/features/postBookingHome/phases/ItineraryPhaseScreen')).ItineraryPhaseScreen,
  ),
  StoryScreen: withoutHeader(async () => (await import('./stories/RewardsEarnedScreen')).RewardsEarnedScreen),
  UltimateMenu: withoutHeader(async () => (await import('./menu/UltimateMenuScreen')).UltimateMenuScreen, {
    animation: 'slide_from_right',
  }),
  TravellerProfile: withoutHeader(
    async () => (await import('./profile/TravellerProfileScreen')).TravellerProfileScreen,
  ),
  EditTravellerProfile: withoutHeader(
    async () => (await import('./profile/EditTravellerProfileScreen')).EditTravellerProfileScreen,
  ),
  About: withoutHeader(async () => (await import('./profile/AboutScreen')).AboutScreen),
  AppLogin: withoutHeader(async () => (await import('./signIn/AppLoginScreen')).AppLoginScreen),
  ' RequestCallbackOtp': withoutHeader(
    async () => (await import('./signIn/otp/RequestCallbackOtpScreen')).RequestCallbackOtpScreen,
    { gestureEnabled: false },
  ),
  ModalStack: withoutHeader(async () => (await import('./ModalStackNavigator')).ModalStackNavigator),
  ...(!isProduction() && {
    StoryBook: withoutHeader(async () => (await import('#/catalogue/StoryBookScreen')).StoryBookScreen),
  }),
};

/** The screens that open inside "ModalStack". They draw their own headers. */
export const modalRoutes: Partial<Record<ModalRoute, Route>> = {
  FlightVoucher: withoutHeader(
    async () => (await import('#/features/vouchers/flight/FlightVoucherScreen')).FlightVoucherScreen,
  ),
  TransferVoucher: withoutHeader(
    async () => (await import('#/features/vouchers/transfer/TransferVoucherScreen')).TransferVoucherScreen,
  ),
  ActivityVoucher: withoutHeader(
    async () => (await import('#/features/vouchers/activity/ActivityVoucherScreen')).ActivityVoucherScreen,
  ),
  HotelVoucher: withoutHeader(
    async () => (await import('#/features/vouchers/hotel/HotelVoucherScreen')).HotelVoucherScreen,
  ),
  RentalCarVoucher: withoutHeader(
    async () => (await import('#/features/vouchers/rentalCar/RentalCarVoucherScreen')).RentalCarVoucherScreen,
  ),
  PDFViewerScreen: withoutHeader(
    async () => (await import('#/features/vouchers/pdfViewer/PDFViewerScreen')).PDFViewerScreen,
  ),
};
