import { filePart } from '#/platform/files/filePart';
import type { LocalFile } from '#/platform/files/LocalFile';

/** One part "file" for each file, then the fields that have a value. */
export async function buildUploadForm(
  files: readonly LocalFile[],
  fields: Record<string, string | undefined>,
) {
  const form = new FormData();
  for (const file of files) form.append('file', await filePart(file));
  for (const [name, value] of Object.entries(fields)) if (value) form.append(name, value);
  return form;
}
