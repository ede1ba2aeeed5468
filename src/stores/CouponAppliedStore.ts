import { apiCall } from '#/foundation/api/apiCall';
import type { ApiResponse } from '#/foundation/api/ApiResponse';
import { CONSTANT_productUrl } from '#/foundation/config/envConfig';
import { encodeSegment } from '#/foundation/constants/buildPath';
import { CONSTANT_coupon_apply, CONSTANT_coupon_remove } from '#/foundation/constants/endpoints';

import { defineStore } from './machinery/defineStore';
import { request } from './machinery/request';
import type { ItineraryDetail } from './records/Itinerary';

type Repriced = ApiResponse<ItineraryDetail> | undefined;

/** The coupon on the itinerary that is being booked. */
export class CouponAppliedStore {
  /** The coupon's code, or what is shown in its place, such as "500 coins". */
  code: string | null = null;
  /** The itinerary as it was priced after the last coupon was applied or removed. */
  couponDetails: Partial<ItineraryDetail> = {};
  isLoading = false;

  constructor() {
    defineStore(this);
  }

  setCode(code: string) {
    this.code = code;
  }

  removeCode() {
    this.code = null;
  }

  // Both complete with the back end's reply, which tells why it has refused, or with nothing when there is none.

  applyCoupon({ coupon, itineraryId }: { coupon: string; itineraryId: string }): Promise<Repriced> {
    this.code = coupon;
    return this.reprice('POST', () =>
      CONSTANT_coupon_apply({ coupon: encodeSegment(coupon), itineraryId: encodeSegment(itineraryId) }),
    );
  }

  async removeCoupon({ itineraryId }: { itineraryId: string }): Promise<Repriced> {
    const reply = await this.reprice('DELETE', () =>
      CONSTANT_coupon_remove({ itineraryId: encodeSegment(itineraryId) }),
    );
    if (reply?.status === 'SUCCESS') this.code = null;
    return reply;
  }

  private async reprice(method: 'POST' | 'DELETE', toPath: () => string): Promise<Repriced> {
    let answer: Repriced;
    await request(this, {
      send: async () => {
        answer = await apiCall<ItineraryDetail>(`api/${toPath()}`, {}, method, {
          baseUrl: CONSTANT_productUrl,
        });
        return answer;
      },
      onDone: (itinerary) => {
        this.couponDetails = itinerary ?? {};
      },
    });
    return answer;
  }
}
