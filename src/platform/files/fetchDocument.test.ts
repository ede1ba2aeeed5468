/*
 * Checks on a faked clock that a silent download fails.
 */
import { buildSettings } from '#/platform/buildSettings';
import { sandbox } from '#tests/sandboxFetch';

import { fetchDocument } from './fetchDocument';

it('gives up a download on which nothing has come for a minute', async () => {
  // These stay real, so that the promises and streams beneath `fetch` can go on while the timers
  // stand still.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  sandbox.nextAnswer('files/passport.png', 'hang');
  const address = `${buildSettings.sandboxOrigin}files/passport.png`;
  // Caught before the clock moves, or the failure would count as an unhandled rejection.
  const download = fetchDocument(address, () => undefined).catch(() => 'given up');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await download).toBe('given up');
});
