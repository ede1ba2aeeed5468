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
  const work: UnfinishedWork = { ownerId, fields };
  inTurn(() => writeItem(STORAGE_ITEM, JSON.stringify(work))).catch(logError);
}

export function forgetUnfinishedWork(): void {
  inTurn(() => removeItem(STORAGE_ITEM)).catch(logError);
}

export const isWorkWaiting = () => inTurn(async () => Boolean(await readItem(STORAGE_ITEM))).catch(logError);

/** Gives the stores back what waits for this user, and forgets what waits for anybody else. It never rejects. */
export function returnWork(userId: string): Promise<void> {
  return inTurn(async () => {
    const text = await readItem(STORAGE_ITEM);
    if (!text || storeRegistry.userStore.userDisplayDetails.userId !== userId) return;
    const { ownerId, fields } = JSON.parse(text) as UnfinishedWork;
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
    await removeItem(STORAGE_ITEM);
  }).catch(logError);
}

/** For when something was begun before the rest was back. */
export function joinWork(waiting: unknown, current: unknown): unknown {
  if (!waiting) return current;
  if (Array.isArray(waiting)) return [...(waiting as unknown[]), ...(current as unknown[])];
  return { ...waiting, ...(current as object) };
}
