import { StackActions } from '@react-navigation/native';

import { postBookingRoute } from '#/features/shared/homeRouting/postBookingRoute';
import {
  SCREEN_APP_LOGIN,
  SCREEN_PRETRIP_HOME_TABS,
  SCREEN_SAVED_ITINERARIES,
} from '#/foundation/constants/routeNames';
import { openLink } from '#/foundation/links/openLink';
import { logError } from '#/foundation/logging/logError';
import { navigateByName, navigationDispatcher } from '#/foundation/navigation/navigationService';
import { removeFromStack } from '#/foundation/navigation/removeFromStack';
import { resetToExploreTab } from '#/foundation/navigation/resetActions';
import { routeRegistry } from '#/foundation/navigation/routeRegistry';
import type { Navigation } from '#/foundation/navigation/ScreenProps';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { loadUserSpecificData } from '#/shell/launch/appOpenBootstrap';
import { isWorkWaiting } from '#/stores/machinery/unfinishedWork';
import { rootStore } from '#/stores/rootStore';

import type { AppLoginProps } from './AppLoginScreen';
import { resetToSavedItineraries, resetToYourBookings } from './resetAfterLogin';

interface Leaving extends AppLoginProps {
  isNewUser: boolean;
  /** Receives the progress, from 0 to 1. */
  onProgress: (progress: number) => void;
}

/** Takes a user who has just signed in back to where they were, or else to the screen that suits their trips. */
export async function leaveLogin({ navigation, route, isNewUser, onProgress }: Leaving): Promise<void> {
  const { deviceDetailsStore, userStore, yourBookingsStore, itineraries } = rootStore;
  const { resetTarget, deeplink } = route.params ?? {};

  onProgress(0.3);
  deviceDetailsStore.reset();
  void deviceDetailsStore.setDeviceDetails();
  loadUserSpecificData();
  // Wherever the user goes now, the next start chooses its first screen by the saved trips.
  const loadingTrips = yourBookingsStore.getUpcomingItineraries();

  // Who comes back after an expired session must find what they had begun, a payment above all.
  if (await isWorkWaiting()) await userStore.getUserDisplayDetailsShared();
  if (deeplink) {
    // The link's screen may be about a trip.
    await loadingTrips;
    await untilFocused(navigation);
    const [next] = yourBookingsStore.upcomingItineraries;
    if (next) await itineraries.selectItinerary(next.itineraryId);
  }
  await untilFocused(navigation);
  if (returnToSender({ navigation, route })) {
    // Going back from the next screen skips the sign-in.
    closeLogins(navigation, ({ key }) => key === route.key);
    openStories();
    return;
  }
  if (resetTarget === SCREEN_SAVED_ITINERARIES && !isNewUser) {
    navigationDispatcher(resetToSavedItineraries());
    return;
  }

  onProgress(0.5);
  const trips = await loadingTrips;
  if (!trips) logError('Failed to load upcoming itineraries at login');
  onProgress(0.7);

  await untilFocused(navigation);
  const [trip, ...otherTrips] = trips ?? [];
  const hasSeveral = otherTrips.length > 0;
  const onlyTripId = trip && !hasSeveral ? await itineraries.selectItinerary(trip.itineraryId) : undefined;
  onProgress(1);

  await untilFocused(navigation);
  openStories();
  if (onlyTripId) await postBookingRoute(onlyTripId, navigation);
  else if (!hasSeveral) navigationDispatcher(resetToExploreTab());
  else navigationDispatcher(resetToYourBookings());
}

const openStories = () => rootStore.appOverlayStore.onWelcomeStoriesModalOpen('LOGIN');

/** Tells whether a screen has sent the user here and has them back. */
function returnToSender({ navigation, route }: AppLoginProps): boolean {
  const { deeplink, passThrough } = route.params ?? {};
  const { callback, screenName, params } = passThrough ?? {};
  // A link may have led here from above another login.
  closeLogins(navigation, ({ key, name }) => name === SCREEN_APP_LOGIN && key !== route.key);
  callback?.();
  if (!navigation.isFocused()) return true;

  if (params?.goToPrevScreen && navigation.canGoBack()) navigation.goBack();
  else if (deeplink && screenName) {
    openLink({ link: screenName, screenData: params ?? {} });
    // A web page, or what opens above the screens, leaves the login in front.
    return !navigation.isFocused();
  } else if (screenName) navigateByName(screenName, params ?? {}, { replace: true });
  else return false;
  return true;
}

/** A login that was the first screen stands for the home, unless that is what follows. */
function closeLogins(navigation: Navigation, isOver: (route: { key: string; name: string }) => boolean) {
  const [first, next] = navigation.getState().routes;
  const isHomeNext = Boolean(routeRegistry.root.get(next?.name ?? '')?.tabs);
  if (first && isOver(first) && !isHomeNext)
    navigation.dispatch({ ...StackActions.replace(SCREEN_PRETRIP_HOME_TABS), source: first.key });
  removeFromStack(navigation, isOver);
}
