import { File, UploadType } from 'expo-file-system';

import type { LocalFile } from './LocalFile';

export interface UploadInit {
  headers: Record<string, string>;
  signal?: AbortSignal;
}

/** POSTs a form whose one part is "file". It is streamed from the disk, under the name that it has there. */
export async function uploadFile(url: string, { uri, type }: LocalFile, init: UploadInit): Promise<Response> {
  const { body, status, headers } = await new File(uri).upload(url, {
    ...init,
    uploadType: UploadType.MULTIPART,
    fieldName: 'file',
    mimeType: type || undefined,
  });
  return new Response(body || null, { status, headers });
}
