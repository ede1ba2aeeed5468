/*
 * Renders the picture tables into image files, for the families named on the command line or for
 * all of them. Each family is a module in the pictures folder, and its name is also the folder its
 * images go to. Every picture is encoded once per density and written, then the sizes are added up
 * and checked.
 */
import { copyFile, mkdir, readdir, writeFile } from 'node:fs/promises';
import path from 'node:path';

import { range } from './kit/svg';
import type { Picture, PictureTable } from './picture';
import { rasterize, rasterizeFrames } from './rasterize';

/**
 * A file of exactly 204,800 bytes still passes.
 */
const MAX_BYTES = 200 * 1024;
const picturesFolder = path.join(__dirname, 'pictures');
const imagesFolder = path.join(__dirname, '../assets/images');

export const loadFamily = async (family: string): Promise<PictureTable> => {
  const module = await import(path.join(picturesFolder, `${family}.ts`));
  return module.pictures;
};

/**
 * Cutting three characters removes ".ts", which loadFamily adds again.
 */
export const allFamilies = async () =>
  (await readdir(picturesFolder)).filter((file) => file.endsWith('.ts')).map((file) => file.slice(0, -3));

const encodeFrames = async ({ width, height, frames = 1, seconds = 1, draw }: Picture, density: number) => {
  // Four frames are drawn at 0, 0.25, 0.5 and 0.75. Leaving out 1 keeps a loop from showing its
  // first position twice.
  const drawings = range(frames).map((index) => draw(index / frames));
  const film = await rasterizeFrames(drawings, width, height, density);
  const delay = range(frames).map(() => Math.round((seconds * 1000) / frames));
  return film.gif({ delay, loop: 0, effort: 10, colours: 32, interFrameMaxError: 4 }).toBuffer();
};

const encode = async (picture: Picture, format: string, density: number) => {
  if (format === 'gif') return encodeFrames(picture, density);
  const image = await rasterize(picture.draw(0), picture.width, picture.height, density);
  const quality = picture.quality ?? 85;
  // JPEG has no transparency, so clear areas are laid on white first.
  if (format === 'jpg')
    return image.flatten({ background: '#fff' }).jpeg({ quality, mozjpeg: true }).toBuffer();
  if (format === 'webp') return image.webp({ quality, effort: 6 }).toBuffer();
  return image
    .png({ palette: true, quality: picture.quality ?? 100, dither: 0.5, effort: 10, compressionLevel: 9 })
    .toBuffer();
};

const renderPicture = async (family: string, name: string, picture: Picture) => {
  const { dir, name: base, ext } = path.parse(name);
  const files = (picture.densities ?? [1]).map(async (density) => {
    const file = path.join(imagesFolder, family, dir, `${base}${density > 1 ? `@${density}x` : ''}${ext}`);
    const content = await encode(picture, picture.format ?? ext.slice(1), density);
    await mkdir(path.dirname(file), { recursive: true });
    await writeFile(file, content);
    return { file: path.relative(imagesFolder, file), bytes: content.length };
  });
  return Promise.all(files);
};

const render = async (families: string[]) => {
  const files = await Promise.all(
    families.map(async (family) => {
      const pictures = Object.entries(await loadFamily(family));
      return (
        await Promise.all(pictures.map(([name, picture]) => renderPicture(family, name, picture)))
      ).flat();
    }),
  );
  const rendered = files.flat();
  const total = rendered.reduce((sum, { bytes }) => sum + bytes, 0);
  console.log(`${rendered.length} files, ${Math.round(total / 1024)} KB`);

  const tooLarge = rendered.filter(({ bytes }) => bytes > MAX_BYTES);
  tooLarge.forEach(({ file, bytes }) =>
    console.error(`${file} is too large: ${Math.round(bytes / 1024)} KB`),
  );
  // The large files are already written. Setting the exit code instead of exiting lets the splash
  // copy still run, while the command ends as failed.
  if (tooLarge.length) process.exitCode = 1;
};

const main = async () => {
  const named = process.argv.slice(2);
  await render(named.length ? named : await allFamilies());
  // The HTML page shows the splash picture before the app is there, and can't name an asset.
  await copyFile(
    path.join(imagesFolder, 'backgrounds/splash.png'),
    path.join(__dirname, '../public/splash.png'),
  );
};

// Keeps an import of this module from rendering anything.
if (require.main === module) void main();
