import { useCallback } from 'react';

import { useApiRequest } from '#/foundation/api/useApiRequest';
import { encodeSegment } from '#/foundation/constants/buildPath';
import { CONSTANT_LOYALTY_CREDITS_UPDATE } from '#/foundation/constants/endpoints';

interface Reward {
  userId: string;
  internationalPoints?: number;
  domesticPoints?: number;
  reason?: string;
}

/** Credits loyalty coins to a user. The credit completes with whether the back end has given them. */
export function useReferralReward() {
  const [state, call] = useApiRequest();

  const credit = useCallback(
    async (reward: Reward, customerName: string): Promise<boolean> => {
      const route = CONSTANT_LOYALTY_CREDITS_UPDATE({
        ...reward,
        userId: encodeSegment(reward.userId),
        customerName: encodeURIComponent(customerName),
        reason: encodeURIComponent(reward.reason ?? ''),
      });
      return call({ route, method: 'PUT', requestBody: reward });
    },
    [call],
  );

  return [state, credit] as const;
}
