/*
 * Runs `apiCall` and `outsideCall` against a sandboxed back end, watching requests through a spy
 * on `fetch` and alerts through `shownDialogs`. Before each test the sandbox is reset and a known
 * user signed in; the tests of an expired stored session then overwrite that token with a stale
 * one. The session tests wait a moment before they look at dialogs and credentials, because a call
 * doesn't wait for the logout it starts.
 */
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { isLoggedIn, registerTokenV2 } from '#/foundation/session/sessionCredential';
import { clearCredential, readCredential } from '#/platform/storage/credentials';
import { rootStore } from '#/stores/rootStore';
import { shownDialogs } from '#tests/device/dialog';
import { sandbox } from '#tests/sandboxFetch';

import { apiCall } from './apiCall';
import { outsideCall } from './outsideCall';

const PATH = 'misc/preferredlanguages';
const signIn = () => registerTokenV2(sandbox.world.people.meera.token);
const settle = (time = 500) => new Promise((resolve) => setTimeout(resolve, time));
const lastHeaders = () => new Headers(fetchSpy.mock.lastCall?.[1]?.headers);

let fetchSpy: jest.SpiedFunction<typeof fetch>;

beforeAll(() => updateStoreService(rootStore));

beforeEach(async () => {
  fetchSpy = jest.spyOn(globalThis, 'fetch');
  sandbox.reset();
  shownDialogs.length = 0;
  await signIn();
});

// One test gives the spy a fixed answer, which would otherwise reach the tests after it.
afterEach(() => fetchSpy.mockRestore());

test('sends the stored token and the device with a request, unless the caller gives others', async () => {
  await apiCall(PATH, {}, 'GET');
  // `apiCall` has turned `{}` into text, but the client drops the body of a GET, which `fetch`
  // would reject.
  expect(fetchSpy.mock.lastCall?.[1]?.body).toBeUndefined();
  expect(Object.fromEntries(lastHeaders())).toMatchObject({
    authorization: sandbox.world.people.meera.token,
    'content-type': 'application/json',
    ismobile: 'true',
    locale: rootStore.deviceLocaleStore.deviceLocale,
  });

  await apiCall('user/getUserDetails', {}, 'GET', {
    authorization: sandbox.world.people.arjun.token,
    extraHeaders: { locale: 'ae' },
  });
  expect(lastHeaders().get('authorization')).toBe(sandbox.world.people.arjun.token);
  expect(lastHeaders().get('locale')).toBe('ae');
});

test('gives nothing of the session to strangers, whose 401 is a failure like any other', async () => {
  fetchSpy.mockResolvedValue(new Response('{}', { status: 401 }));
  await expect(apiCall('forecast', {}, 'GET', { baseUrl: 'https://weather.example/' })).rejects.toThrow(
    '401',
  );
  // For a foreign host the client doesn't read the session, so no token is sent and the 401
  // rejects instead of giving EXPIRED.
  expect(Object.fromEntries(lastHeaders())).toEqual({ 'content-type': 'application/json' });

  await expect(outsideCall('https://weather.example/forecast')).rejects.toThrow('401');
  expect(Object.fromEntries(lastHeaders())).toEqual({});
  expect(await isLoggedIn()).toBe(true);
});

test.each([
  ['fail', 'rejects', '{"status":500,"url":"http://localhost:4100/api/misc/preferredlanguages"}'],
  ['malformed', 'rejects', 'JSON'],
  [204, 'resolves', { status: 'SUCCESS' }],
  [
    { status: 'Success', data: { paymentStatus: 'paid' } },
    'resolves',
    { status: 'SUCCESS', data: { paymentStatus: 'paid' } },
  ],
] as const)('an answer that is %j %s', async (answer, outcome, expected) => {
  sandbox.nextAnswer(PATH, answer);
  // The expected error closes its URL right after the path, so the mobile number in the query must
  // not get into it.
  const call = apiCall(`${PATH}?mobileNumber=9000000001`, {}, 'GET');
  if (outcome === 'resolves') await expect(call).resolves.toEqual(expected);
  else await expect(call).rejects.toThrow(expected);
});

test('a field that is null, or a gap among records, reads as one that is left out', async () => {
  // The null among the room records goes, while the one beside a number in `[null, 5]` stays.
  const data = { dates: null, rooms: [null, { adults: 2, childAges: null }, { childAges: [null, 5] }] };
  sandbox.nextAnswer(PATH, { status: 'SUCCESS', data });
  expect(await apiCall(PATH, {}, 'GET')).toEqual({
    status: 'SUCCESS',
    data: { rooms: [{ adults: 2 }, { childAges: [null, 5] }] },
  });
});

test('fails after a minute without an answer', async () => {
  jest.useFakeTimers();
  sandbox.nextAnswer(PATH, 'hang');
  // The expectation is attached before the clock moves, so the rejection is handled when it comes.
  const call = expect(apiCall(PATH, {}, 'GET')).rejects.toThrow('Request timed out!');
  // The async variant lets promises proceed: the client awaits the session, headers and metric
  // before it starts its own timer.
  await jest.advanceTimersByTimeAsync(60_000);
  await call;
  jest.useRealTimers();
});

test('an expired session ends once, with one notice, however many requests it meets', async () => {
  await registerTokenV2('a-token-of-long-ago');
  // Both carry the same stale token and share one notice, so the later 401 finds the notice shown
  // or the credential gone.
  const replies = await Promise.all([apiCall(PATH, {}, 'GET'), apiCall(PATH, {}, 'GET')]);
  expect(replies).toEqual([{ status: 'EXPIRED' }, { status: 'EXPIRED' }]);
  await settle();
  expect(shownDialogs).toMatchObject([
    { title: 'Oops!', message: 'Session Expired... Please Login again!', buttons: [{ text: 'OK' }] },
  ]);
  expect(await readCredential()).toBeNull();
});

test('a late answer to a session that is over does not end the one that followed', async () => {
  await registerTokenV2('a-token-of-long-ago');
  const answer = sandbox.holdAnswer(PATH);
  const call = apiCall(PATH, {}, 'GET');
  // Lets the request leave with the old token; after an earlier sign-in it could read the new one,
  // and there would be no late answer to test.
  await settle(20);
  await clearCredential();
  await signIn();
  answer();
  expect(await call).toEqual({ status: 'EXPIRED' });
  await settle();
  expect(shownDialogs).toEqual([]);
  expect(await isLoggedIn()).toBe(true);
});

test('the refusal of a token that the caller gave leaves the stored session alone', async () => {
  // The stored session makes this 401 read as EXPIRED, but its token differs from the one sent, so
  // it isn't ended.
  const options = { authorization: 'a-token-of-somebody' };
  expect(await apiCall(PATH, {}, 'GET', options)).toEqual({ status: 'EXPIRED' });
  await settle();
  expect(shownDialogs).toEqual([]);
  expect(await isLoggedIn()).toBe(true);
});
