import {
  APP_REVIEW_CANCELLED,
  APP_REVIEW_SUBMITTED,
  NO_OF_USER_VISITS,
  RATING_RETRIGGER,
} from '#/foundation/constants/appConstants';
import { logError } from '#/foundation/logging/logError';
import { isLoggedIn } from '#/foundation/session/sessionCredential';
import { DAY_MS } from '#/foundation/utils/tripDays';
import { openReview } from '#/platform/app/appReview';
import { showDialog } from '#/platform/notices/dialog';
import { readItem, writeItem, writeItems } from '#/platform/storage/storage';
import { rootStore } from '#/stores/rootStore';

/** How long a user who answered "Later" isn't asked again. */
const PAUSE_DAYS = 15;

/** In milliseconds. Lets the dialog close before the store opens. */
const OPENING_DELAY = 500;

/** Counts the starts of this installation. The first one tells the back end about the device. */
export async function countUserVisit(): Promise<void> {
  const visits = await readItem(NO_OF_USER_VISITS);
  if (!visits && !(await isLoggedIn())) void rootStore.deviceDetailsStore.setDeviceDetails();
  await writeItem(NO_OF_USER_VISITS, String(Number(visits) + 1));
}

/** Asks for a rating, unless the user gave one, put it off lately or has hardly used the app. */
export async function showInAppReview(delaySeconds: number, minVisits: number): Promise<void> {
  const items = [APP_REVIEW_SUBMITTED, APP_REVIEW_CANCELLED, RATING_RETRIGGER, NO_OF_USER_VISITS];
  const [isSubmitted, isCancelled, putOffAt, visits] = await Promise.all(items.map(readItem));
  const isFirstTime = !isCancelled && Number(visits) > minVisits;
  const isPaused = Date.now() - Number(putOffAt) < PAUSE_DAYS * DAY_MS;
  if (isSubmitted || isPaused || !(isFirstTime || putOffAt)) return;
  setTimeout(triggerInAppReview, delaySeconds * 1000);
}

export function triggerInAppReview(): void {
  showDialog('App Rating', 'Enjoying our app? Kindly share your experience by rating us', [
    { text: 'Later', style: 'cancel', onPress: () => void putOff() },
    { text: 'OK', onPress: () => setTimeout(rate, OPENING_DELAY) },
  ]);
}

function putOff(): Promise<void> {
  return writeItems([
    [APP_REVIEW_CANCELLED, 'true'],
    [RATING_RETRIGGER, String(Date.now())],
  ]).catch(logError);
}

async function rate(): Promise<void> {
  try {
    await openReview();
    await writeItem(APP_REVIEW_SUBMITTED, 'true');
  } catch (error) {
    logError(error);
  }
}
