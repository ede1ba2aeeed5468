/*
 * Keeps the credential as JSON in the browser's localStorage, behind the same promises as on a
 * phone.
 */
import type { Credential } from './credentials';

export type { Credential };

const ITEM = 'session';

/** A credential that can't be read is none. */
export async function readCredential(): Promise<Credential | null> {
  try {
    // A missing item is parsed as "null" and so gives null, while broken JSON throws.
    return JSON.parse(localStorage.getItem(ITEM) ?? 'null') as Credential | null;
  } catch {
    return null;
  }
}

export async function writeCredential(credential: Credential): Promise<void> {
  localStorage.setItem(ITEM, JSON.stringify(credential));
}

export async function clearCredential(): Promise<void> {
  localStorage.removeItem(ITEM);
}
