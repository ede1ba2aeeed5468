import { del, get, set } from 'idb-keyval';

export async function readItem(name: string): Promise<string | null> {
  return (await get<string>(name)) ?? null;
}

export function writeItem(name: string, text: string): Promise<void> {
  return set(name, text);
}

/** One by one: a long text keeps the page busy for as long as a frame. */
export async function writeItems(items: [name: string, text: string][]): Promise<void> {
  for (const [name, text] of items) await writeItem(name, text);
}

export function removeItem(name: string): Promise<void> {
  return del(name);
}
