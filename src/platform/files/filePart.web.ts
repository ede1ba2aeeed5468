/*
 * Fetches the URI's content into memory and wraps it as a named `File`.
 */
import type { LocalFile } from './LocalFile';

export async function filePart({ uri, name, type }: LocalFile): Promise<Blob> {
  const response = await fetch(uri);
  return new File([await response.blob()], name, { type });
}
