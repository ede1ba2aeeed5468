import type { Drawing } from './kit/svg';

export interface Picture {
  /** Size of `name.png` in pixels, and of the canvas that `draw` fills. */
  width: number;
  height: number;
  /** Pixel densities to render; 2 and 3 become `name@2x.png` and `name@3x.png`. */
  densities?: readonly (1 | 2 | 3)[];
  /** Follows from the file name unless given. */
  format?: 'png' | 'jpg' | 'webp';
  /** 1 to 100: fewer colours (png) or stronger compression (jpg, webp). */
  quality?: number;
  draw: () => Drawing;
}

/** The pictures of one folder of assets/images, by file name. */
export type PictureTable = Record<string, Picture>;
