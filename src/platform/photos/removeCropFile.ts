/*
 * Deletes a crop's temporary file, and passes over one already gone.
 */
import { File } from 'expo-file-system';

export function removeCropFile(path: string): void {
  const file = new File(path);
  if (file.exists) file.delete();
}
