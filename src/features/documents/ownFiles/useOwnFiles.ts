import { useRef, useState } from 'react';

import { buildUploadForm } from '#/features/documents/buildUploadForm';
import {
  deleteUserAsset,
  fetchUserAssets,
  uploadUserAsset,
  type UserAsset,
} from '#/features/documents/requests';
import { toPendingFile, type PendingUploadFile } from '#/features/shared/capture/PendingUploadFile';
import { splitFileName } from '#/features/shared/capture/splitFileName';
import { useLoad } from '#/foundation/api/useLoad';
import { logError } from '#/foundation/logging/logError';
import { showAlert } from '#/foundation/utils/showAlert';
import type { LocalFile } from '#/platform/files/LocalFile';
import { watchReset } from '#/stores/machinery/defineStore';
import { rootStore } from '#/stores/rootStore';

interface Owner {
  userId?: string;
  itineraryId?: string;
  prefix?: string;
}

/** The files that a user keeps with the back end, and those that they have chosen and not sent yet. */
export function useOwnFiles(owner: Owner) {
  const { userId = '' } = owner;
  const saved = useLoad((abortHandle) => fetchUserAssets(userId, abortHandle), [userId], {
    enabled: Boolean(userId),
  });
  const [pending, setPending] = useState<PendingUploadFile[]>([]);

  function add(file: LocalFile) {
    const added = toPendingFile(file);
    setPending((files) => [...files, added]);
  }

  /** What was listed before the first try of each file that is still wanted. */
  const tried = useRef(new Map<string, readonly UserAsset[] | undefined>());

  function cancel(id: string) {
    tried.current.delete(id);
    setPending((files) => files.filter((file) => file.id !== id));
  }

  /** The ids of the files that are being uploaded, which goes on when the screen closes. */
  const [sending, setSending] = useState<readonly string[]>([]);

  async function upload(file: PendingUploadFile) {
    setSending((ids) => [...ids, file.id]);
    await send(file).finally(() => setSending((ids) => ids.filter((id) => id !== file.id)));
  }

  async function send(file: PendingUploadFile) {
    const hasLoggedOut = watchReset(rootStore.userStore);
    const isRepeated = tried.current.has(file.id);
    const listed = isRepeated ? tried.current.get(file.id) : saved.data;
    tried.current.set(file.id, listed);
    const findCopy = async () => {
      const files = await fetchUserAssets(userId).catch(logError);
      return files?.find(
        ({ id, fileKey }) =>
          splitFileName(fileKey).fileName === file.name && listed?.every((one) => one.id !== id),
      );
    };

    // A file may have arrived and only the answer been lost.
    let isStored = isRepeated && Boolean(await findCopy());
    if (hasLoggedOut()) return;
    if (!isStored) {
      const reply = await buildUploadForm([file], { ...owner })
        .then(uploadUserAsset)
        .catch(logError);
      isStored = reply ? reply.status === 'SUCCESS' : Boolean(await findCopy());
    }
    if (!tried.current.has(file.id)) {
      const copy = await findCopy();
      return copy && remove(copy.id);
    }
    if (!isStored) return showAlert('Upload failed!');
    await saved.reload();
    cancel(file.id);
  }

  async function remove(id: string) {
    const reply = await deleteUserAsset(id).catch(logError);
    if (reply?.status === 'SUCCESS') saved.update((files) => files.filter((file) => file.id !== id));
    else showAlert('Delete failed!');
    // A request without an answer may have been carried out.
    await saved.reload();
  }

  const areSomeUnsent = pending.some(({ id }) => !sending.includes(id));

  return { saved, pending, add, cancel, upload, remove, areSomeUnsent };
}

export type OwnFiles = ReturnType<typeof useOwnFiles>;
