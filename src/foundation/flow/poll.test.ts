/*
 * Checks the timing, the failure and the cancelling of poll under fake timers, which let seconds
 * pass at once.
 */
import { poll } from './poll';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const after = <Value>(ms: number, value: Value) =>
  new Promise<Value>((resolve) => setTimeout(resolve, ms, value));

it('waits before each check, never overlaps two, and takes a falsy result as the end', async () => {
  const start = Date.now();
  const times: number[] = [];
  // push returns the new length, so the third check yields false and the earlier ones undefined.
  const check = () => after(500, times.push(Date.now() - start) === 3 ? false : undefined);

  const polling = poll(check, { interval: 1000 });
  await jest.runAllTimersAsync();

  expect(await polling).toBe(false);
  // Each check lasts 500 ms and the interval starts at its end: 1000 + 500 + 1000 = 2500, then
  // 4000.
  expect(times).toEqual([1000, 2500, 4000]);
});

it('ends with the failure of a check', async () => {
  const check = jest.fn().mockRejectedValue(new Error('offline'));
  // The expectation is attached before the timers run, so the rejection has a handler when it
  // comes.
  const failure = expect(poll(check, { interval: 1000 })).rejects.toThrow('offline');
  await jest.runAllTimersAsync();

  await failure;
  expect(check).toHaveBeenCalledTimes(1);
});

// A check runs from 1000 to 1500 ms, so 500 falls in the wait and 1200 within the check.
it.each([
  ['before it starts', undefined, 'done', 0],
  ['while it waits', 500, 'done', 0],
  ['during the check that would have ended it', 1200, 'done', 1],
  ['during a check that asks for another', 1200, undefined, 1],
])('stops when cancelled %s', async (_, cancelAt, result, checks) => {
  const life = new AbortController();
  if (cancelAt) setTimeout(() => life.abort(), cancelAt);
  else life.abort();
  const check = jest.fn(() => after(500, result));

  const failure = expect(poll(check, { interval: 1000, signal: life.signal })).rejects.toThrow('cancelled');
  await jest.runAllTimersAsync();

  await failure;
  expect(check).toHaveBeenCalledTimes(checks);
});
