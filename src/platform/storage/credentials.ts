import * as SecureStore from 'expo-secure-store';

/** The one credential that the app holds: a kind of session and its token. */
export interface Credential {
  username: string;
  password: string;
}

const ITEM = 'session';

/** Each has a key of its own. Android may lose one, and then nothing can be read or written with it ever again. */
const KEYCHAINS = ['session1', 'session2', 'session3', 'session4'];

/** A credential that can't be read is none. */
export async function readCredential(): Promise<Credential | null> {
  for (const keychain of KEYCHAINS) {
    const credential = await readFrom(keychain);
    if (credential) return credential;
  }
  return null;
}

export async function writeCredential(credential: Credential): Promise<void> {
  let failure: unknown;
  for (const keychainService of KEYCHAINS) {
    try {
      return await SecureStore.setItemAsync(ITEM, JSON.stringify(credential), { keychainService });
    } catch (error) {
      failure = error;
      // The former credential would be read before the new one if its key came back.
      await deleteFrom(keychainService);
    }
  }
  throw failure;
}

export async function clearCredential(): Promise<void> {
  await Promise.all(KEYCHAINS.map(deleteFrom));
}

async function readFrom(keychainService: string): Promise<Credential | null> {
  const read = () => SecureStore.getItemAsync(ITEM, { keychainService });
  try {
    // The key store may only have been busy.
    const text = await read().catch(read);
    return text ? (JSON.parse(text) as Credential) : null;
  } catch {
    return null;
  }
}

const deleteFrom = (keychainService: string) => SecureStore.deleteItemAsync(ITEM, { keychainService });
