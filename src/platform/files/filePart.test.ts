/*
 * Sends the result of `filePart` through the phone's form and encoder, and reads the encoded body
 * back as a server would. The second test shows why a plain `LocalFile` won't do as a part.
 */
import { storedFiles } from '#tests/device/fileSystem';

import { filePart } from './filePart';

// What a phone has in place of Node's own: React Native's form as Expo patches it, and the encoder of Expo's fetch.
const { installFormDataPatch } = jest.requireActual('expo/src/winter/FormData');
const { convertFormDataAsync } = jest.requireActual('expo/src/winter/fetch/convertFormData');
const PhoneFormData: typeof FormData = installFormDataPatch(
  jest.requireActual('react-native/Libraries/Network/FormData').default,
);

const scan = { uri: 'file:///cache/1.pdf', name: 'scan.pdf', type: 'application/pdf' };

/**
 * `Response` serves as the server here: it parses the multipart body, for which it needs the
 * encoder's own boundary in the header.
 */
async function send(part: unknown) {
  const form = new PhoneFormData();
  form.append('file', part as Blob);
  form.append('userId', 'meera');
  const { body, boundary } = await convertFormDataAsync(form);
  const headers = { 'Content-Type': `multipart/form-data; boundary=${boundary}` };
  return (await new Response(body, { headers }).formData()) as unknown as globalThis.FormData;
}

test("a server reads the file's name, type and bytes from what Expo's fetch sends", async () => {
  // 13 and 10 are the line break that multipart itself uses, and 255 never occurs in UTF-8: bytes
  // that were treated as text on the way would come out changed.
  storedFiles.set(scan.uri, Uint8Array.of(0, 13, 10, 255));
  const received = await send(await filePart(scan));
  const file = received.get('file') as File;
  expect([file.name, file.type, received.get('userId')]).toEqual([scan.name, scan.type, 'meera']);
  expect([...new Uint8Array(await file.arrayBuffer())]).toEqual([0, 13, 10, 255]);
});

test("Expo's fetch refuses React Native's own kind of part", async () => {
  // `scan` has a `uri` but no `bytes()`, so the encoder can't read it.
  await expect(send(scan)).rejects.toThrow('Unsupported FormDataPart');
});
