import { inTurn } from '#/features/shared/itinerary/openWork';
import { apiCall } from '#/foundation/api/apiCall';
import type { RequestOptions } from '#/foundation/api/createClient';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import { encodeSegment } from '#/foundation/constants/buildPath';
import { CONSTANT_coupon_remove, CONSTANT_loyalty_remove } from '#/foundation/constants/endpoints';
import { toastBottom } from '#/foundation/utils/toasts';
import type { ItineraryDetail } from '#/stores/records/Itinerary';

export const UNABLE_TO_REMOVE = 'Unable to remove coupon';

export interface OfferToRemove {
  itineraryId: string;
  /** Removes the redeemed coins instead of the coupon. */
  isLoyaltyCoin?: boolean;
}

/** Resolves to the reply with the changed itinerary. A refusal rejects with a `RefusalError` and shows no toast. */
export async function removeOffer({ itineraryId, isLoyaltyCoin }: OfferToRemove) {
  const toPath = isLoyaltyCoin ? CONSTANT_loyalty_remove : CONSTANT_coupon_remove;
  const path = toPath({ itineraryId: encodeSegment(itineraryId) });
  const remove = (options: RequestOptions) => apiCall<ItineraryDetail>(path, {}, 'DELETE', options);
  return inTurn(itineraryId, remove).then(expectSuccess, (error: unknown) => {
    toastBottom(UNABLE_TO_REMOVE);
    throw error;
  });
}
