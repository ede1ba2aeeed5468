import { splitFileName } from '#/features/shared/capture/splitFileName';
import type { LocalFile } from '#/platform/files/LocalFile';

/**
 * The name under which a file is sent: what the user has typed, with the file's extension. `name` is empty
 * for a photo from the camera.
 */
export function nameOwnFile({ name, uri }: LocalFile, typedName: string): string {
  // Of a path, only the last part would be listed.
  const stem = typedName.trim().replace(/[/\\]/g, '-');
  if (!stem) return splitFileName(uri).fileName;
  const extension = name ? splitFileName(name).extension : 'jpg';
  return extension ? `${stem}.${extension}` : stem;
}
