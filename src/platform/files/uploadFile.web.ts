/*
 * Posts the file as the form's "file" part.
 */
import { filePart } from './filePart';
import type { LocalFile } from './LocalFile';
import type { UploadInit } from './uploadFile';

export async function uploadFile(url: string, file: LocalFile, init: UploadInit): Promise<Response> {
  const body = new FormData();
  body.append('file', await filePart(file));
  // The browser adds the `Content-Type` with its boundary, so `init.headers` must not set one.
  return fetch(url, { ...init, method: 'POST', body });
}
