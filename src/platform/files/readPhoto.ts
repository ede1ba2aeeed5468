import { File } from 'expo-file-system';

/** The bytes of a photo on the phone, by its address there. */
export function readPhoto(uri: string): Promise<Uint8Array<ArrayBuffer>> {
  return new File(uri).bytes();
}
