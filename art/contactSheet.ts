/*
 * Puts the pictures of one family on a single PNG, in a grid with the name and size below each. A
 * picture is first rasterized by itself and embedded as an image; the sheet made of these images
 * is then rasterized as a whole.
 */
import { colours } from './kit/colours';
import { box, draw, each, place, range, type Drawing } from './kit/svg';
import { text } from './kit/text';
import type { Picture } from './picture';
import { rasterize } from './rasterize';
import { loadFamily } from './renderPictures';

const CELL = 260;
const COLUMNS = 6;
const LABEL = 22;

/**
 * Squares of 20 on white. Those at the right and bottom edge may reach past the given size.
 */
const checkerboard = (width: number, height: number) =>
  draw(
    box(0, 0, width, height, colours.white),
    each(range(Math.ceil(width / 20)), (column) =>
      each(range(Math.ceil(height / 20)), (row) =>
        (row + column) % 2 ? box(column * 20, row * 20, 20, 20, '#E3E5EA') : '',
      ),
    ),
  );

/** Each picture as its own image, so that nothing of it shows beyond its canvas. */
const thumbnail = async (picture: Picture, size?: number): Promise<Drawing> => {
  const scale = size ? size / Math.max(picture.width, picture.height) : 1;
  // Leaves a margin of at least 10 on each side of the cell: a picture of 480 x 240 shrinks to 240
  // / 480 = 0.5.
  const fitted = Math.min(scale, (CELL - 20) / picture.width, (CELL - 20) / picture.height);
  // Twice the shown size keeps some detail in reserve, and the floor of 0.1 keeps huge pictures
  // from being rendered at next to nothing.
  const image = await (
    await rasterize(picture.draw(0), picture.width, picture.height, Math.max(fitted, 0.1) * 2)
  )
    .png()
    .toBuffer();
  const width = picture.width * fitted;
  const height = picture.height * fitted;
  return place(
    `<image width="${width}" height="${height}" href="data:image/png;base64,${image.toString('base64')}"/>`,
    { x: (CELL - width) / 2, y: (CELL - height) / 2 },
  );
};

/**
 * npx tsx art/contactSheet.ts <family> <output.png> [background colour] [part of a name] [largest side]
 */
const main = async () => {
  // The arguments go by position, so a largest side can only be given after a background and a
  // part; an empty part matches all names.
  const [family, output, background = 'checkerboard', part = '', size] = process.argv.slice(2);
  if (!family || !output) throw new Error('Name a family and an output file.');
  const pictures = Object.entries(await loadFamily(family)).filter(([name]) => name.includes(part));
  const columns = Math.min(COLUMNS, pictures.length);
  const width = columns * CELL;
  // Eight pictures in six columns take two rows, 2 * (260 + 22) = 564 high.
  const height = Math.ceil(pictures.length / columns) * (CELL + LABEL);
  // The results keep the order of `pictures`, which lets the sheet pair them by index.
  const thumbnails = await Promise.all(
    pictures.map(([, picture]) => thumbnail(picture, size ? Number(size) : undefined)),
  );
  const sheet = draw(
    background === 'checkerboard' ? checkerboard(width, height) : box(0, 0, width, height, background),
    each(pictures, ([name, picture], i) =>
      place(
        draw(
          thumbnails[i],
          box(0, CELL, CELL, LABEL, colours.ink),
          text(`${name} ${picture.width}×${picture.height}`, CELL / 2, CELL + 15, 12, colours.white),
        ),
        { x: (i % columns) * CELL, y: Math.floor(i / columns) * (CELL + LABEL) },
      ),
    ),
  );
  await (await rasterize(sheet, width, height)).png().toFile(output);
};

void main();
