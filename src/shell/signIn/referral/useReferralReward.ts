import { useCallback } from 'react';

import { loyaltyCreditPath, type LoyaltyCredit } from '#/features/shared/coins/loyaltyCreditPath';
import { useApiRequest } from '#/foundation/api/useApiRequest';

/** Credits loyalty coins to a user. The credit completes with whether the back end has given them. */
export function useReferralReward() {
  const [state, call] = useApiRequest();

  const credit = useCallback(
    async (reward: LoyaltyCredit, customerName: string): Promise<boolean> => {
      return call({ route: loyaltyCreditPath(reward, customerName), method: 'PUT', requestBody: reward });
    },
    [call],
  );

  return [state, credit] as const;
}
