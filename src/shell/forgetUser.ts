// A logout has to reach these stores, also when no screen has loaded their code yet.
import '#/features/explore/page/lastPage';
import '#/features/shared/payment/paymentMemory';
import { logError } from '#/foundation/logging/logError';
import { forgetPictures } from '#/platform/media/pictureCache';

/** The stores empty themselves. Some of the pictures that were seen may show the user's own papers. */
export function forgetUser(): void {
  forgetPictures().catch(logError);
}
