import { svgDocument } from '#art/kit/svg';
import { rasterize } from '#art/rasterize';
import type { PictureKind } from '#sandbox/world/picture';

import { drawCampaignPicture } from './drawCampaignPicture';
import { drawPicture, isPictureKind } from './drawPicture';

interface Size {
  width: number;
  height: number;
}

const SHORTEST_SIDE = 16;
const LONGEST_SIDE = 2400;
const KEPT = 600;

/** Pictures that the app names by itself tell what they show by the words in their address. */
const words: readonly (readonly [RegExp, PictureKind])[] = [
  [/airline/, 'airline-logo'],
  [/bank|emi-partner/, 'bank-logo'],
  [/themes\/honeymoon/, 'island'],
  [/themes\/family/, 'palace'],
  [/themes\/adventure/, 'mountains'],
  [/room/, 'room'],
  [/hotel/, 'hotel'],
  [/food/, 'food'],
  [/rental|transfers|ferry|boat/, 'vehicle'],
  [/support|talk_to_us|team|profile/, 'woman'],
  [/activity/, 'activity'],
  [/city|rome|areas|shopping/, 'city'],
];

const whatIsAt = (file: string): { kind: PictureKind; name: string } => {
  const [name = '', folder = ''] = file
    .replace(/\.\w+$/, '')
    .split('/')
    .reverse();
  const known = words.find(([word]) => word.test(file.toLowerCase()));
  return { kind: isPictureKind(folder) ? folder : (known?.[1] ?? 'beach'), name };
};

const squares: readonly PictureKind[] = ['man', 'woman', 'travellers'];
/** So wide that even flat frames show all of what stands in the middle, from top to bottom. */
const wide: readonly PictureKind[] = [
  'activity',
  'city',
  'food',
  'hotel',
  'palace',
  'shop',
  'temple',
  'vehicle',
];

/** As tall as a phone. */
const isUpright = (file: string, kind: PictureKind) => kind === 'story' || file.includes('/upright/');

const ownSize = (file: string, kind: PictureKind): Size => {
  const named = /(\d+)x(\d+)\.\w+$/.exec(file);
  if (named) return { width: Number(named[1]), height: Number(named[2]) };
  if (isUpright(file, kind)) return { width: 800, height: 1720 };
  if (kind === 'airline-logo' || kind === 'bank-logo' || kind === 'doodle')
    return { width: 160, height: 160 };
  // The app shows these in frames that are taller than wide.
  if (/themes\/|intro-cover/.test(file)) return { width: 480, height: 640 };
  if (squares.includes(kind)) return { width: 400, height: 400 };
  return { width: wide.includes(kind) ? 1440 : 960, height: 640 };
};

/** With only one side given, the other keeps the picture's proportions. */
const askedSize = (own: Size, query: Record<string, string>): Size => {
  const ratio = query.w || query.h ? Number(query.dpr) || 1 : 1;
  const width = Number(query.w) || (Number(query.h) * own.width) / own.height || own.width;
  const height = Number(query.h) || (width * own.height) / own.width;
  const smallest = SHORTEST_SIDE / Math.min(width, height);
  const scale = Math.min(Math.max(ratio, smallest), LONGEST_SIDE / Math.max(width, height));
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
};

const render = async (file: string, { width, height }: Size) => {
  const { kind, name } = whatIsAt(file);
  // Drawings are laid out for a canvas of about this height, whatever becomes of them.
  const canvas = { width: (360 * width) / height, height: 360 };
  const drawing =
    drawCampaignPicture(file, canvas.width, canvas.height) ??
    drawPicture(kind, name, canvas.width, canvas.height);
  if (file.endsWith('.svg')) return Buffer.from(svgDocument(canvas.width, canvas.height, drawing));

  const image = await rasterize(drawing, canvas.width, canvas.height, height / canvas.height);
  image.resize(width, height, { fit: 'fill' });
  return file.endsWith('.png')
    ? image.png().toBuffer()
    : image.flatten({ background: '#fff' }).jpeg({ quality: 82 }).toBuffer();
};

const rendered = new Map<string, ReturnType<typeof render>>();

/** Paints what the file's name promises, in the size that the query asks for. */
export function renderPicture(file: string, query: Record<string, string>) {
  const { kind } = whatIsAt(file);
  // The app asks for stories within a square.
  const size = askedSize(ownSize(file, kind), isUpright(file, kind) && query.h ? { ...query, w: '' } : query);
  const key = `${file} ${size.width} ${size.height}`;
  const picture = rendered.get(key) ?? render(file, size);
  if (rendered.size >= KEPT) rendered.clear();
  rendered.set(key, picture);
  return picture;
}
