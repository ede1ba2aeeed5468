import { apiCall } from '#/foundation/api/apiCall';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import { CONSTANT_LOYALTY_CREDITS_UPDATE } from '#/foundation/constants/endpoints';

export interface LoyaltyCredit {
  userId: string;
  internationalPoints?: number;
  domesticPoints?: number;
  reason?: string;
}

/** Has the back end give loyalty coins to a user. Rejects when it refuses. */
export function creditCoins(credit: LoyaltyCredit, customerName: string) {
  const path = CONSTANT_LOYALTY_CREDITS_UPDATE({ ...credit, customerName });
  return apiCall(path, credit, 'PUT').then(expectSuccess);
}
