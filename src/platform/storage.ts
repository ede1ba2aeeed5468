import { Storage } from 'expo-sqlite/kv-store';

/** The device's key-value storage. It has no size limit and outlives restarts. */
export function readItem(name: string): Promise<string | null> {
  return Storage.getItem(name);
}

export function writeItem(name: string, text: string): Promise<void> {
  return Storage.setItem(name, text);
}

export function writeItems(items: [name: string, text: string][]): Promise<void> {
  return Storage.multiSet(items);
}

export function removeItem(name: string): Promise<void> {
  return Storage.removeItem(name);
}
