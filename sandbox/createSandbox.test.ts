import { sandbox } from '#tests/sandboxFetch';

const origin = 'http://localhost:4100/';

interface Options {
  token?: string;
  headers?: Record<string, string>;
  body?: unknown;
}

const ask = (method: string, path: string, { token, headers, body }: Options = {}) =>
  fetch(origin + path, {
    method,
    headers: {
      'Content-Type': 'application/json',
      ...(token && { Authorization: token }),
      ...headers,
    },
    body: method === 'GET' ? undefined : JSON.stringify(body ?? {}),
  });

const reply = async (...request: Parameters<typeof ask>) => (await ask(...request)).json();

const { people, clock } = sandbox.world;

describe('every request', () => {
  beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());
  afterEach(() => jest.restoreAllMocks());

  it('is refused when its token is unknown, and answered without one', async () => {
    expect((await ask('GET', 'api/data/country', { token: 'of-yesterday' })).status).toBe(401);
    expect(await reply('GET', 'api/data/country')).toMatchObject({ status: 'SUCCESS' });
  });

  it('tells which path is missing, also in the log', async () => {
    const answer = await ask('PATCH', 'api/no/such/path');
    expect(answer.status).toBe(501);
    expect((await answer.json()).message).toContain('PATCH /api/no/such/path');
    expect(console.error).toHaveBeenCalledWith(expect.stringContaining('PATCH /api/no/such/path'));
  });

  it.each(['api/user/getUserDetails', 'device/links', 'no/such/path'])(
    'may come from a browser with headers of its own: %s',
    async (path) => {
      const { headers } = await ask('OPTIONS', path, {
        headers: {
          Origin: 'http://localhost:8081',
          'Access-Control-Request-Method': 'PATCH',
          'Access-Control-Request-Headers': 'deviceid,ismobile',
        },
      });
      expect(headers.get('Access-Control-Allow-Origin')).toBe('*');
      expect(headers.get('Access-Control-Allow-Methods')).toContain('PATCH');
      expect(headers.get('Access-Control-Allow-Headers')).toBe('deviceid,ismobile');
      expect((await ask('GET', path)).headers.get('Access-Control-Allow-Origin')).toBe('*');
    },
  );

  it('gets addresses that lead back to where it came from', async () => {
    const answer = await sandbox.app.request('http://10.0.2.2:4100/api/data/country');
    expect((await answer.json()).data[0].imageUrl).toMatch(/^http:\/\/10\.0\.2\.2:4100\/pictures\//);
  });
});

it.each(['visa #2.pdf', 'who?.pdf', '100%.pdf', 'a%20b.pdf'])(
  'a file named %s can be opened',
  async (name) => {
    await sandbox.world.uploads.keep(people.kabir, 'own files', new File(['text'], name));
    const { data } = await reply('GET', 'api/data/assets/app/kabir', { token: people.kabir.token });
    expect(await (await fetch(data.at(-1).fileUrl)).text()).toBe('text');
  },
);

describe('signing in', () => {
  const requestPassword = async (mobileNumber: string, name?: string) =>
    (await reply('POST', 'api/user/otplogin', { body: { countryPhoneCode: '+91', mobileNumber, name } }))
      .data;

  it('opens the account of the number that got the password, whoever the request names', async () => {
    const kept = await requestPassword(people.kabir.mobileNumber);
    const wrong = await reply('POST', 'api/user/verifyotplogin', { body: { ...kept, otp: '111111' } });
    expect(wrong.status).toBe('VERIFICATION_FAILED');

    const verified = await reply('POST', 'api/user/verifyotplogin', {
      body: { ...kept, otp: '123456', mobileNumber: people.meera.mobileNumber, userId: people.meera.userId },
    });
    expect(verified.status).toBe('VERIFIED');
    const details = await reply('GET', 'api/user/getUserDetails', { token: verified.data.authToken });
    expect(details.data).toMatchObject({ userId: 'kabir', loggedIn: true });
  });

  it('makes an account for a number nobody has', async () => {
    expect((await requestPassword('9876543210')).name).toBeNull();
    const kept = await requestPassword('9876543210', 'Anya');
    const { data } = await reply('POST', 'api/user/verifyotplogin', { body: { ...kept, otp: '123456' } });
    const details = await reply('GET', 'api/user/getUserDetails', { token: data.authToken });
    expect(details.data).toMatchObject({ name: 'Anya', mobileNumber: '9876543210' });
    expect((await requestPassword('9876543210')).name).toBe('Anya');
  });

  it('refuses a password that is too old', async () => {
    const kept = await requestPassword(people.kabir.mobileNumber);
    clock.set(clock.now() + 11 * 60 * 1000);
    const late = await reply('POST', 'api/user/verifyotplogin', { body: { ...kept, otp: '123456' } });
    expect(late.status).toBe('VERIFICATION_FAILED');
  });
});

describe('the next answer', () => {
  const path = 'itinerary/:itineraryId/details';
  const status = async () => (await ask('GET', 'api/itinerary/one/details')).status;

  it.each([
    ['fail', 500],
    ['expired', 401],
    [503, 503],
  ] as const)('can be %s, once', async (answer, code) => {
    sandbox.nextAnswer(path, answer);
    expect(await status()).toBe(code);
    expect(await status()).toBe(200);
  });

  it('can be malformed, or another reply', async () => {
    sandbox.nextAnswer('data/country', 'malformed');
    await expect(reply('GET', 'api/data/country')).rejects.toThrow();
    sandbox.nextAnswer('data/country', { status: 'ERROR', message: 'Closed today' });
    expect(await reply('GET', 'api/data/country')).toEqual({ status: 'ERROR', message: 'Closed today' });
  });

  it('can wait for the test, or until the app gives up', async () => {
    const release = sandbox.holdAnswer('data/country');
    const held = reply('GET', 'api/data/country');
    expect(await reply('GET', 'api/data/country')).toMatchObject({ status: 'SUCCESS' });
    release();
    expect(await held).toMatchObject({ status: 'SUCCESS' });

    sandbox.nextAnswer('data/country', 'hang');
    const patience = new AbortController();
    const hanging = fetch(`${origin}api/data/country`, { signal: patience.signal });
    patience.abort();
    await expect(hanging).rejects.toThrow('aborted');
  });
});

it('hands each event to a device until the device has seen it', async () => {
  const eventsAfter = async (id: number) =>
    (await reply('GET', `device/events?device=phone&after=${id}`)).events;

  const link = { kind: 'dynamicLink', payload: { url: 'https://example.com/?screen=Deals' } };
  const first = eventsAfter(0);
  await reply('POST', 'sandbox/events', { body: { event: link } });
  const [event] = await first;
  expect(event).toEqual({ id: expect.any(Number), ...link });
  expect(await eventsAfter(0)).toEqual([event]);

  await reply('POST', 'sandbox/events', { body: { device: 'phone', event: link } });
  expect(await eventsAfter(event.id)).toEqual([{ id: event.id + 1, ...link }]);
});

it('keeps tests away from every other host', async () => {
  await expect(fetch('https://example.com/')).rejects.toThrow('only the sandbox');
});
