/*
 * Runs the hook against a sandboxed network, first with the usual reply and then with a refusal,
 * and checks both the query that was sent and the state that the hook ends in.
 */
import { act, renderHook } from '@testing-library/react-native';

import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { rootStore } from '#/stores/rootStore';
import { sandbox } from '#tests/sandboxFetch';

import { usePageData } from './usePageData';

beforeAll(() => updateStoreService(rootStore));

test('gives a page with the whole reply, and so does a refusal', async () => {
  const { result } = renderHook(() => usePageData());
  // Reads `result.current` at the time of the call, so it uses the function of the latest render.
  // `act` lets the state settle before the checks.
  const fetchPage = (name?: string) => act(() => result.current[1](name));

  expect(await fetchPage()).toBe(true);
  expect(sandbox.requests.at(-1)?.query).toMatchObject({ pageName: 'mobile_explore', os: 'android' });
  expect(result.current[0].successResponseData?.data?.[0]?.value).not.toHaveLength(0);

  const refusal = { status: 'ERROR', message: 'This sale is over' };
  sandbox.nextAnswer('data/page', refusal);
  expect(await fetchPage('mobile_sale')).toBe(false);
  expect(sandbox.requests.at(-1)?.query.pageName).toBe('mobile_sale');
  // A refusal resolves to false, yet `isSuccess` is true, and the reply lands in
  // `failureResponseData`.
  expect(result.current[0]).toMatchObject({ isSuccess: true, failureResponseData: refusal });
});
