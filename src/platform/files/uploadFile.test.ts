/*
 * Checks the name under which a phone's upload goes out, and that its temporary copy is gone
 * afterwards.
 */
import { storedFiles } from '#tests/device/fileSystem';

import { uploadFile } from './uploadFile';

const uri = 'file:///cache/DocumentPicker/5f0c.mp4';

afterEach(() => jest.restoreAllMocks());

test.each([
  ['Lake [2].mp4', 'Lake [2].mp4'],
  ['../lake.mp4', '5f0c.mp4'],
])('a video picked as "%s" goes out as "%s", and only the original stays', async (name, sentName) => {
  storedFiles.clear();
  storedFiles.set(uri, Uint8Array.of(1, 2, 3));
  const fetched = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('{}'));

  await uploadFile('https://example.com/videos', { uri, name, type: 'video/mp4' }, { headers: {} });

  const part = (fetched.mock.calls[0]![1]!.body as FormData).get('file') as File;
  expect([part.name, part.size]).toEqual([sentName, 3]);
  expect([...storedFiles.keys()]).toEqual([uri]);
});
