import { inTurn } from '#/features/shared/itinerary/openWork';
import { apiCall } from '#/foundation/api/apiCall';
import type { RequestOptions } from '#/foundation/api/createClient';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import { encodeSegment } from '#/foundation/constants/buildPath';
import { CONSTANT_coupon_apply, CONSTANT_loyalty_apply } from '#/foundation/constants/endpoints';
import { toastBottom } from '#/foundation/utils/toasts';
import type { ItineraryDetail } from '#/stores/records/Itinerary';

export const UNABLE_TO_APPLY = 'Unable to apply coupon';

export interface OfferToApply {
  /** A coupon's code, or the number of coins to redeem. */
  coupon: string | number;
  itineraryId: string;
  isLoyaltyCoin?: boolean;
  /** False when the caller reports a failure in words of its own. */
  showToastMessage?: boolean;
}

/** Resolves to the reply with the changed itinerary. A refusal rejects with a `RefusalError` and shows no toast. */
export async function applyOffer({
  coupon,
  itineraryId,
  isLoyaltyCoin,
  showToastMessage = true,
}: OfferToApply) {
  const toPath = isLoyaltyCoin ? CONSTANT_loyalty_apply : CONSTANT_coupon_apply;
  const path = toPath({ coupon: encodeSegment(coupon), itineraryId: encodeSegment(itineraryId) });
  const apply = (options: RequestOptions) => apiCall<ItineraryDetail>(path, {}, 'POST', options);
  return inTurn(itineraryId, apply).then(expectSuccess, (error: unknown) => {
    if (showToastMessage) toastBottom(UNABLE_TO_APPLY);
    throw error;
  });
}
