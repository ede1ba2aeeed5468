import { apiCall } from '#/foundation/api/apiCall';
import type { ApiResponse } from '#/foundation/api/ApiResponse';
import { CONSTANT_coupon_apply, CONSTANT_coupon_remove } from '#/foundation/constants/endpoints';

import { defineStore } from './machinery/defineStore';
import { request } from './machinery/request';
import { askInTurn } from './openWork';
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
    return this.reprice(itineraryId, 'POST', () => CONSTANT_coupon_apply({ coupon, itineraryId }));
  }

  async removeCoupon({ itineraryId }: { itineraryId: string }): Promise<Repriced> {
    const reply = await this.reprice(itineraryId, 'DELETE', () => CONSTANT_coupon_remove({ itineraryId }));
    if (reply?.status === 'SUCCESS') this.code = null;
    return reply;
  }

  private async reprice(
    itineraryId: string,
    method: 'POST' | 'DELETE',
    toPath: () => string,
  ): Promise<Repriced> {
    let answer: Repriced;
    await request(this, {
      send: async () => {
        answer = await askInTurn(itineraryId, async (options) =>
          apiCall<ItineraryDetail>(toPath(), {}, method, options),
        );
        return answer;
      },
      onDone: (itinerary) => {
        this.couponDetails = itinerary ?? {};
      },
    });
    return answer;
  }
}
