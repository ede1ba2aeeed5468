/*
 * Tests a flow through its hook and provider: actions must read current state, and unmounting must
 * end the run.
 */
import { act, renderHook } from '@testing-library/react-native';

import { createFlow } from './createFlow';

const counter = createFlow('counter', { count: 0, step: 1 }, ({ get, set, signal }) => ({
  async raise() {
    await Promise.resolve();
    set({ count: get().count + get().step });
  },
  hasEnded: () => signal.aborted,
}));

const open = (step?: number) =>
  renderHook(counter.useFlow, {
    wrapper: ({ children }) => (
      <counter.Provider initialState={step ? { step } : undefined}>{children}</counter.Provider>
    ),
  });

it('lets actions that were obtained earlier read the state of the moment', async () => {
  const { result } = open(5);
  const [, actions] = result.current;

  // Both calls pause before reading. The first makes 0 + 5 = 5, the second 5 + 5 = 10; state
  // captured at render would give 5.
  await act(() => Promise.all([actions.raise(), actions.raise()]));

  expect(result.current[0].count).toBe(10);
  expect(result.current[1]).toBe(actions);
});

it('ends with its provider, and leaves nothing to the next visit', async () => {
  const first = open(5);
  const [, actions] = first.result.current;
  await act(actions.raise);
  expect(actions.hasEnded()).toBe(false);

  first.unmount();

  expect(actions.hasEnded()).toBe(true);
  // The first run had reached a count of 5 with step 5, so the plain defaults prove that a new run
  // began.
  expect(open().result.current[0]).toEqual({ count: 0, step: 1 });
});
