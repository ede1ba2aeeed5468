import type { Credential } from './credentials';

export type { Credential };

const ITEM = 'session';

export async function readCredential(): Promise<Credential | null> {
  const text = localStorage.getItem(ITEM);
  return text ? (JSON.parse(text) as Credential) : null;
}

export async function writeCredential(credential: Credential): Promise<void> {
  localStorage.setItem(ITEM, JSON.stringify(credential));
}

export async function clearCredential(): Promise<void> {
  localStorage.removeItem(ITEM);
}
