import type { SecureStoreOptions } from 'expo-secure-store';

const items = new Map<string, string>();

/** The keychains whose key Android has lost. What lies under them can still be deleted. */
export const lostKeychains = new Set<string>();

let busyUntil = 0;

/** The key store refuses whatever needs a key, for so many milliseconds. */
export function keepBusy(time: number) {
  busyUntil = Date.now() + time;
}

const placeOf = (name: string, { keychainService = '' }: SecureStoreOptions = {}) =>
  `${keychainService}-${name}`;

function requireKey({ keychainService = '' }: SecureStoreOptions = {}) {
  if (Date.now() < busyUntil) throw new Error('Busy');
  if (lostKeychains.has(keychainService)) throw new Error('The key is lost');
}

export async function getItemAsync(name: string, options?: SecureStoreOptions) {
  const text = items.get(placeOf(name, options));
  if (text !== undefined) requireKey(options);
  return text ?? null;
}

export async function setItemAsync(name: string, text: string, options?: SecureStoreOptions) {
  requireKey(options);
  items.set(placeOf(name, options), text);
}

export async function deleteItemAsync(name: string, options?: SecureStoreOptions) {
  items.delete(placeOf(name, options));
}
