import { File, Paths } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';

import { createUuid } from './createUuid';
import { fetchDocument } from './fetchDocument';
import { recognizeType } from './recognizeType';

const FOLDER = 'documents';
const MAY_READ = 1;

/** The traveller's documents lie in the app's own folder: other apps see only what is opened with them. */
function documentNamed(name: string): File {
  if (name.split('/').includes('..')) throw new Error('A document outside its folder was asked for');
  return new File(Paths.document, FOLDER, name);
}

export async function isDocumentStored(name: string): Promise<boolean> {
  return documentNamed(name).exists;
}

/** Completes with the stored document's path. A failed download leaves nothing behind. */
export async function downloadDocument(
  address: string,
  name: string,
  onProgress: (fraction: number) => void = () => undefined,
): Promise<string> {
  const document = documentNamed(name);
  const { bytes } = await fetchDocument(address, onProgress);
  document.parentDirectory.create({ intermediates: true, idempotent: true });

  // If the app is killed while it writes, half a document must not pass for a whole one.
  const draft = new File(Paths.cache, createUuid());
  draft.write(bytes);
  await draft.move(document, { overwrite: true });
  return document.uri;
}

/** Shows it in the phone's viewer. Completes when the user is back, fails when no app can show it. */
export async function openDocument(name: string): Promise<void> {
  const document = documentNamed(name);
  await startActivityAsync('android.intent.action.VIEW', {
    data: document.contentUri,
    type: document.type || recognizeType(await document.bytes()) || '*/*',
    flags: MAY_READ,
  });
}

export async function deleteDocument(name: string): Promise<void> {
  const document = documentNamed(name);
  if (document.exists) document.delete();
}
