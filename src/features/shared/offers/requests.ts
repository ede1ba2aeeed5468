import { apiCall } from '#/foundation/api/apiCall';
import type { RequestOptions } from '#/foundation/api/createClient';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import { encodeSegment, withQuery } from '#/foundation/constants/buildPath';
import {
  CONSTANT_coupon_apply,
  CONSTANT_coupon_remove,
  CONSTANT_getBankOffers,
  CONSTANT_getGenericOffers,
  CONSTANT_loyalty_apply,
  CONSTANT_loyalty_remove,
  CONSTANT_Offers,
} from '#/foundation/constants/endpoints';
import { readRecords } from '#/foundation/utils/readRecords';
import { toastBottom } from '#/foundation/utils/toasts';
import { askInTurn } from '#/stores/openWork';
import type { ItineraryDetail } from '#/stores/records/Itinerary';

import type { BankOffer, GenericCoupon } from './Offer';

interface TripPrice {
  isDomestic: boolean | undefined;
  cost: number;
}

const getList = async <Offer>(path: string) => readRecords((await apiCall<Offer[]>(path, {}, 'GET')).data);

const toQuery = ({ isDomestic, cost }: TripPrice) => ({
  destination: isDomestic ? 'DOMESTIC' : 'INTERNATIONAL',
  cost,
});

export const getItineraryBankOffers = (itineraryId: string) =>
  getList<BankOffer>(`${CONSTANT_Offers}/${encodeSegment(itineraryId)}`);

export const getBankOffersForPrice = (price: TripPrice) =>
  getList<BankOffer>(withQuery(CONSTANT_Offers, toQuery(price)));

export const getActiveBankOffers = (price?: TripPrice) =>
  getList<BankOffer>(withQuery(CONSTANT_getBankOffers, price ? toQuery(price) : {}));

/** The coupons for the itinerary or, without one, those for the user. */
export async function getCoupons({ itineraryId, userId }: { itineraryId?: string; userId?: string }) {
  if (itineraryId)
    return getList<GenericCoupon>(`${CONSTANT_getGenericOffers}/${encodeSegment(itineraryId)}`);
  return userId ? getList<GenericCoupon>(`${CONSTANT_getGenericOffers}/user/${encodeSegment(userId)}`) : [];
}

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
  const path = toPath({ coupon, itineraryId });
  const apply = (options: RequestOptions) => apiCall<ItineraryDetail>(path, {}, 'POST', options);
  return askInTurn(itineraryId, apply).then(expectSuccess, (error: unknown) => {
    if (showToastMessage) toastBottom(UNABLE_TO_APPLY);
    throw error;
  });
}

export const UNABLE_TO_REMOVE = 'Unable to remove coupon';

export interface OfferToRemove {
  itineraryId: string;
  /** Removes the redeemed coins instead of the coupon. */
  isLoyaltyCoin?: boolean;
}

/** Resolves to the reply with the changed itinerary. A refusal rejects with a `RefusalError` and shows no toast. */
export async function removeOffer({ itineraryId, isLoyaltyCoin }: OfferToRemove) {
  const toPath = isLoyaltyCoin ? CONSTANT_loyalty_remove : CONSTANT_coupon_remove;
  const path = toPath({ itineraryId });
  const remove = (options: RequestOptions) => apiCall<ItineraryDetail>(path, {}, 'DELETE', options);
  return askInTurn(itineraryId, remove).then(expectSuccess, (error: unknown) => {
    toastBottom(UNABLE_TO_REMOVE);
    throw error;
  });
}
