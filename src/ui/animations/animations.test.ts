/** @jest-environment jsdom */
import type { AnimationObject } from 'lottie-react-native';
import type Lottie from 'lottie-web';
import { mkdtempSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import type Sharp from 'sharp';

const folder = path.join(__dirname, '../../../assets/animations');
const drawings = mkdtempSync(path.join(tmpdir(), 'animations-'));
let files = 0;

/**
 * Names are file names without their extension. Anything in the folder that isn't listed here is
 * tested as a loop, so a new animation that plays once has to be added or its first and last
 * frames are compared.
 */
const PLAYED_ONCE = [
  'HEART_ANIMATION',
  'POPERS_ANIMATION',
  'WheelSpinButtonAnimation',
  'WheelSpinZupoAnimation',
  'confetti_animation',
  'itineraryGameKangarooFoundAnimation',
  'journalPublishEnd',
  'journalPublishSuccess',
  'onCoinCollectAnimation',
  'qlmAnimatedTick',
  'splashAnimation',
  'starterSplashAnimation',
];

/**
 * Listed while the module loads, because `test.each` needs its table before a test runs.
 */
const loops = readdirSync(folder)
  .map((file) => path.parse(file).name)
  .filter((name) => !PLAYED_ONCE.includes(name));

const read = (name: string): AnimationObject =>
  JSON.parse(readFileSync(path.join(folder, `${name}.json`), 'utf8'));

const loadPlayer = (): typeof Lottie => {
  // The player asks for a canvas context as soon as it is imported, although it draws SVG.
  HTMLCanvasElement.prototype.getContext = (() => ({ fillRect: () => undefined })) as never;
  return jest.requireActual('lottie-web/build/player/lottie_light');
};

/** The pixels of a frame, small enough for hairlines not to matter. */
async function paint(animation: AnimationObject, frame: number): Promise<Uint8Array> {
  const container = document.createElement('div');
  // The player writes into the data it is given, and `paint` gets the same loop twice, so each
  // film works on a clone.
  const film = loadPlayer().loadAnimation({
    container,
    autoplay: false,
    animationData: structuredClone(animation),
  });
  // `true` makes the number a frame instead of a time in milliseconds.
  film.goToAndStop(frame, true);
  const file = path.join(drawings, `${files++}.svg`);
  writeFileSync(file, container.innerHTML);
  film.destroy();
  // Flattening on mid grey lets both light and dark shapes show and drops the alpha channel. The
  // fixed 60 by 60 size, whatever the proportions, gives two animations buffers of equal length to
  // compare.
  return jest
    .requireActual<typeof Sharp>('sharp')(file)
    .flatten({ background: '#888' })
    .resize(60, 60, { fit: 'fill' })
    .raw()
    .toBuffer();
}

/**
 * The largest gap in a single colour channel, not an average, so one changed spot is enough: 136
 * against 166 gives 30 and fails the limit of 24.
 */
const difference = (a: Uint8Array, b: Uint8Array) =>
  a.reduce((sum, value, index) => Math.max(sum, Math.abs(value - (b[index] ?? 0))), 0);

/**
 * Frames are counted from `ip`, and `op` itself is already past the end: with `ip` 0 and `op` 60
 * this gives 59.99.
 */
const lastFrame = ({ ip, op }: AnimationObject) => op - ip - 0.01;

test.each(loops)('%s ends where it begins', async (name) => {
  const loop = read(name);
  expect(difference(await paint(loop, 0), await paint(loop, lastFrame(loop)))).toBeLessThan(24);
});

test.each([
  ['journalPublishEnd', 'journalPublishingLoop'],
  ['qlmAnimatedTick', 'qlmAnimatedLoop'],
])('%s goes on where %s ends', async (endingName, loopName) => {
  const loop = read(loopName);
  expect(difference(await paint(read(endingName), 0), await paint(loop, lastFrame(loop)))).toBeLessThan(24);
});
