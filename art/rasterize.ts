import path from 'node:path';

import type { Drawing } from './kit/svg';
import { svgDocument } from './kit/svg';

// The text renderer reads its font folders once, when the module loads.
process.env.FONTCONFIG_FILE = path.join(__dirname, 'fonts.conf');
const sharp = import('sharp').then((module) => module.default);

/** Paints a drawing of the given size at a pixel density. */
export const rasterize = async (drawing: Drawing, width: number, height: number, density = 1) => {
  const svg = Buffer.from(svgDocument(width, height, drawing));
  return (await sharp)(svg, { density: 72 * density, unlimited: true });
};

/** Paints drawings as the frames of one moving picture. */
export const rasterizeFrames = async (
  drawings: readonly Drawing[],
  width: number,
  height: number,
  density = 1,
) => {
  const frames = await Promise.all(
    drawings.map(async (drawing) => (await rasterize(drawing, width, height, density)).png().toBuffer()),
  );
  return (await sharp)(frames, { join: { animated: true } });
};
