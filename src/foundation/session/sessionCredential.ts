/*
 * Keeps one session in the platform's credential storage: the username field holds the kind of
 * session, the password field its token. Both are written together, and each question about the
 * session reads them afresh instead of caching an answer.
 */
import { logError } from '#/foundation/logging/logError';
import { readCredential, writeCredential } from '#/platform/storage/credentials';
import type { Credential } from '#/platform/storage/credentials';

export type SessionKind = 'jwt' | 'guest';

async function hasSession(kind: SessionKind): Promise<boolean> {
  const credential = await readCredential();
  // An empty token counts as no session, even under the right kind.
  return credential?.username === kind && credential.password !== '';
}

export function isLoggedIn(): Promise<boolean> {
  return hasSession('jwt');
}

export function isGuest(): Promise<boolean> {
  return hasSession('guest');
}

/** The stored credential of either kind; null when there is none or half of it is missing. */
export async function readSession(): Promise<Credential | null> {
  const credential = await readCredential();
  return credential?.username && credential.password ? credential : null;
}

/**
 * An error thrown by `onFound` or `onMissing` ends in `onError` too, just like a failed read.
 */
export async function withStoredToken(
  onFound: (credential: Credential) => unknown = () => undefined,
  onMissing: () => unknown = () => undefined,
  onError: () => unknown = () => undefined,
): Promise<void> {
  try {
    const credential = await readSession();
    if (credential) await onFound(credential);
    else await onMissing();
  } catch (error) {
    onError();
    logError(error);
  }
}

/** Replaces whatever session there was. */
export async function registerTokenV2(token: string, kind: SessionKind = 'jwt'): Promise<true> {
  try {
    await writeCredential({ username: kind, password: token });
    return true;
  } catch (error) {
    logError(error);
    // Passed on after logging, so that the caller doesn't take an unsaved token for a saved one.
    throw error;
  }
}
