import { Directory, File, Paths } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';

import { createUuid } from '#/platform/device/createUuid';

import { CACHE_FOLDERS } from './cacheFolders';
import { fetchDocument, stopDownloads } from './fetchDocument';
import { isEncrypted } from './isEncrypted';
import type { LocalFile } from './LocalFile';
import { recognizeType } from './recognizeType';
import { askForStoragePermission } from './storagePermission';

const FOLDER = 'documents';
const MAY_READ = 1;

/** The phone's own folder of downloads, whoever is using the phone. */
const DOWNLOADS = 'file:///sdcard/Download';

/** The traveller's documents lie in the app's own folder: other apps see only what is opened with them. */
function documentNamed(name: string): File {
  if (name.split('/').includes('..')) throw new Error('A document outside its folder was asked for');
  // The library leaves these characters as they are in the file's URI, which Android then refuses to parse.
  return new File(Paths.document, FOLDER, name.replace(/[[\]|^]/g, encodeURIComponent));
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
  const draft = new File(Paths.document, FOLDER, createUuid());
  draft.write(bytes);
  await draft.move(document, { overwrite: true });
  return document.uri;
}

/** Opens a document in the phone's viewer. Completes when the user is back, fails when no app can show it. */
export async function openDocument(name: string): Promise<void> {
  await showInViewer(documentNamed(name));
}

/** Shows a photo or file that the user has just taken or picked in the phone's viewer. */
export async function openLocalFile({ uri }: LocalFile): Promise<void> {
  await showInViewer(new File(uri));
}

async function showInViewer(file: File): Promise<void> {
  await startActivityAsync('android.intent.action.VIEW', {
    data: file.contentUri,
    type: file.type || recognizeType(await file.bytes()) || '*/*',
    flags: MAY_READ,
  });
}

/** Shows what the user has just downloaded, and leaves a copy among the phone's downloads. */
export async function presentDownload(name: string): Promise<void> {
  await copyToDownloads(documentNamed(name));
  await openDocument(name);
}

/** No copy is made on Android 10, or when the user refuses the permission. */
async function copyToDownloads(document: File): Promise<void> {
  try {
    await askForStoragePermission();
    await document.copy(new Directory(DOWNLOADS), { overwrite: true });
  } catch {
    // The document itself is still in the app's own folder.
  }
}

/** The URI under which this app can show the document. */
export async function locateDocument(name: string): Promise<string> {
  return documentNamed(name).uri;
}

/** Whether a PDF may ask for a password. `PdfPages` can't: on such a file it ends the app. */
export async function mayNeedPassword(address: string): Promise<boolean> {
  return isEncrypted(await new File(address).bytes());
}

/**
 * Deletes the stored documents, and the copies of what the user has photographed or picked. The photos of the phone's
 * own library, which `keptPhotos` names, aren't among them.
 */
export async function deleteAllDocuments(_keptPhotos: readonly string[]): Promise<void> {
  stopDownloads();
  const folders = [
    new Directory(Paths.document, FOLDER),
    ...CACHE_FOLDERS.map((name) => new Directory(Paths.cache, name)),
  ];
  folders.filter((folder) => folder.exists).forEach((folder) => folder.delete());
}
