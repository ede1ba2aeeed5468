import { colours, faded } from '#art/kit/colours';
import { coin, magnifier } from '#art/kit/objects';
import { sparkle } from '#art/kit/shapes';
import type { Point } from '#art/lottie/format';
import { scene } from '#art/lottie/layers';
import { eases, loopOf, mapMotion, move, type Animated, type Motion } from '#art/lottie/motion';
import { rays, tickSign } from '#art/lottie/objects/signs';
import { circle, ellipse, line, place, type Drawing } from '#art/lottie/shapes';
import { still } from '#art/lottie/still';

const { soft, settle, spring, rise, fall } = eases;

const SIZE = { width: 360, height: 240 };
const MIDDLE = [180, 118] as const;

const glint = (x: number, y: number, r: number, scale: Animated<number>) =>
  place({ at: [x, y], scale }, still(sparkle(0, 0, r, colours.yellow)));

/** Half a turn about the upright axis and back to the front, as the width one sees. */
const spinning = (frames: number) => {
  const away = [0.12, 0, 0.39, 0] as const;
  const near = [0.61, 1, 0.88, 1] as const;
  const quarter = frames / 4;
  return [1, 0, -1, 0, 1].map((width, index) => [quarter * index, width, index % 2 ? away : near] as const);
};

/** Turns in the air and asks to be tapped. */
const spinningCoin = () => {
  const frames = 72;
  const { sway, cycle } = loopOf(frames);
  const width = cycle(spinning(36), { times: 2 });
  const face = mapMotion(width, (share): Point => [share, 1]);
  const shine = (lag: number) =>
    cycle(
      [
        [0, 0],
        [10, 1, settle],
        [22, 0, soft],
        [frames, 0],
      ],
      { lag },
    );
  return scene(
    { ...SIZE, frames },
    place(
      { at: [180, 212], scale: sway<Point>([1, 1], [0.8, 0.9]) },
      ellipse(0, 0, 42, 7, faded(colours.navy, 0.16)),
    ),
    place(
      { x: 180, y: sway(112, 100), scale: 1.5 },
      place(
        { at: [4, 0], scale: mapMotion(width, (share): Point => [Math.max(0.12, Math.abs(share)), 1]) },
        circle(0, 0, 42, colours.amber),
      ),
      place({ scale: face }, still(coin())),
    ),
    glint(94, 70, 15, shine(0)),
    glint(268, 56, 19, shine(0.3)),
    glint(284, 150, 12, shine(0.62)),
  );
};

/** Lies ready under the coin and stays unseen until it is tapped. */
const coinBurst = () => {
  const frames = 40;
  const small = (angle: number, reach: number, start: number): Drawing => {
    const x = Math.sin((angle * Math.PI) / 180) * reach;
    const y = -Math.cos((angle * Math.PI) / 180) * reach;
    return place(
      {
        x: move([start, 0], [frames - 4, x * 1.3, settle]),
        y: move([start, 0], [start + 12, y, rise], [frames - 2, y + 90, fall]),
        scale: move([start, 0], [start + 3, 1], [frames - 12, 1], [frames - 2, 0, soft]),
      },
      circle(1.4, 1, 12, colours.amber),
      circle(0, 0, 12, colours.yellow),
      circle(0, 0, 7, '#ffbe1a'),
    );
  };
  return scene(
    { ...SIZE, frames },
    place(
      { at: MIDDLE },
      rays(52, 104, 2, colours.yellow, 14),
      rays(44, 78, 7, colours.coral, 8, 13),
      [-68, -34, -8, 22, 47, 74].map((angle, index) =>
        small(angle, 74 + (index % 3) * 14, 1 + (index % 2) * 2),
      ),
    ),
  );
};

const coinCollected = () => {
  const frames = 90;
  const { sway, cycle } = loopOf(frames);
  return scene(
    { ...SIZE, frames },
    circle(180, 118, 86, faded(colours.green, 0.12)),
    place(
      { x: 180, y: sway(116, 110), turn: sway(-5, 5, { lag: 0.2 }), scale: 1.35 },
      still(coin()),
      place(
        {
          at: [32, 32],
          scale: cycle([
            [0, 1],
            [40, 1],
            [47, 1.22, settle],
            [58, 1, spring],
            [frames, 1],
          ]),
        },
        circle(0, 0, 22, colours.white),
        tickSign(18, -20),
      ),
    ),
    glint(
      96,
      66,
      13,
      cycle([
        [0, 0],
        [10, 1, settle],
        [22, 0, soft],
        [frames, 0],
      ]),
    ),
    glint(
      270,
      78,
      16,
      cycle(
        [
          [0, 0],
          [10, 1, settle],
          [22, 0, soft],
          [frames, 0],
        ],
        { lag: 0.45 },
      ),
    ),
  );
};

/** A magnifier goes over empty ground. */
const keepSearching = () => {
  const frames = 120;
  const { cycle, sway } = loopOf(frames);
  const path: Motion<Point> = cycle<Point>([
    [0, [110, 104]],
    [28, [170, 142], soft],
    [58, [246, 96], soft],
    [88, [186, 76], soft],
    [frames, [110, 104], soft],
  ]);
  const tuft = (x: number, y: number, lag: number) =>
    place(
      { at: [x, y], turn: sway(-6, 6, { times: 2, lag }) },
      line('M0,0 q-2,-10 -9,-13 M0,0 v-17 M0,0 q2,-9 9,-12', { colour: colours.green, width: 4 }),
    );
  return scene(
    { ...SIZE, frames },
    ellipse(180, 150, 142, 58, faded(colours.green, 0.16)),
    tuft(84, 158, 0),
    tuft(150, 186, 0.2),
    tuft(236, 168, 0.4),
    tuft(280, 138, 0.6),
    place({ at: path, turn: sway(-10, 8), scale: 1.25 }, still(magnifier(colours.violet))),
  );
};

/** Each animation under the name of its file. */
export const animations = {
  coinAnimation: spinningCoin,
  onCoinCollectAnimation: coinBurst,
  coinCollectedAnimation: coinCollected,
  keepSearchingCoinAnimation: keepSearching,
};
