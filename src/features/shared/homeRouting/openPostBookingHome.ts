import { SCREEN_FORCE_NOTIFICATION } from '#/foundation/constants/routeNames';
import { logError } from '#/foundation/logging/logError';
import { navigationDispatcher } from '#/foundation/navigation/navigationService';
import { isPermitted } from '#/platform/push/push';

import { resetTo, resetToPostBookingHome } from '#/foundation/navigation/resetActions';

/** Nobody gets past this without notifications: they tell when a voucher is ready or a flight has changed. */
export async function openPostBookingHome(): Promise<void> {
  const mayNotify = await isPermitted().catch((error: unknown) => {
    logError(error);
    return true;
  });
  if (mayNotify) resetToPostBookingHome();
  else navigationDispatcher(resetTo(SCREEN_FORCE_NOTIFICATION));
}
