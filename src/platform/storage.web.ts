import { del, get, set, setMany } from 'idb-keyval';

export async function readItem(name: string): Promise<string | null> {
  return (await get<string>(name)) ?? null;
}

export function writeItem(name: string, text: string): Promise<void> {
  return set(name, text);
}

export function writeItems(items: [name: string, text: string][]): Promise<void> {
  return setMany(items);
}

export function removeItem(name: string): Promise<void> {
  return del(name);
}
