import { runInAction } from 'mobx';

import { logError } from '#/foundation/logging/logError';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { deleteDocuments } from '#/foundation/session/logout';
import { createQueue } from '#/foundation/utils/createQueue';
import { readItem, removeItem, writeItem } from '#/platform/storage/storage';

import { whenSaved, type Values } from './save';
import { records, storedName } from './storeRecord';

const STORAGE_ITEM = 'unfinishedWork';

/** What somebody had begun when their session expired. Nobody sees it until they have signed in again. */
interface UnfinishedWork {
  ownerId: string;
  /** By the names that the device has for them. */
  fields: Values;
}

const inTurn = createQueue();

/** Undefined until the device has told. What its storage refuses to write or to remove counts all the same. */
let waiting: UnfinishedWork | null | undefined;

const ownedFields = () =>
  [...records].flatMap(([store, { ofOwner }]) => ofOwner.map((field) => ({ store: store as Values, field })));

/** To be called before the stores are emptied. */
export function setWorkAside(): void {
  const { userId: ownerId } = storeRegistry.userStore.userDisplayDetails;
  const fields = Object.fromEntries(
    ownedFields().map(({ store, field }) => [storedName(field), store[field]] as const),
  );
  const isAnythingBegun = Object.values(fields).some((value) => Object.keys(value as object).length > 0);
  if (!ownerId || !isAnythingBegun) return;
  inTurn(() => {
    waiting = { ownerId, fields };
    return writeItem(STORAGE_ITEM, JSON.stringify(waiting));
  }).catch(logError);
}

export function forgetUnfinishedWork(): void {
  inTurn(forget).catch(logError);
}

export const isWorkWaiting = () => inTurn(async () => Boolean(await readWaiting())).catch(logError);

/** Gives the stores back what waits for this user, and forgets what waits for anybody else. It never rejects. */
export function returnWork(userId: string): Promise<void> {
  return inTurn(async () => {
    const work = await readWaiting();
    if (!work || storeRegistry.userStore.userDisplayDetails.userId !== userId) return;
    const { ownerId, fields } = work;
    if (ownerId === userId) {
      runInAction(() => {
        for (const { store, field } of ownedFields()) {
          store[field] = joinWork(fields[storedName(field)], store[field]);
        }
      });
      await whenSaved();
    } else {
      await deleteDocuments();
    }
    await forget();
  }).catch(logError);
}

async function readWaiting(): Promise<UnfinishedWork | null> {
  if (waiting === undefined) {
    waiting = JSON.parse((await readItem(STORAGE_ITEM)) ?? 'null') as UnfinishedWork | null;
  }
  return waiting;
}

function forget(): Promise<void> {
  waiting = null;
  return removeItem(STORAGE_ITEM);
}

/** For when something was begun before the rest was back. */
export function joinWork(waiting: unknown, current: unknown): unknown {
  if (!waiting) return current;
  if (Array.isArray(waiting)) return [...(waiting as unknown[]), ...(current as unknown[])];
  return { ...waiting, ...(current as object) };
}
