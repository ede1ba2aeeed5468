import { Directory, File, Paths, UploadType } from 'expo-file-system';

import { createUuid } from '#/platform/device/createUuid';

import { UPLOADS } from './cacheFolders';
import type { LocalFile } from './LocalFile';

export interface UploadInit {
  headers: Record<string, string>;
  signal?: AbortSignal;
}

/** POSTs a form whose one part is "file". It is streamed from the disk. */
export async function uploadFile(url: string, file: LocalFile, init: UploadInit): Promise<Response> {
  const folder = new Directory(Paths.cache, UPLOADS, createUuid());
  try {
    // On a full disk the file still goes out, under the name that it has there.
    const source = await copyUnderItsName(file, folder).catch(() => new File(file.uri));
    const { body, status, headers } = await source.upload(url, {
      ...init,
      uploadType: UploadType.MULTIPART,
      fieldName: 'file',
      mimeType: file.type || undefined,
    });
    return new Response(body || null, { status, headers });
  } finally {
    if (folder.exists) folder.delete();
  }
}

/** The native upload names the part after the file on disk, which the picker and the camera name at random. */
async function copyUnderItsName({ uri, name }: LocalFile, folder: Directory): Promise<File> {
  folder.create({ intermediates: true });
  const copy = new File(folder, createUuid());
  await new File(uri).copy(copy);
  // Unlike the constructor, `rename` encodes any character and refuses a name that leaves the folder.
  copy.rename(name);
  return copy;
}
