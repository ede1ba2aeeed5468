import { Storage } from 'expo-sqlite/kv-store';

import { tryAgain } from './tryAgain';

/** What an item holds. On a phone it is always a string; `readItem` gives a string everywhere. */
export type StoredText = string | Blob;

export function joinTexts(parts: StoredText[]): StoredText {
  return parts.join('');
}

/** The device's key-value storage. It has no size limit and outlives restarts. */
export function readItem(name: string): Promise<string | null> {
  return tryAgain(() => Storage.getItem(name));
}

let lastChange: Promise<void> = Promise.resolve();

/** Changes are kept in their order: SQLite would take several at once in any. */
function change(job: () => Promise<void>): Promise<void> {
  const done = lastChange.then(() => tryAgain(job));
  lastChange = done.catch(() => undefined);
  return done;
}

export const writeItem = (name: string, text: StoredText) =>
  change(() => Storage.setItem(name, text as string));

/** One by one, since a transaction would lock out whoever reads or writes meanwhile. */
export async function writeItems(items: [name: string, text: StoredText][]): Promise<void> {
  await Promise.all(items.map(([name, text]) => writeItem(name, text)));
}

export const removeItem = (name: string) => change(() => Storage.removeItem(name));
