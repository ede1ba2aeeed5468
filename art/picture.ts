import { place, type Drawing } from './kit/svg';

export interface Picture {
  /** Size of `name.png` in pixels, and of the canvas that `draw` fills. */
  width: number;
  height: number;
  /** Pixel densities to render; 2 and 3 become `name@2x.png` and `name@3x.png`. */
  densities?: readonly (1 | 2 | 3)[];
  /** Follows from the file name unless given. */
  format?: 'png' | 'jpg' | 'webp' | 'gif';
  /** 1 to 100: fewer colours (png) or stronger compression (jpg, webp). */
  quality?: number;
  /** Makes a moving picture (gif) of as many drawings. */
  frames?: number;
  /** How long one round of the frames takes. */
  seconds?: number;
  /** `time` runs from 0 to 1 over the frames of a moving picture. */
  draw: (time: number) => Drawing;
}

/** The pictures of one folder of assets/images, by file name. */
export type PictureTable = Record<string, Picture>;

/**
 * A picture that always has the same size on the screen: drawn in the points of that place and kept in one
 * file of a higher density.
 */
export const shownAt = (
  width: number,
  height: number,
  density: number,
  draw: Picture['draw'],
  more: Partial<Picture> = {},
): Picture => ({
  width: width * density,
  height: height * density,
  draw: (time) => place(draw(time), { scale: density }),
  ...more,
});
