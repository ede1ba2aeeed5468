import { countUserVisit } from '#/features/shared/appReview/inAppReview';
import { toggleAnalyticsByEnvironment } from '#/foundation/analytics/toggleAnalyticsByEnvironment';
import { setUserAttributes } from '#/foundation/analytics/userDetails';
import { subscribeBranchLinks } from '#/foundation/links/attributionLinks';
import { logError } from '#/foundation/logging/logError';
import { getDeviceToken } from '#/foundation/push/getDeviceToken';
import { awaitSession } from '#/foundation/session/guestSession';
import { isLoggedIn } from '#/foundation/session/sessionCredential';
import { DAY_MS } from '#/foundation/utils/tripDays';
import { rootStore } from '#/stores/rootStore';

import { fetchLocale } from './requests';

/** By then the selected trip is usually loaded. */
const SEGMENT_DELAY = 5000;

/**
 * Everything that a start, or a new start after a logout, sets going once the first screen is chosen. Nothing waits
 * for it, and what fails is only missing until the next time.
 */
export function appOpenBootstrap(): void {
  fetchDeviceLocale().catch(logError);
  toggleAnalyticsByEnvironment();
  setTimeout(setUserSegmentAttributes, SEGMENT_DELAY);
  startSession().catch(logError);
  startUser().catch(logError);
}

async function fetchDeviceLocale(): Promise<void> {
  const { status, data } = await fetchLocale();
  if (status !== 'SUCCESS') return;
  const market = data?.locale || 'in';
  const language = data?.['locale-code'] || 'in';
  // Both are saved. A malformed market would break every request's headers, a malformed language every price.
  if (isCode(market, /^[a-z]{2,3}$/i)) rootStore.deviceLocaleStore.updateDeviceLocale(market);
  if (isCode(language, LANGUAGE_TAG)) rootStore.deviceLocaleStore.updateDeviceLocaleCode(language);
}

/** Language, script and region, as in "en-IN" or "zh-Hant-TW". */
const LANGUAGE_TAG = /^[a-z]{2,3}(-[a-z]{4})?(-[a-z]{2}|-\d{3})?$/i;

const isCode = (value: unknown, form: RegExp) => typeof value === 'string' && form.test(value);

async function startSession(): Promise<void> {
  const hasSession = await awaitSession();
  subscribeBranchLinks();
  countUserVisit().catch(logError);
  loadGenericData();
  if (hasSession) void getDeviceToken();
}

async function startUser(): Promise<void> {
  if (!(await isLoggedIn())) return rootStore.loyaltyCoinsStore.reset();
  // The first screen may have asked for the profile already.
  void rootStore.userStore.getUserDisplayDetailsShared();
  void rootStore.notificationStore.getNotifications();
}

/** Loads what belongs to the user who has just signed in. */
export function loadUserSpecificData(): void {
  void rootStore.userStore.getUserDisplayDetails();
  void rootStore.notificationStore.getNotifications();
}

export function loadGenericData(): void {
  const { storiesStore, gamesStore, citiesStore, appState } = rootStore;
  void storiesStore.getStories();
  void gamesStore.getGames();
  void citiesStore.getCityList();
  void citiesStore.getIndianCities();
  void appState.getTravelCountryRules();
}

/** Tells marketing whom it has to do with. */
function setUserSegmentAttributes(): void {
  const { itineraries, yourBookingsStore } = rootStore;
  try {
    if (!itineraries.selectedItineraryId) {
      setUserAttributes('userType', 'guest');
      return;
    }
    const { startDate = NaN, lastDate = NaN } = itineraries.startEndDates;
    const isBooked = yourBookingsStore.hasUpcomingItineraries;
    const wasBooked = yourBookingsStore.completedItineraries.length > 0;
    setUserAttributes('region', itineraries.regionName);
    setUserAttributes(
      'countries',
      itineraries.countries.map(({ name }) => name),
    );
    setUserAttributes(
      'cities',
      itineraries.cities.map(({ cityName }) => cityName),
    );
    setUserAttributes('userType', isBooked ? 'booked' : wasBooked ? 'past-booked' : 'guest');
    setUserAttributes('visaSupport', itineraries.visa.length > 0);
    setUserAttributes('onTrip', Date.now() >= Number(startDate) && Date.now() < Number(lastDate) + DAY_MS);
  } catch (error) {
    logError(error, { type: 'Error while trying to set user segment' });
  }
}
