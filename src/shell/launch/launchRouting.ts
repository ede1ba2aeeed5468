import { postBookingRoute } from '#/features/shared/homeRouting/postBookingRoute';
import { SCREEN_PRE_TRIP_INTRO } from '#/foundation/constants/routeNames';
import { logError } from '#/foundation/logging/logError';
import { navigationDispatcher } from '#/foundation/navigation/navigationService';
import {
  FROM_WELCOME_FLOW,
  launchPretripScreen,
  resetTo,
  resetToExploreTab,
} from '#/foundation/navigation/resetActions';
import { forgetSession } from '#/foundation/session/logout';
import { isLoggedIn } from '#/foundation/session/sessionCredential';
import { wait } from '#/foundation/utils/wait';
import { readItem } from '#/platform/storage/storage';
import { hydrate } from '#/stores/machinery/hydrate';
import { records } from '#/stores/machinery/storeRecord';
import { rootStore } from '#/stores/rootStore';

/** Holds any text once the user has seen the introduction. */
export const PRE_TRIP_INTRO_ITEM = 'PreTripIntro';

/** The first screen is drawn by then. */
const DRAWING_TIME = 500;

/** Opens the first screen and completes when it can be shown. It fails when that isn't the one that was meant. */
export async function launchRouting(): Promise<true> {
  try {
    await openFirstScreen();
  } catch (error) {
    logError(error, { type: 'Unable to choose the first screen' });
    navigationDispatcher(resetToExploreTab());
    throw error;
  }
  await wait(DRAWING_TIME);
  return true;
}

async function openFirstScreen(): Promise<void> {
  const isKnown = await isLoggedIn();
  if (!isKnown) await finishLogout();
  if (isKnown && (await checkUpcomingItineraries())) {
    await postBookingRoute(getSelectedItineraryId());
  } else if (await isWelcomeStateComplete()) {
    navigationDispatcher(resetToExploreTab());
  } else if (isKnown || (await readItem(PRE_TRIP_INTRO_ITEM))) {
    rootStore.appOverlayStore.onWelcomeStoriesModalOpen('CAMPAIGN');
    navigationDispatcher(launchPretripScreen(isKnown ? undefined : FROM_WELCOME_FLOW));
  } else {
    navigationDispatcher(resetTo(SCREEN_PRE_TRIP_INTRO));
  }
}

/** Logging out takes a moment. An app that was ended within it still has the user's data, but no session. */
async function finishLogout(): Promise<void> {
  const { appState, userStore } = rootStore;
  await hydrate(userStore);
  if (!userStore.userDisplayDetails.userId) return;
  await Promise.all([...records.keys()].map(hydrate));
  appState.forgetPushToken();
  forgetSession();
}

async function checkUpcomingItineraries(): Promise<boolean> {
  const { yourBookingsStore, itineraries, userStore } = rootStore;
  // These stores decide whether a booked trip opens, and how.
  await Promise.all([yourBookingsStore, itineraries, userStore].map(hydrate));
  return yourBookingsStore.hasUpcomingItineraries;
}

async function isWelcomeStateComplete(): Promise<boolean> {
  const { welcomeStateStore } = rootStore;
  await hydrate(welcomeStateStore);
  const { skippedAt, seenMaritalStatus, seenTravelCountryPicker } = welcomeStateStore;
  return Boolean(skippedAt || (seenMaritalStatus && seenTravelCountryPicker));
}

/** Without a selected trip it begins to select the next one, and doesn't wait for that. */
function getSelectedItineraryId(): string {
  const { itineraries, yourBookingsStore } = rootStore;
  if (itineraries.selectedItineraryId) return itineraries.selectedItineraryId;
  const [next] = yourBookingsStore.upcomingItineraries;
  if (!next) return '';
  void itineraries.selectItinerary(next.itineraryId);
  return next.itineraryId;
}
