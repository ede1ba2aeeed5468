/*
 * Drives the `useApiRequest` hook through the real `apiCall` and a sandboxed back end, comparing
 * what a call returns with the state it leaves. A refusal counts as an answer, whereas a missing
 * status or a server failure rejects.
 */
import { act, renderHook } from '@testing-library/react-native';

import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { rootStore } from '#/stores/rootStore';
import { sandbox } from '#tests/sandboxFetch';

import { useApiRequest } from './useApiRequest';

beforeAll(() => updateStoreService(rootStore));

test.each([
  [
    { status: 'success' },
    true,
    { isError: false, isSuccess: true, successResponseData: { status: 'SUCCESS' } },
  ],
  [{ status: 'ERROR' }, false, { isError: false, isSuccess: true, failureResponseData: { status: 'ERROR' } }],
  [{ bare: {} }, 'fails', { isError: true, isSuccess: false }],
  ['fail', 'fails', { isError: true, isSuccess: false }],
] as const)('after the answer %j the call gives %s', async (answer, outcome, state) => {
  sandbox.nextAnswer('misc/preferredlanguages', answer as 'fail');
  const { result } = renderHook(() => useApiRequest());
  // Turns a rejection into a value, so that one table can hold all three outcomes.
  const call = () => result.current[1]({ route: 'misc/preferredlanguages' }).catch(() => 'fails');
  expect(await act(call)).toBe(outcome);
  expect(result.current[0]).toEqual({ isLoading: false, ...state });
});

test('of two overlapping calls the newer one writes the state, and each has its own result', async () => {
  const answerOlder = sandbox.holdAnswer('misc/preferredlanguages');
  sandbox.nextAnswer('locale', { status: 'ERROR' });
  const { result } = renderHook(() => useApiRequest());
  // The function stays the same across renders, so one reference serves both calls.
  const [, call] = result.current;

  await act(async () => {
    const older = call({ route: 'misc/preferredlanguages' });
    expect(await call({ route: 'locale' })).toBe(false);
    // The older call ends last. Its number is 1 while the newest is 2, so its state is dropped,
    // yet its promise still gives true.
    answerOlder();
    expect(await older).toBe(true);
  });
  expect(result.current[0].failureResponseData).toEqual({ status: 'ERROR' });
  expect(result.current[0].successResponseData).toBeUndefined();
});
