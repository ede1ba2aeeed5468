import { lastPage } from '#/features/explore/page/lastPage';
import { resetStore } from '#/stores/machinery/defineStore';
import { rootStore } from '#/stores/rootStore';

/** What a logout leaves in place otherwise: all that is open above the screens, a coupon, and the explore home. */
export function forgetUser(): void {
  const { appOverlayStore, infoStore, couponAppliedStore } = rootStore;
  [appOverlayStore, infoStore, couponAppliedStore, lastPage].forEach((store) => resetStore(store));
}
