import { lastPage } from '#/features/explore/page/lastPage';
import { openWork } from '#/stores/openWork';
import { paymentMemory } from '#/features/shared/payment/paymentMemory';
import { logError } from '#/foundation/logging/logError';
import { forgetPictures } from '#/platform/media/pictureCache';
import { resetStore } from '#/stores/machinery/defineStore';
import { rootStore } from '#/stores/rootStore';

/**
 * What a logout leaves in place otherwise: all that is open above the screens, a coupon, the explore home, what is
 * open or paid for an itinerary, and the pictures that were seen, some of which may show the user's own papers.
 */
export function forgetUser(): void {
  const { appOverlayStore, infoStore, couponAppliedStore } = rootStore;
  const stores = [appOverlayStore, infoStore, couponAppliedStore, lastPage, openWork, paymentMemory];
  stores.forEach((store) => resetStore(store));
  forgetPictures().catch(logError);
}
