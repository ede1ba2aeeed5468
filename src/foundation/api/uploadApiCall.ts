import { logoutExpiredSession } from '#/foundation/session/logout';
import type { LocalFile } from '#/platform/files/LocalFile';

import type { ApiResponse } from './ApiResponse';
import { createClient } from './createClient';
import type { RequestOptions } from './createClient';
import { showExpiryNotice } from './showExpiryNotice';

const send = createClient({
  // The platform writes the multipart type with its boundary.
  ownHeaders: {},
  expireSession(notice) {
    if (!notice.isShown) {
      notice.isShown = true;
      showExpiryNotice();
    }
    logoutExpiredSession();
  },
});

interface UploadOptions extends RequestOptions {
  /** False for uploads that may take as long as they need. */
  rejectOnTimeout?: boolean;
}

export function uploadApiCall<Data = unknown>(
  path: string,
  method = 'POST',
  form?: FormData,
  options: UploadOptions = {},
): Promise<ApiResponse<Data>> {
  // What a form holds is neither measured nor logged: it is mostly people's documents.
  return send<Data>({ ...options, path, method, content: form, fields: {} });
}

/** For videos, which must not be held in memory and may take as long as they need. */
export function uploadLargeFile(
  path: string,
  file: LocalFile,
  options: RequestOptions = {},
): Promise<ApiResponse> {
  return send({
    ...options,
    path,
    method: 'POST',
    content: undefined,
    file,
    fields: {},
    rejectOnTimeout: false,
  });
}
