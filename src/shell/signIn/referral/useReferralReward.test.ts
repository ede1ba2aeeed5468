/*
 * Calls the credit function of the hook as a signed-in user against the sandbox and checks both
 * the request it sends and the boolean it completes with.
 */
import { act, renderHook } from '@testing-library/react-native';

import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { rootStore } from '#/stores/rootStore';
import { sandbox } from '#tests/sandboxFetch';

import { useReferralReward } from './useReferralReward';

test('credits a user, and tells whether the back end has done it', async () => {
  updateStoreService(rootStore);
  await registerTokenV2(sandbox.world.people.arjun.token);
  const { result } = renderHook(() => useReferralReward());
  const reward = { userId: 'meera', domesticPoints: 50, reason: 'quiz points' };
  const credit = () => act(() => result.current[1](reward, 'Tom & Asha'));

  expect(await credit()).toBe(true);
  // The query turns the 50 points into the text '50', while the body keeps the number. The "&" in
  // the name must arrive as part of the value and not split the query.
  expect(sandbox.requests.at(-1)).toMatchObject({
    method: 'PUT',
    path: 'user/rewards/meera/app/loyalty',
    query: { customerName: 'Tom & Asha', domesticPoints: '50', reason: 'quiz points' },
    body: reward,
  });
  // The same credit is now answered with an error status, which has to come out as false and not
  // as a rejection.
  sandbox.nextAnswer('user/rewards/:userId/app/loyalty', { status: 'ERROR' });
  expect(await credit()).toBe(false);
});
