/*
 * Makes the pictures shown while content is loading. Three of them lay pale shapes down and draw a
 * tilted band of light across, using a second copy of the shapes as `inside` so that the light
 * shows on them and not around them. Their pictures are embedded images that have to be awaited,
 * which makes those three functions async; `shimmer` is plain shapes and returns directly.
 */
import { colours, faded } from '#art/kit/colours';
import {
  box as rectangle,
  circle as disc,
  clip,
  draw,
  gradient,
  path as ink,
  place as put,
  roundedBox,
} from '#art/kit/svg';
import { embedded } from '#art/lottie/embedded';
import type { Point } from '#art/lottie/format';
import { drawn, film, pictured, scene } from '#art/lottie/layers';
import { eases, loopOf, move } from '#art/lottie/motion';
import { box, place, shaded } from '#art/lottie/shapes';

const { linear } = eases;

const RATE = 24.9859924316406;
const PALE = '#e5e3e3';
/**
 * White without opacity, so that the band's edges fade in strength while the colour stays white.
 */
const clear = faded(colours.white, 0);

/** A band of light, bright in the middle, that the loaders stretch over what they cover. */
const sweep = (id: string) =>
  embedded(
    draw(
      rectangle(0, 41, 100, 9, gradient(clear, faded(colours.white, 0.8))),
      rectangle(0, 50, 100, 9, gradient(faded(colours.white, 0.8), clear)),
    ),
    { id, width: 100, height: 100, quality: 100 },
  );

/**
 * The pivot of 50, 50 is the middle of the band image and also its brightest line, so `from` and
 * `to` say where that line's centre goes. It travels at an even speed and arrives at frame 43; in
 * the films of about 51 frames it then rests at `to` for the remainder, a short pause between
 * sweeps.
 */
const passing = (from: Point, to: Point, scale: Point) => ({
  at: move<Point>([0, from], [43, to, linear]),
  pivot: [50, 50] as const,
  scale,
  turn: -39,
});

const preLoaderAnimation = async () => {
  // Rows give centre x, centre y, width and height, while `box` takes a corner: the second row
  // starts at 502 - 450 = 52 and 377.4 - 171.4 = 206. It is a function because the film needs the
  // boxes twice, once to be seen and once to bound the light.
  const card = () =>
    [
      [231.1, 148.4, 364.2, 58.7],
      [502, 377.4, 900, 342.8],
      [499, 601, 902, 54],
      [498.7, 678.3, 901.3, 56.7],
      [186.9, 795.7, 269.7, 123.3],
    ].map(([x = 0, y = 0, width = 0, height = 0]) => box(x - width / 2, y - height / 2, width, height, PALE));
  return film(
    { width: 1000, height: 1000, frames: 50.9999845518959, rate: RATE, name: 'Comp 1', version: '5.5.2' },
    drawn({}, card()),
    pictured(await sweep('image_0'), {
      ...passing([-74, -52], [1022, 884], [12.2, 10.2858]),
      inside: drawn({}, card()),
    }),
  );
};

/**
 * Stands on y 0 and rises into negative y, so it can be put straight on the lower edge of a
 * picture. The tip is rounded: for a height of 180 the slopes stop at -164 and the curve between
 * them reaches -172.
 */
const peak = (reach: number, height: number, colour: string) =>
  ink(`M${-reach},0 L-22,${16 - height} Q0,${-height} 22,${16 - height} L${reach},0 Z`, colour);

/** Where a picture of a place will be. */
const emptyPicture = (width: number, height: number, r: number) => {
  // Serves both as the pale ground and as the clip, so sun and mountains end at the same rounded
  // corners.
  const frame = roundedBox(0, 0, width, height, r);
  // The landscape is measured for a width of 400; a picture 1156 wide draws it 2.89 times as
  // large.
  const size = width / 400;
  return draw(
    ink(frame, PALE),
    clip(
      frame,
      disc(width * 0.72, height * 0.3, 34 * size, '#f4f2f2'),
      put(peak(190, 180, '#dad7d7'), { x: width * 0.36, y: height, scale: size }),
      put(peak(170, 120, '#d0cdcd'), { x: width * 0.74, y: height, scale: size }),
    ),
  );
};

/** Tall, in the shape of a featured card. */
const preLoaderAnimation2 = async () => {
  const picture = await embedded(emptyPicture(1156, 1596, 40), { id: 'image_0', width: 1156, height: 1596 });
  // Shared by the visible picture and the one that bounds the light, since the two have to
  // coincide. The pivot is the picture's middle and lands on the middle of the canvas; at 0.59 the
  // picture covers about 682 by 942 of 720 by 964.
  const place = { at: [360, 482], pivot: [578, 798], scale: 0.59 } as const;
  return film(
    {
      width: 720,
      height: 964,
      from: 1.999999394192,
      frames: 45.9999860664159,
      rate: RATE,
      name: 'Comp 2',
      version: '5.5.2',
    },
    pictured(picture, place),
    pictured(await sweep('image_1'), {
      ...passing([-214, -70], [882, 866], [15.18, 14.1174]),
      inside: pictured(picture, place),
    }),
  );
};

const preLoaderAnimation3 = async () => {
  // The radius of 0 leaves no see-through corners, which matters because JPEG can't store
  // transparency.
  const picture = await embedded(emptyPicture(1312, 800, 0), {
    id: 'image_0',
    width: 1312,
    height: 800,
    type: 'jpeg',
  });
  // At 0.74 the picture is about 971 by 592, and its middle at 317.5 lies a little above the
  // canvas's own at 334.5.
  const place = { at: [500, 317.5], pivot: [656, 400], scale: 0.74 } as const;
  return film(
    { width: 1000, height: 669, frames: 50.9999845518959, rate: RATE, name: 'Comp 3', version: '5.5.2' },
    pictured(picture, place),
    pictured(await sweep('image_1'), {
      ...passing([-88, -47.5], [1158, 734.5], [11.95, 11.1135]),
      inside: pictured(picture, place),
    }),
  );
};

/** Fills cards and form fields alike, so it is nothing but light on a plain ground. */
const shimmer = () => {
  const frames = 45;
  const { run } = loopOf(frames);
  // At both ends of the run the tilted band lies wholly outside the canvas: it reaches at most
  // about 193 to either side within the canvas's height, so it stops near -107 at the start and
  // begins near 707 at the end. The leap back is therefore never seen.
  return scene(
    { width: 600, height: 400, frames },
    box(0, 0, 600, 400, colours.fog),
    place(
      { x: run(-300, 900), y: 200, turn: 16 },
      shaded('M-130,-340 H130 V340 H-130 Z', {
        from: [-130, 0],
        to: [130, 0],
        stops: [
          { at: 0, colour: faded(colours.snow, 0) },
          { at: 0.5, colour: colours.snow },
          { at: 1, colour: faded(colours.snow, 0) },
        ],
      }),
    ),
  );
};

/** Each animation under the name of its file. */
export const animations = {
  preLoaderAnimation,
  preLoaderAnimation2,
  preLoaderAnimation3,
  SHIMMER_LOADER: shimmer,
};
