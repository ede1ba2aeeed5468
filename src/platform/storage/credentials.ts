import * as SecureStore from 'expo-secure-store';

/** The one credential that the app holds: a kind of session and its token. */
export interface Credential {
  username: string;
  password: string;
}

const ITEM = 'session';

export async function readCredential(): Promise<Credential | null> {
  const text = await SecureStore.getItemAsync(ITEM);
  return text ? (JSON.parse(text) as Credential) : null;
}

export function writeCredential(credential: Credential): Promise<void> {
  return SecureStore.setItemAsync(ITEM, JSON.stringify(credential));
}

export function clearCredential(): Promise<void> {
  return SecureStore.deleteItemAsync(ITEM);
}
