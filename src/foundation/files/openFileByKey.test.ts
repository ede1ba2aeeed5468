/*
 * Runs openFileByKey against a sandboxed back end, a test file system and a mocked Android viewer,
 * and checks what is requested, kept, opened and told to the user. A fresh key takes two answers
 * in order: first the address of the asset, then the file behind it. The mocks, the sandbox and
 * the stored files are shared by the tests, so they are reset before each one.
 */
import { startActivityAsync } from 'expo-intent-launcher';

import { buildSettings } from '#/platform/buildSettings';
import { storedFiles } from '#tests/device/fileSystem';
import { shownToasts } from '#tests/device/toast';
import { sandbox } from '#tests/sandboxFetch';
import { standInStores } from '#tests/standInStores';

import { openFileByKey } from './openFileByKey';

const ADDRESS = `${buildSettings.sandboxOrigin}files/passport.png?signature=1`;

standInStores({ deviceLocaleStore: { deviceLocale: 'in' } });

const viewer = jest.mocked(startActivityAsync);
const setLoader = jest.fn();
const navigation = { isFocused: () => true };

function answerAddress(data?: string) {
  // Answers the address lookup. Without data the lookup yields no address, and nothing is
  // downloaded.
  sandbox.nextAnswer('assets/url', { status: 'SUCCESS', data });
}

beforeEach(() => {
  // Clearing forgets calls but keeps implementations, so the viewer's result has to be set again
  // below, or a rejection from an earlier case would linger.
  jest.clearAllMocks();
  storedFiles.clear();
  sandbox.reset();
  viewer.mockResolvedValue({ resultCode: 0 });
});

test('a document is fetched once and opened from the phone ever after', async () => {
  answerAddress(ADDRESS);
  await openFileByKey('visas/R&D #1+2%.x', navigation, setLoader);
  // The key holds a space, &, #, + and %, which would break up a query if they weren't encoded. It
  // has to arrive unchanged.
  expect(sandbox.requests[0]).toMatchObject({ path: 'assets/url', query: { key: 'visas/R&D #1+2%.x' } });
  expect(setLoader.mock.calls).toEqual([[true], [false]]);
  expect(viewer).toHaveBeenCalledWith(
    'android.intent.action.VIEW',
    expect.objectContaining({ data: 'content:///documents/documents/visas/R&D #1+2%.x', type: 'image/png' }),
  );

  const requestsBefore = sandbox.requests.length;
  await openFileByKey('visas/R&D #1+2%.x', navigation, setLoader);
  expect(viewer).toHaveBeenCalledTimes(2);
  // Still the two calls of the first opening: a stored document is opened before the loader is
  // ever started.
  expect(setLoader).toHaveBeenCalledTimes(2);
  expect(sandbox.requests).toHaveLength(requestsBefore);
});

test('a key with characters that no URI may hold opens all the same', async () => {
  answerAddress(ADDRESS);
  await openFileByKey('visas/[final] a|b.png', navigation, setLoader);
  expect(viewer).toHaveBeenCalledTimes(1);
});

test('a download that ends before its announced length is not kept', async () => {
  const answer = jest.spyOn(globalThis, 'fetch');
  // The first answer is the address, the second the file. Its body has 8 bytes where the header
  // announces 4096.
  answer.mockResolvedValueOnce(Response.json({ status: 'SUCCESS', data: ADDRESS }));
  answer.mockResolvedValueOnce(new Response('%PDF-1.7', { headers: { 'Content-Length': '4096' } }));
  await openFileByKey('passport', navigation, setLoader);
  expect(answer).toHaveBeenCalledTimes(2);
  expect(viewer).not.toHaveBeenCalled();
  expect(storedFiles.size).toBe(0);
});

// 202 and 204 count as success in fetch, so a check for an ok response alone would let them
// through.
test.each([404, 202, 204])('what comes with a %i is not kept as the document', async (status) => {
  answerAddress(ADDRESS);
  sandbox.nextAnswer('files/passport.png', status);
  await openFileByKey('passport', navigation, setLoader);
  expect(setLoader).toHaveBeenLastCalledWith(false);
  expect(viewer).not.toHaveBeenCalled();
  expect(storedFiles.size).toBe(0);
});

test.each([
  ['no address', () => answerAddress(undefined), 'Unable to view the file'],
  ['a failing request', () => sandbox.nextAnswer('assets/url', 'fail'), 'Unable to view the file'],
  [
    'a failing download',
    () => {
      answerAddress(ADDRESS);
      sandbox.nextAnswer('files/passport.png', 'fail');
    },
    'Unable to view the file',
  ],
  [
    'no app to view it',
    () => {
      answerAddress(ADDRESS);
      // Here the download succeeds and the opening fails, which is why the text differs from the
      // other cases.
      viewer.mockRejectedValue(new Error('No Activity found'));
    },
    'Unable to open file',
  ],
])('%s: the traveller is told and the loader ends', async (_, arrange, text) => {
  arrange();
  await openFileByKey('passport', navigation, setLoader);
  expect(shownToasts.at(-1)).toBe(text);
  expect(setLoader).toHaveBeenLastCalledWith(false);
});

test('a key that leads out of the folder is refused', async () => {
  await openFileByKey('../SQLite/storage', navigation, setLoader);
  // No request and no loader: the refusal comes while looking for a stored copy, before any
  // fetching begins.
  expect(sandbox.requests).toHaveLength(0);
  expect(setLoader).not.toHaveBeenCalled();
});
