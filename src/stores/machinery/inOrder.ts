import type { RequestOptions } from '#/foundation/api/createClient';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';

import { watchReset } from './defineStore';

/** By what they are about. */
let lastTurns = new Map<string, Promise<unknown>>();
/** Whether the user has logged out to whom they belong. */
let hasLoggedOut = () => true;

/**
 * Sends what is about the same thing one after the other, so that the newest change of it is also the last to arrive.
 * Rejects without sending when the user has logged out meanwhile.
 */
export function inOrder<Reply>(
  thing: string,
  send: (options: RequestOptions) => Promise<Reply>,
): Promise<Reply> {
  if (hasLoggedOut()) {
    lastTurns = new Map();
    hasLoggedOut = watchReset(storeRegistry.userStore);
  }
  const isCancelled = hasLoggedOut;
  const earlier = lastTurns.get(thing);

  async function takeTurn() {
    await earlier;
    if (isCancelled()) throw new Error('The user has logged out');
    const abortHandle = new AbortController();
    return send({ abortHandle }).catch((error: unknown) => {
      // After its time-out the request could still arrive, behind what is sent next.
      abortHandle.abort();
      throw error;
    });
  }

  const reply = takeTurn();
  lastTurns.set(
    thing,
    reply.catch(() => undefined),
  );
  return reply;
}
