import { loadPostTripData } from '#/features/shared/bookedTrip/loadTripFeed';
import { SCREEN_FORCE_NOTIFICATION } from '#/foundation/constants/routeNames';
import { logError } from '#/foundation/logging/logError';
import { navigationDispatcher } from '#/foundation/navigation/navigationService';
import { resetTo, resetToPostBookingHome } from '#/foundation/navigation/resetActions';
import { isPermitted } from '#/platform/push/push';

const mayNotify = () =>
  isPermitted().catch((error: unknown) => {
    logError(error);
    return true;
  });

/** Loads what the home shows while it isn't known yet whether it comes next. */
export async function loadHomeAhead(): Promise<void> {
  // Otherwise the traveller would be asked for the permission already.
  if (await mayNotify()) await loadPostTripData();
}

/**
 * Completes with what opens the home. Nobody gets past this without notifications: they tell when a voucher is ready or
 * a flight has changed.
 */
export async function preparePostBookingHome(): Promise<() => void> {
  if (await mayNotify()) return resetToPostBookingHome;
  return () => navigationDispatcher(resetTo(SCREEN_FORCE_NOTIFICATION));
}

export const openPostBookingHome = () => preparePostBookingHome().then((open) => open());
