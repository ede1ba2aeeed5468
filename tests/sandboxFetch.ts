// Each test file talks to a sandbox of its own, through the app's real client and without a port.
//   import { sandbox } from '#tests/sandboxFetch';
//   sandbox.nextAnswer('mobile/voucher', 'fail');   sandbox.world.people.meera.token   sandbox.reset()
import dayjs from 'dayjs';

import { buildSettings } from '#/platform/buildSettings';
import { createSandbox } from '#sandbox/createSandbox';

export const sandbox = createSandbox();

const aborted = (signal: AbortSignal) =>
  new Promise<never>((_, reject) => {
    const fail = () => reject(signal.reason);
    if (signal.aborted) fail();
    signal.addEventListener('abort', fail, { once: true });
  });

export const sandboxFetch: typeof fetch = async (input, init) => {
  const request = new Request(input, init);
  if (!request.url.startsWith(buildSettings.sandboxOrigin)) {
    throw new Error(`A test asked for ${request.url}, but only the sandbox can be reached`);
  }
  return Promise.race([sandbox.app.request(request), aborted(request.signal)]);
};

/** Then a traveller in Europe is asked about the day. */
export const makeItEvening = () => sandbox.world.clock.set(sandbox.world.clock.day() + 19 * 60 * 60 * 1000);

/** In some time zones the device may have another day than the back end. */
export const agreeOnTheDay = () => sandbox.world.clock.set(dayjs().format('YYYY-MM-DD'));

/** The requests whose path has these words in it, the newest last. */
export const requestsTo = (path: string | RegExp) =>
  sandbox.requests.filter((seen) =>
    typeof path === 'string' ? seen.path.includes(path) : path.test(seen.path),
  );

export const bodiesSentTo = (path: string | RegExp) =>
  requestsTo(path)
    .filter(({ method }) => method !== 'GET')
    .map(({ body }) => body);
