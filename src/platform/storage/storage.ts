import { Storage } from 'expo-sqlite/kv-store';

/** What an item holds. On a phone it is always a string; `readItem` gives a string everywhere. */
export type StoredText = string | Blob;

export function joinTexts(parts: StoredText[]): StoredText {
  return parts.join('');
}

/** The device's key-value storage. It has no size limit and outlives restarts. */
export function readItem(name: string): Promise<string | null> {
  return Storage.getItem(name);
}

let lastWrite: Promise<void> = Promise.resolve();

/** Writes are kept in their order: SQLite would take several at once in any. */
export function writeItem(name: string, text: StoredText): Promise<void> {
  const write = lastWrite.then(() => Storage.setItem(name, text as string));
  lastWrite = write.catch(() => undefined);
  return write;
}

/** One by one, since a transaction would lock out whoever reads or writes meanwhile. */
export async function writeItems(items: [name: string, text: StoredText][]): Promise<void> {
  await Promise.all(items.map(([name, text]) => writeItem(name, text)));
}

export function removeItem(name: string): Promise<void> {
  return Storage.removeItem(name);
}
