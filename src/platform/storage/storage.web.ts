import { del, get, keys, setMany } from 'idb-keyval';

import { tryAgain } from './tryAgain';

/** A long text is kept outside of the page, from where it is stored again and again at no cost. */
export type StoredText = string | Blob;

const LONG = 10_000;

export function joinTexts(parts: StoredText[]): StoredText {
  const length = parts.reduce((sum, part) => sum + (typeof part === 'string' ? part.length : part.size), 0);
  return length < LONG ? parts.join('') : new Blob(parts);
}

/** The app reads many items when it starts, and most are missing. A list of the names saves those reads. */
let stored: Promise<Set<IDBValidKey>> | undefined;

function storedNames(): Promise<Set<IDBValidKey>> {
  stored ??= keys().then((names) => new Set(names));
  stored.catch(() => (stored = undefined));
  return stored;
}

export function readItem(name: string): Promise<string | null> {
  return tryAgain(async () => {
    const names = await storedNames();
    const text = names.has(name) ? await get<StoredText>(name) : undefined;
    return text instanceof Blob ? text.text() : (text ?? null);
  });
}

export const writeItem = (name: string, text: StoredText) => writeItems([[name, text]]);

export function writeItems(items: [name: string, text: StoredText][]): Promise<void> {
  return tryAgain(async () => {
    const names = await storedNames();
    items.forEach(([name]) => names.add(name));
    await setMany(items);
  });
}

export const removeItem = (name: string) => tryAgain(() => del(name));
