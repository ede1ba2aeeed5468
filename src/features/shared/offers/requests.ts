import { apiCall } from '#/foundation/api/apiCall';
import { encodeSegment, withQuery } from '#/foundation/constants/buildPath';
import {
  CONSTANT_getBankOffers,
  CONSTANT_getGenericOffers,
  CONSTANT_Offers,
} from '#/foundation/constants/endpoints';
import { readRecords } from '#/foundation/utils/readRecords';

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

/** Those of the itinerary, else those of the user, else none. */
export async function getCoupons({ itineraryId, userId }: { itineraryId?: string; userId?: string }) {
  if (itineraryId)
    return getList<GenericCoupon>(`${CONSTANT_getGenericOffers}/${encodeSegment(itineraryId)}`);
  return userId ? getList<GenericCoupon>(`${CONSTANT_getGenericOffers}/user/${encodeSegment(userId)}`) : [];
}
