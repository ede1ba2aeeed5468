import * as SecureStore from 'expo-secure-store';

import { tryAgain } from './tryAgain';

/** The one credential that the app holds: a kind of session and its token. */
export interface Credential {
  username: string;
  password: string;
}

const ITEM = 'session';
/** Written to see whether the key store works. */
const TRIAL_ITEM = 'trial';

/** Each has a key of its own. Android may lose one, and then nothing can be read or written with it ever again. */
const KEYCHAINS = ['session1', 'session2', 'session3', 'session4'];

/** In milliseconds. The key store may be busy, and its first answer holds up the start. */
const PAUSES = [50, 200, 500, 1000, 1500, 2000];

/** What the key store holds, which changes through this app alone. Undefined until it has told. */
let held: Promise<Credential | null> | undefined;

/** A credential whose key is lost is none. Rejects as long as the key store doesn't work, since nobody knows then. */
export function readCredential(): Promise<Credential | null> {
  return held ?? inTurn(read);
}

export async function writeCredential(credential: Credential): Promise<void> {
  await inTurn(() => tryAgain(() => replace(credential), PAUSES));
}

export async function clearCredential(): Promise<void> {
  await inTurn(clear);
}

/** Whoever asks for the credential meanwhile waits for what the job leaves. */
function inTurn(job: () => Promise<Credential | null>): Promise<Credential | null> {
  const left = Promise.resolve(held).then(job, job);
  held = left;
  left.catch(() => {
    if (held === left) held = undefined;
  });
  return left;
}

async function read(): Promise<Credential | null> {
  try {
    return await tryAgain(readOnce, PAUSES);
  } catch {
    // A busy key store refuses everything, a lost key only what lies under it.
    await write(TRIAL_ITEM, '');
    return tryAgain(readOnce).catch(clear);
  }
}

/** A missing key gives nothing. Only a busy key store and a key that is there but spoilt make it reject. */
async function readOnce(): Promise<Credential | null> {
  let failure: unknown;
  for (const keychainService of KEYCHAINS) {
    try {
      const text = await SecureStore.getItemAsync(ITEM, { keychainService });
      if (text) return JSON.parse(text) as Credential;
    } catch (error) {
      failure = error;
    }
  }
  if (failure) throw failure;
  return null;
}

async function replace(credential: Credential): Promise<Credential> {
  const keychain = await write(ITEM, JSON.stringify(credential));
  // The former credential would be read before the new one if its key came back.
  await Promise.all(KEYCHAINS.filter((other) => other !== keychain).map(deleteFrom));
  return credential;
}

async function clear(): Promise<null> {
  await Promise.all(KEYCHAINS.map(deleteFrom));
  return null;
}

/** Completes with the first keychain that takes the item. */
async function write(item: string, text: string): Promise<string> {
  let failure: unknown;
  for (const keychainService of KEYCHAINS) {
    try {
      await SecureStore.setItemAsync(item, text, { keychainService });
      return keychainService;
    } catch (error) {
      failure = error;
    }
  }
  throw failure;
}

const deleteFrom = (keychainService: string) => SecureStore.deleteItemAsync(ITEM, { keychainService });
