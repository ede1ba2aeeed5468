import { clamp } from '#/foundation/utils/clamp';
import type { CropRect, Size } from '#/platform/photos/Photo';
import { CONSTANT_journalImagePicker } from '#/ui/tokens/layout';

export const CROP_SIZE: Size = {
  width: CONSTANT_journalImagePicker.selectedImageWidth,
  height: CONSTANT_journalImagePicker.selectedImageHeight,
};

const RATIO = CROP_SIZE.width / CROP_SIZE.height;
const MOST_ZOOM = 5;

/** The rectangle of the frame's shape that is nearest to the wanted one and lies within the photo. */
function fit(photo: Size, centerX: number, centerY: number, wantedWidth: number): CropRect {
  const widest = Math.min(photo.width, photo.height * RATIO);
  const width = clamp(wantedWidth, widest / MOST_ZOOM, widest);
  const height = width / RATIO;
  return {
    x: clamp(centerX - width / 2, 0, photo.width - width),
    y: clamp(centerY - height / 2, 0, photo.height - height),
    width,
    height,
  };
}

export const widestCrop = (photo: Size) => fit(photo, photo.width / 2, photo.height / 2, Infinity);

export const moveCrop = (photo: Size, { x, y, width, height }: CropRect, right: number, down: number) =>
  fit(photo, x + width / 2 + right, y + height / 2 + down, width);

export const zoomCrop = (photo: Size, { x, y, width, height }: CropRect, factor: number) =>
  fit(photo, x + width / 2, y + height / 2, width / factor);

/** Rounds down: Android refuses a rectangle that reaches a pixel beyond the photo. */
export const inWholePixels = ({ x, y, width, height }: CropRect): CropRect => ({
  x: Math.floor(x),
  y: Math.floor(y),
  width: Math.max(1, Math.floor(width)),
  height: Math.max(1, Math.floor(height)),
});
