// A logout has to reach these stores, also when no screen has loaded their code yet.
import '#/features/explore/page/lastPage';
import '#/features/shared/itinerary/state/unpricedCopies';
import '#/features/shared/payment/paymentMemory';
import { logError } from '#/foundation/logging/logError';
import { forgetPictures } from '#/platform/media/pictureCache';
import { emptyStores } from '#/stores/machinery/defineStore';

/** Forgets what the stores know, and the pictures that were seen: some may show the user's own papers. */
export function forgetUser({ isWanted = true } = {}): void {
  emptyStores({ isWanted });
  forgetPictures().catch(logError);
}
