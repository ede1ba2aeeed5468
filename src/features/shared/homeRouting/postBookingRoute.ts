import dayjs from 'dayjs';
import { when } from 'mobx';

import { OTA_VERSION } from '#/foundation/constants/appConstants';
import { SCREEN_AGENT_FEEDBACK } from '#/foundation/constants/routeNames';
import { logError } from '#/foundation/logging/logError';
import { navigationDispatcher } from '#/foundation/navigation/navigationService';
import { resetTo } from '#/foundation/navigation/resetActions';
import type { Navigation } from '#/foundation/navigation/ScreenProps';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { isLoggedIn } from '#/foundation/session/sessionCredential';
import { isStaycation } from '#/stores/bookedTrip/isStaycation';
import type { FeedbackType } from '#/stores/records/TripOwner';
import type { UserTransitionStatus } from '#/stores/records/UserTransitionStatus';
import { rootStore } from '#/stores/rootStore';

import { loadHomeAhead, preparePostBookingHome } from './openPostBookingHome';
import { prepareAccountOwnerIntro, preparePostBookingIntro } from './tripIntroductions';

/** After this the feed opens with its spinner, so that a network that hangs doesn't hold the splash screen. */
const SELECTION_TIMEOUT = 8000;

/**
 * Opens a booked trip: with what its traveller hasn't been shown yet, a question about the people who look after
 * it, or its home. Each of those screens calls this again when it is done. What is opened replaces all screens, so it
 * waits as long as something covers the one that asks, and opens only if that still wants it.
 */
export async function postBookingRoute(
  itineraryId: string,
  asker?: Navigation,
  isStillWanted = () => true,
): Promise<void> {
  const open = await prepareNext(itineraryId);
  await untilFocused(asker);
  if (isStillWanted()) open?.();
}

/** Completes with what opens the next screen, or with nothing when the session has ended. */
async function prepareNext(itineraryId: string): Promise<(() => void) | undefined> {
  const { itineraries, userStore, userFlowTransitionStore } = rootStore;
  if (itineraryId === itineraries.visitedId) return preparePostBookingHome();
  // What is shown first depends on the kind of trip, which isn't known until the trip is loaded.
  if (!(await waitForSelection(itineraryId))) return preparePostBookingHome();

  const trip = itineraries.selectedItinerary;
  if (isStaycation(trip) || trip.version === OTA_VERSION || userStore.isTesterUser)
    return preparePostBookingHome();

  void loadHomeAhead();
  const status = await userFlowTransitionStore.loadUserTransitionStatus(itineraryId);
  if (!status) {
    logError('Unable to load user transition status');
    // Without a session the login is open by now.
    return (await isLoggedIn()) ? preparePostBookingHome() : undefined;
  }
  if (!status.seenPostBookingIntro) return preparePostBookingIntro();
  if (!status.seenOpsIntro)
    return prepareAccountOwnerIntro(itineraryId, trip.itinerary?.regionCode === 'mle');
  const question = nextQuestion(status);
  return question ? () => openAgentFeedback(question) : preparePostBookingHome();
}

/**
 * Leads from the introduction to rating the sales owner. When the back end can't be told that the
 * introduction was seen, it stays open.
 */
export async function openSOFeedback(itineraryId: string, asker: Navigation): Promise<boolean> {
  const isTold = await rootStore.userFlowTransitionStore.userSeenPostBookingIntro(itineraryId);
  if (!isTold) return false;
  await untilFocused(asker);
  openAgentFeedback('SALES_OWNER');
  return true;
}

/** Resolves to whether the trip was selected, or has failed to load, in time. */
function waitForSelection(itineraryId: string): Promise<boolean> {
  const { itineraries } = rootStore;
  const hasEnded = () => itineraries.selectedItineraryId === itineraryId || !itineraries.isLoading;
  return when(hasEnded, { timeout: SELECTION_TIMEOUT }).then(
    () => true,
    () => false,
  );
}

function openAgentFeedback(fbType: FeedbackType): void {
  navigationDispatcher(resetTo(SCREEN_AGENT_FEEDBACK, { fbType }));
}

/** Whom the traveller is to rate now. */
function nextQuestion({ feedbacks, visaGranted }: UserTransitionStatus): FeedbackType | undefined {
  if (!feedbacks) return undefined;
  const { selectedItinerary, startEndDates } = rootStore.itineraries;
  const { startDate, lastDate } = startEndDates;
  const isOpen = (type: FeedbackType) => !feedbacks.some(({ feedbackType }) => feedbackType === type);

  const bookedDaysAhead = dayjs(startDate).diff(selectedItinerary.itinerary?.bookingDateMillis, 'day');
  const isAboutToStart = bookedDaysAhead > 4 && dayjs(startDate).diff(undefined, 'day') <= 3;
  const isAboutToEnd = dayjs(lastDate).diff(undefined, 'day') <= 0;
  const isLongOver = dayjs(lastDate).diff(undefined, 'month') <= -1;

  if (isLongOver) return undefined;
  if (isOpen('SALES_OWNER')) return 'SALES_OWNER';
  if (isOpen('POST_BOOKING_SUPPORT') && isAboutToStart) return 'POST_BOOKING_SUPPORT';
  if (isOpen('ON_TRIP_SUPPORT') && isAboutToEnd) return 'ON_TRIP_SUPPORT';
  return visaGranted && isOpen('VISA_OWNER') ? 'VISA_OWNER' : undefined;
}
