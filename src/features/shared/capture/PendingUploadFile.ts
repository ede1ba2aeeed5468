import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';

import type { LocalFile } from '#/platform/files/LocalFile';

dayjs.extend(advancedFormat);

/** A file that was chosen on the phone and isn't sent yet. */
export interface PendingUploadFile extends LocalFile {
  id: string;
  /** The day it was chosen. */
  upload_at: string;
}

/** The setter of a screen's list of such files. */
export type UpdatePendingFiles = (update: (files: PendingUploadFile[]) => PendingUploadFile[]) => void;

let nextId = 0;

/** No id is given twice, so what ends late for a removed file can't hit the one added after it. */
export function toPendingFile({ uri, name, type }: LocalFile): PendingUploadFile {
  return { id: String(nextId++), name, type, uri, upload_at: formatUploadDay(Date.now()) };
}

export const formatUploadDay = (time: number | string) => dayjs(time).format('Do MMM YYYY');
