import { observable, runInAction } from 'mobx';

import type { ChecklistItem } from '#/stores/records/Checklist';
import { rootStore } from '#/stores/rootStore';

/** The items of checklists whose documents are being sent. An upload goes on after its form was left. */
export const documentUploads = observable.set<string>();

const keyOf = ({ type, passengerId }: ChecklistItem) =>
  [rootStore.itineraries.selectedItineraryId, type, passengerId].join('/');

export const isBeingUploaded = (item: ChecklistItem) => documentUploads.has(keyOf(item));

/** Notes an upload for as long as it lasts, and resolves as it does. */
export async function followUpload(item: ChecklistItem, upload: Promise<boolean>): Promise<boolean> {
  const key = keyOf(item);
  runInAction(() => documentUploads.add(key));
  return upload.finally(() => runInAction(() => documentUploads.delete(key)));
}
