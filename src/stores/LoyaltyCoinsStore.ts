import { apiCall } from '#/foundation/api/apiCall';
import { CONSTANT_productUrl } from '#/foundation/config/envConfig';
import { CONSTANT_LOYALTY_CREDITS } from '#/foundation/constants/endpoints';

import { defineStore, resetStore } from './machinery/defineStore';
import { request } from './machinery/request';
import type { LoyaltyCoinsBalance } from './records/LoyaltyCoins';

const NO_COINS: LoyaltyCoinsBalance = {
  domesticLoyaltyBalance: 0,
  internationalLoyaltyBalance: 0,
  userId: '',
  referralCode: '',
  referralAmountCredited: 0,
  referralAmountPending: 0,
  totalBookedAmount: 0,
  tier: null,
  incrementReferralCount: false,
  numberOfReferrals: 0,
};

/** The user's coins, membership and referrals. */
export class LoyaltyCoinsStore {
  loyaltyCoins = NO_COINS;
  /** Somebody's coins were loaded since the app started. */
  isLoaded = false;
  isLoading = false;
  hasError = false;

  constructor() {
    defineStore(this);
  }

  /** Whether `loyaltyCoins` are the user's, and not those of nobody. */
  get isKnown() {
    return this.loyaltyCoins !== NO_COINS;
  }

  /** Completes with whether they have come. */
  getLoyaltyCoins(userId: string): Promise<boolean> {
    const path = CONSTANT_LOYALTY_CREDITS({ userId, includeReferral: true });
    return request(this, {
      about: 'coins',
      send: () => apiCall<LoyaltyCoinsBalance>(path, {}, 'GET', { baseUrl: CONSTANT_productUrl }),
      onDone: (coins) => {
        if (!coins) throw new Error('The reply holds no coins');
        this.loyaltyCoins = coins;
        this.isLoaded = true;
      },
    });
  }

  reset() {
    resetStore(this, ['loyaltyCoins']);
  }
}
