import type { Drawing } from '#art/kit/svg';
import { rasterize } from '#art/rasterize';

import type { Picture } from './layers';

interface Embedding {
  id: string;
  width: number;
  height: number;
  type?: 'png' | 'jpeg';
  /** 1 to 100: fewer colours (png) or stronger compression (jpeg). */
  quality?: number;
}

/** A drawing of the picture kit as a bitmap inside the animation. */
export const embedded = async (
  drawing: Drawing,
  { id, width, height, type = 'png', quality = 80 }: Embedding,
): Promise<Picture> => {
  const image = await rasterize(drawing, width, height);
  const bytes =
    type === 'jpeg'
      ? await image.flatten({ background: '#fff' }).jpeg({ quality, mozjpeg: true }).toBuffer()
      : await image.png({ palette: true, quality, effort: 10, compressionLevel: 9 }).toBuffer();
  return { id, width, height, data: `data:image/${type};base64,${bytes.toString('base64')}` };
};
