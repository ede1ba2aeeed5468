import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { clearCredential, readCredential } from '#/platform/storage/credentials';
import { rootStore } from '#/stores/rootStore';
import { sandbox } from '#tests/sandboxFetch';

import { ensureSession } from './guestSession';
import { isGuest, registerTokenV2 } from './sessionCredential';

const PATH = 'authentication/guestsession';

beforeAll(() => updateStoreService(rootStore));

beforeEach(async () => {
  sandbox.reset();
  await clearCredential();
});

test('a visitor gets a guest session once', async () => {
  expect(await ensureSession()).toBe(true);
  expect(await isGuest()).toBe(true);
  expect(await ensureSession()).toBe(true);
  expect(sandbox.requests.filter(({ path }) => path === PATH)).toHaveLength(1);
});

test.each([
  [{ status: 'SUCCESS', data: {} }, false],
  [{ status: 'ERROR' }, false],
])('%j gives no session', async (reply, result) => {
  sandbox.nextAnswer(PATH, reply);
  expect(await ensureSession()).toBe(result);
  expect(await readCredential()).toBeNull();
});

test('a guest token that arrives after a login is dropped', async () => {
  const answer = sandbox.holdAnswer(PATH);
  const session = ensureSession();
  await new Promise((resolve) => setTimeout(resolve, 20));
  await registerTokenV2('the-traveller');
  answer();
  expect(await session).toBe(true);
  expect(await readCredential()).toEqual({ username: 'jwt', password: 'the-traveller' });
});
