import { sandbox } from '#tests/sandboxFetch';

const origin = 'http://localhost:4100/';

const ask = (path: string, init: RequestInit = {}) => fetch(origin + path, init);
const post = (path: string, body: unknown, token?: string) =>
  ask(path, {
    method: 'POST',
    body: JSON.stringify(body),
    headers: { 'Content-Type': 'application/json', ...(token && { Authorization: token }) },
  });

afterEach(() => sandbox.reset());

it('gives a guest a session of its own and keeps it', async () => {
  const reply = await post('api/authentication/guestsession', {});
  const { status, data } = await reply.json();
  expect(status).toBe('SUCCESS');
  const again = await post('api/authentication/guestsession', {}, data.authToken);
  expect((await again.json()).data.authToken).toBe(data.authToken);
});

it.each([
  ['fail', 500],
  ['expired', 401],
  [503, 503],
] as const)('answers the next request, and only that, with %s', async (answer, status) => {
  sandbox.nextAnswer('authentication/guestsession', answer);
  expect((await post('api/authentication/guestsession', {})).status).toBe(status);
  expect((await post('api/authentication/guestsession', {})).status).toBe(200);
});
