import { reaction } from 'mobx';

import { apiCall } from '#/foundation/api/apiCall';
import type { ApiResponse } from '#/foundation/api/ApiResponse';
import { logError } from '#/foundation/logging/logError';
import { watchConnectivity } from '#/platform/device/connectivity';
import { createUuid } from '#/platform/device/createUuid';
import { readItem, writeItem } from '#/platform/storage/storage';
import { rootStore } from '#/stores/rootStore';

const STORAGE_ITEM = 'gameOutbox';

/** A phone may call itself connected all through a dead spot, so waiting for the network is not enough. */
const RETRY_INTERVAL = 15_000;

interface GameRequest {
  path: string;
  method: 'POST' | 'PUT';
  body: object;
}

interface KeptRequest extends GameRequest {
  id: string;
  /** The back end credits whoever is signed in, so a request waits for its own user. */
  userId?: string;
}

type ReplyListener = (reply: ApiResponse) => void;

const listeners = new Map<string, ReplyListener>();
let lastEdit: Promise<unknown> = Promise.resolve();

const currentUserId = () => rootStore.userStore.userDisplayDetails.userId;

/**
 * Sends a result or a reward. One that finds no connection is kept on the phone and sent later. After any answer or a
 * timeout it is never sent again, since the back end would pay twice. Resolves after the first try and never rejects.
 */
export function sendOrKeep(request: GameRequest, onReply?: ReplyListener): Promise<void> {
  const id = createUuid();
  if (onReply) listeners.set(id, onReply);
  return trySending({ ...request, id, userId: currentUserId() });
}

/** What the signed-in user has not been able to send yet. */
export async function readOutbox(): Promise<readonly GameRequest[]> {
  await lastEdit;
  return (await readKept()).filter(isOfCurrentUser);
}

/** Sends what was kept, now and whenever it may succeed, until the returned function is called. */
export function watchOutbox(): () => void {
  const stopNetwork = watchConnectivity((isConnected) => isConnected && void sendKept());
  const stopUser = reaction(currentUserId, sendKept, { fireImmediately: true });
  const timer = setInterval(() => void sendKept(), RETRY_INTERVAL);
  return () => {
    stopNetwork();
    stopUser();
    clearInterval(timer);
  };
}

async function trySending(request: KeptRequest): Promise<void> {
  const { id, path, body, method } = request;
  let isUnsent = false;
  try {
    const reply = await apiCall(path, body, method, { onNoConnection: () => (isUnsent = true) });
    listeners.get(id)?.(reply);
  } catch (error) {
    if (!isUnsent) logError(error);
  }
  if (isUnsent) await editKept((kept) => [...kept, request]);
  else listeners.delete(id);
}

/** Each request leaves the storage before it is sent, so neither a second run nor a restart repeats it. */
async function sendKept(): Promise<void> {
  const own = await editKept((kept) => kept.filter((request) => !isOfCurrentUser(request)));
  await Promise.all(own.map(trySending));
}

function isOfCurrentUser({ userId }: KeptRequest): boolean {
  return userId === currentUserId();
}

async function readKept(): Promise<KeptRequest[]> {
  try {
    return JSON.parse((await readItem(STORAGE_ITEM)) ?? '[]') as KeptRequest[];
  } catch (error) {
    logError(error);
    return [];
  }
}

/** Edits run one after the other. Resolves to the requests that the edit has removed. */
function editKept(edit: (kept: KeptRequest[]) => KeptRequest[]): Promise<KeptRequest[]> {
  const removed = lastEdit
    .then(async () => {
      const before = await readKept();
      const after = edit(before);
      if (after.length !== before.length) await writeItem(STORAGE_ITEM, JSON.stringify(after));
      return before.filter((request) => !after.includes(request));
    })
    .catch((error: unknown) => {
      logError(error);
      return [];
    });
  lastEdit = removed;
  return removed;
}
