import { File } from 'expo-file-system';

/** The size of a file on the device, in bytes. */
export async function fileSize(uri: string): Promise<number> {
  return new File(uri).size;
}
