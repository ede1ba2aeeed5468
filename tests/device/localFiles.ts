// Stands in for `filePart` and `fileSize`: Node's FormData takes real blobs only.
import type { LocalFile } from '#/platform/files/LocalFile';

import { storedFiles } from './fileSystem';

function read(uri: string) {
  const bytes = storedFiles.get(uri);
  if (!bytes) throw new Error(`There is no file at ${uri}`);
  return new Uint8Array(bytes);
}

export const filePart = async ({ uri, name, type }: LocalFile) => new File([read(uri)], name, { type });

export const fileSize = async (uri: string) => read(uri).length;
