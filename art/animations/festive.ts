/*
 * Builds a night scene with sparks that float up over it. The whole background is first drawn as
 * SVG, then embedded as one JPEG, which has to be awaited and makes the builder async. The spark
 * is a composition in which nothing moves; it is made once and staged four times, and position,
 * size and opacity are set on those stagings. The sparks are transparent at both ends of their
 * spans, so the film can loop without a jump.
 */
import { palace } from '#art/kit/buildings';
import { colours, faded } from '#art/kit/colours';
import { moon, stars } from '#art/kit/landscape';
import { randomFrom } from '#art/kit/shapes';
import {
  box,
  circle as disc,
  draw,
  each,
  ellipse as oval,
  glow,
  gradient,
  path as ink,
  place as put,
  range,
} from '#art/kit/svg';
import { embedded } from '#art/lottie/embedded';
import type { Point } from '#art/lottie/format';
import { drawn, film, handle, pictured, staged, type Layer } from '#art/lottie/layers';
import { eases, move } from '#art/lottie/motion';
import { path, shaded } from '#art/lottie/shapes';

const { soft, linear } = eases;

const SIZE = { width: 1440, height: 1344 };
/**
 * Length of the film, about 10 seconds at 24 frames a second. Sparks must end by this frame to
 * have faded before the loop restarts; the latest one ends exactly on it.
 */
const FRAMES = 245;

/** A clay lamp with its flame, about 100 wide, standing on (0, 0). */
const diya = () =>
  draw(
    disc(0, -46, 96, glow(faded(colours.yellow, 0.5), faded(colours.yellow, 0))),
    ink('M0,-84 C16,-62 18,-46 0,-36 C-18,-46 -16,-62 0,-84 Z', colours.amber),
    ink('M0,-70 C9,-56 10,-46 0,-39 C-10,-46 -9,-56 0,-70 Z', colours.cream),
    ink('M-50,-36 C-30,-28 30,-28 50,-36 C46,-10 24,0 0,0 C-24,0 -46,-10 -50,-36 Z', '#c9603d'),
    oval(0, -35, 46, 8, '#8f3b2a'),
    ink('M-38,-17 Q0,0 38,-17', 'none', {
      stroke: colours.yellow,
      'stroke-width': 4,
      'stroke-dasharray': '1 9',
      'stroke-linecap': 'round',
    }),
  );

/** A strand of lights that hangs between two points. */
const strand = (from: number, to: number, y: number, sag: number) =>
  draw(
    ink(`M${from},${y} Q${(from + to) / 2},${y + sag * 2} ${to},${y}`, 'none', {
      stroke: faded(colours.white, 0.3),
      'stroke-width': 3,
    }),
    each(range(11), (i) => {
      // Half a step in from the end, so no bulb sits on a strand's fixing point: the shares run
      // from 0.045 through 0.5 to 0.955.
      const share = (i + 0.5) / 11;
      // This is the wire's own quadratic curve. Its control point lies midway and 2 * sag down,
      // which makes x linear in share and the drop 4 * sag * share * (1 - share). With y 64 and
      // sag 74, the middle bulb is at 138, right on the wire. Change the path and this must change
      // with it.
      const [x, drop] = [from + (to - from) * share, y + sag * 4 * share * (1 - share)];
      // The remainder stays between 0 and 3, so the fallback only satisfies a type that allows for
      // a missing element.
      const colour =
        [colours.yellow, colours.coral, colours.mintDeep, colours.violet][i % 4] ?? colours.yellow;
      // The bulb's centre is 8 below the wire and its radius is 8, so its top just touches the
      // wire.
      return draw(
        disc(x, drop + 8, 26, glow(faded(colour, 0.5), faded(colour, 0))),
        disc(x, drop + 8, 8, colour),
      );
    }),
  );

const festiveNight = () => {
  const { width, height } = SIZE;
  const random = randomFrom(12);
  // Painted from back to front. The two strands meet at 720 and run 40 past the sides, which hides
  // their outer ends. The ground comes after the palace and covers whatever reaches below its
  // crest, about y 970 in the middle. The nearer row of lamps is last and larger, for depth.
  return draw(
    box(0, 0, width, height, gradient('#17104a', '#7a3b8f')),
    stars(width, height * 0.6, 90),
    put(moon(0, 0, 62), { x: 1180, y: 250 }),
    strand(-40, 720, 64, 74),
    strand(720, 1480, 64, 74),
    put(palace(), { x: 720, y: 1010, scale: 5.2, opacity: 0.4 }),
    ink('M0,1000 C300,960 1100,960 1440,1000 V1344 H0 Z', '#2a1560'),
    each(range(8), (i) => put(diya(), { x: 90 + i * 180, y: 1090 + random(-10, 10), scale: 0.72 })),
    each(range(5), (i) => put(diya(), { x: 150 + i * 285, y: 1268, scale: 1.25 })),
  );
};

/** A spark on its way up: its halo, its glow, its flame and the white in the flame. */
const light = () => {
  // Parent of the four shapes, placed at the centre of the canvas. Its scale of 5 turns the halo's
  // radius of 130 into 650, which just fits the height of 1344.
  const size = handle({ name: 'size', at: [720, 672], scale: 5 });
  // Two half circles, because a single SVG arc that ends where it starts draws nothing. The
  // gradient runs from the centre to the rim, and callers pass the same colour at zero opacity as
  // the outer one, so no edge shows.
  const glowing = (r: number, inner: string, outer: string) =>
    shaded(`M${-r},0 A${r},${r} 0 1 1 ${r},0 A${r},${r} 0 1 1 ${-r},0 Z`, {
      radial: true,
      from: [0, 0],
      to: [r, 0],
      stops: [
        { at: 0, colour: inner },
        { at: 1, colour: outer },
      ],
    });
  return {
    id: 'comp_0',
    name: 'light 2',
    rate: 24,
    ...SIZE,
    frames: 1059,
    layers: [
      drawn({ name: 'halo', parent: size }, glowing(130, colours.yellow, faded(colours.yellow, 0))),
      drawn({ name: 'glow', parent: size }, glowing(64, '#fff3c4', faded('#fff3c4', 0))),
      drawn(
        { name: 'flame', parent: size },
        shaded('M0,-46 C24,-14 26,18 0,30 C-26,18 -24,-14 0,-46 Z', {
          from: [0, -46],
          to: [0, 30],
          stops: [
            { at: 0, colour: '#ffb347' },
            { at: 1, colour: '#fff3c4' },
          ],
        }),
      ),
      drawn(
        { name: 'white', parent: size },
        path('M0,-18 C11,-2 12,14 0,22 C-12,14 -11,-2 0,-18 Z', colours.white),
      ),
      size,
    ],
  };
};

const diwaliLightAnimation = async () => {
  const spark = light();
  // Opacity climbs for 30 frames, holds at the peak and falls over the last 36, so a span must be
  // longer than 66 frames to keep its keys in order. For [79, 244] the peak lasts from 109 to 208.
  // The pivot matches the centre of the spark, so `at` places the flame itself.
  const rising = (
    [start, end]: Point,
    peak: number,
    scale: number,
    x: number,
    [from, to]: Point,
    drift: number,
    until: number,
  ): Layer =>
    staged(spark, {
      name: 'light 2',
      pivot: [720, 672],
      at: move<Point>([start, [x, from]], [end, [x + drift, to], linear]),
      scale,
      opacity: move([start, 0], [start + 30, peak, soft], [end - 36, peak], [end, 0, soft]),
      until,
    });
  const drifting = handle({ name: 'Null 1', until: 960 });
  // The picture comes first so that the sparks lie over it, from the faintest to the brightest.
  // The brightest starts at y 1420, below the bottom edge of 1344.
  return film(
    { ...SIZE, frames: FRAMES, rate: 24, name: 'Pre-comp 3', version: '5.9.0' },
    pictured(await embedded(festiveNight(), { id: 'image_0', ...SIZE, type: 'jpeg', quality: 72 }), {
      until: 960,
    }),
    rising([79, 244], 0.09, 0.14, 1040, [900, 310], 60, 1059),
    rising([19, 185], 0.14, 0.2, 260, [1150, 330], -40, 960),
    rising([0, 245], 0.29, 0.18, 620, [1240, 60], 70, 960),
    rising([13, 225], 0.33, 0.29, 1150, [1420, 20], -90, 1059),
    drifting,
  );
};

/** Each animation under the name of its file. */
export const animations = {
  diwaliLightAnimation,
};
