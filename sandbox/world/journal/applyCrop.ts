import { recognizeType } from '#/platform/files/recognizeType';
import type { CropRect } from '#/platform/photos/Photo';

/** The app sends the whole photo and leaves the cutting to the back end. What can't be cut stays whole. */
export async function applyCrop(bytes: ArrayBuffer, { x, y, width, height }: CropRect): Promise<ArrayBuffer> {
  const photo = new Uint8Array(bytes);
  if (!recognizeType(photo)?.startsWith('image/')) return bytes;
  try {
    // Imported late: the rest of the sandbox runs without this native module.
    const { default: sharp } = await import('sharp');
    const cut = await sharp(photo).rotate().extract({ left: x, top: y, width, height }).jpeg().toBuffer();
    return new Uint8Array(cut).buffer;
  } catch {
    return bytes;
  }
}
