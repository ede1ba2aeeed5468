import { abortAfterFailure } from '#/foundation/api/abortAfterFailure';
import type { RequestOptions } from '#/foundation/api/createClient';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { createQueue } from '#/foundation/utils/createQueue';

import { watchReset } from './defineStore';

/** By what they are about. */
let queues = new Map<string, ReturnType<typeof createQueue>>();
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
    queues = new Map();
    hasLoggedOut = watchReset(storeRegistry.userStore);
  }
  const isCancelled = hasLoggedOut;
  const inTurn = queues.get(thing) ?? createQueue();
  queues.set(thing, inTurn);
  return inTurn(() => {
    if (isCancelled()) throw new Error('The user has logged out');
    return abortAfterFailure(send);
  });
}
