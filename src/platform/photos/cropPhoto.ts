import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

import type { CroppedPhoto, CropRect, Size } from './Photo';
import { displayUriOf } from './photoLibrary';
import { removeCropFile } from './removeCropFile';

const cropFiles = new Set<string>();

/** Cuts a rectangle out of a photo of the library, and writes it to a temporary file of the given size. */
export async function cropPhoto(uri: string, cropRect: CropRect, output: Size): Promise<CroppedPhoto> {
  const { x, y, width, height } = cropRect;
  const context = ImageManipulator.manipulate(displayUriOf(uri));
  try {
    const image = await context.crop({ originX: x, originY: y, width, height }).resize(output).renderAsync();
    const { uri: path } = await image.saveAsync({ format: SaveFormat.JPEG }).finally(() => image.release());
    cropFiles.add(path);
    return { path, cropRect };
  } finally {
    context.release();
  }
}

/** Removes the temporary files, but for those that are still shown. */
export function removeCrops(pathsInUse: readonly string[]): void {
  for (const path of cropFiles) {
    if (pathsInUse.includes(path)) continue;
    cropFiles.delete(path);
    removeCropFile(path);
  }
}
