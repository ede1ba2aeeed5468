import { delMany, get, keys, set } from 'idb-keyval';

import { folder } from './browserFolder.web';
import { fetchDocument, stopDownloads } from './fetchDocument';
import type { LocalFile } from './LocalFile';
import { recognizeType } from './recognizeType';

export async function isDocumentStored(name: string): Promise<boolean> {
  return (await get<Blob>(name, folder)) !== undefined;
}

export async function downloadDocument(
  address: string,
  name: string,
  onProgress: (fraction: number) => void = () => undefined,
): Promise<string> {
  const { bytes, type } = await fetchDocument(address, onProgress);
  await set(name, new Blob([bytes], { type: recognizeType(bytes) ?? type }), folder);
  return name;
}

/** Shows a stored document in a tab of its own where that is possible, and downloads it otherwise. */
export async function openDocument(name: string): Promise<void> {
  show(await readDocument(name), name);
}

export async function openLocalFile({ uri, name }: LocalFile): Promise<void> {
  const response = await fetch(uri);
  show(await response.blob(), name);
}

function show(file: Blob, name: string): void {
  const address = URL.createObjectURL(file);
  if (!isHarmless(file) || !window.open(address, '_blank')) save(address, name);
}

/** Files of any other type could run scripts as a page of the app. */
const isHarmless = ({ type }: Blob) => /^(application\/pdf|image\/(png|jpeg))$/.test(type);

function save(address: string, name: string): void {
  const link = document.createElement('a');
  link.href = address;
  link.download = name.slice(name.lastIndexOf('/') + 1);
  link.click();
}

/** The browser puts the document among its downloads and offers to open it. */
export async function presentDownload(name: string): Promise<void> {
  save(URL.createObjectURL(await readDocument(name)), name);
}

/** A URL under which this page can show the document. */
export async function locateDocument(name: string): Promise<string> {
  const stored = await readDocument(name);
  if (!isHarmless(stored)) throw new Error('The document is neither a PDF nor a picture');
  return URL.createObjectURL(stored);
}

/** Browsers ask for a password themselves. */
export async function mayNeedPassword(): Promise<boolean> {
  return false;
}

async function readDocument(name: string): Promise<Blob> {
  const stored = await get<Blob>(name, folder);
  if (!stored) throw new Error('The document is not stored');
  return stored;
}

export async function deleteAllDocuments(keptPhotos: readonly string[]): Promise<void> {
  stopDownloads();
  const names = await keys<string>(folder);
  await delMany(
    names.filter((name) => !keptPhotos.includes(name)),
    folder,
  );
}
