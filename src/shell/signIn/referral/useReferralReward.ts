import { useCallback } from 'react';

import type { LoyaltyCredit } from '#/features/shared/coins/creditCoins';
import { useApiRequest } from '#/foundation/api/useApiRequest';
import { CONSTANT_LOYALTY_CREDITS_UPDATE } from '#/foundation/constants/endpoints';

/** Credits loyalty coins to a user. The credit completes with whether the back end has given them. */
export function useReferralReward() {
  const [state, call] = useApiRequest();

  const credit = useCallback(
    (reward: LoyaltyCredit, customerName: string): Promise<boolean> => {
      const route = CONSTANT_LOYALTY_CREDITS_UPDATE({ ...reward, customerName });
      return call({ route, method: 'PUT', requestBody: reward });
    },
    [call],
  );

  return [state, credit] as const;
}
