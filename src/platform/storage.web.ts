import { del, get, keys, set } from 'idb-keyval';

/** The app starts by asking for many items, few of which a visitor has: each look-up costs, a list of names one. */
let stored: Promise<Set<IDBValidKey>> | undefined;
const storedNames = () => (stored ??= keys().then((names) => new Set(names)));

export async function readItem(name: string): Promise<string | null> {
  const names = await storedNames();
  return names.has(name) ? ((await get<string>(name)) ?? null) : null;
}

export async function writeItem(name: string, text: string): Promise<void> {
  (await storedNames()).add(name);
  await set(name, text);
}

/** One by one: a long text keeps the page busy for as long as a frame. */
export async function writeItems(items: [name: string, text: string][]): Promise<void> {
  for (const [name, text] of items) await writeItem(name, text);
}

export function removeItem(name: string): Promise<void> {
  return del(name);
}
