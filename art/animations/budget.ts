import { colours, faded } from '#art/kit/colours';
import { coin, coinStack, crown, magnifier, suitcase } from '#art/kit/objects';
import { sparkle } from '#art/kit/shapes';
import type { Point } from '#art/lottie/format';
import { scene } from '#art/lottie/layers';
import { eases, loopOf, mapMotion } from '#art/lottie/motion';
import { bird } from '#art/lottie/objects/bird';
import { priceTag } from '#art/lottie/objects/priceTag';
import { box, circle, ellipse, path, place, type Drawing } from '#art/lottie/shapes';
import { still } from '#art/lottie/still';

const { soft, settle, spring, linear, rise, fall } = eases;

const SIZE = { width: 800, height: 800, rate: 24 };

const backdrop = (colour: string) => circle(400, 400, 310, faded(colour, 0.16));
const shadow = (width: number) => ellipse(400, 694, width, 18, faded(colours.navy, 0.16));

/** A bird looks at price tags through a magnifier. */
const dealHunter = () => {
  const frames = 96;
  const { sway, cycle } = loopOf(frames);
  const tag = (x: number, top: number, lag: number, size: number, colour: string) =>
    place({ at: [x, top], turn: sway(-9, 9, { times: 2, lag }), scale: size }, still(priceTag(colour)));
  const look = cycle<number>([
    [0, 0],
    [30, 0],
    [44, -26, spring],
    [78, -26],
    [90, 0, settle],
    [frames, 0],
  ]);
  return scene(
    { ...SIZE, frames },
    backdrop(colours.mintDeep),
    box(120, 96, 560, 12, colours.slate, 6),
    tag(220, 106, 0, 1.25, colours.violet),
    tag(420, 106, 0.15, 1.05, colours.yellow),
    tag(610, 106, 0.3, 1.6, colours.coral),
    shadow(170),
    place(
      { at: [330, 520], scale: 0.7 },
      bird({
        nod: look,
        wing: sway(-4, 6, { times: 2 }),
        wears: place(
          { at: [172, -138], turn: mapMotion(look, (turn) => 16 - turn * 0.2), scale: 2 },
          still(magnifier(colours.violet)),
          circle(-8, -8, 17, colours.white),
          circle(-5, -9, 10, colours.ink),
          circle(-1.6, -13, 3.2, colours.white),
        ),
      }),
    ),
  );
};

/** A bird keeps a suitcase and a pile of coins in balance. */
const midRange = () => {
  const frames = 96;
  const { sway } = loopOf(frames);
  const tilt = sway(-7, 7);
  return scene(
    { ...SIZE, frames },
    backdrop(colours.blue),
    shadow(130),
    path('M400,560 L460,692 H340 Z', colours.slate),
    path('M400,560 L460,692 H400 Z', colours.dusk),
    place(
      { at: [400, 560], turn: tilt },
      box(-300, -10, 600, 20, colours.amber, 10),
      place({ at: [-236, -70], scale: 1.25 }, still(suitcase(colours.blue))),
      place({ at: [236, -14], scale: 1.5 }, still(coinStack(6))),
      place(
        { at: [0, -10], pivot: [0, 246], turn: mapMotion(tilt, (turn) => -turn * 1.4), scale: 0.5 },
        bird({
          wing: sway(30, 74, { times: 4 }),
          nod: sway(5, -5, { lag: 0.12 }),
          leftLeg: sway(14, 20),
          rightLeg: sway(-20, -14),
        }),
      ),
    ),
  );
};

/** A bird with a crown, amid coins without end. */
const flexible = () => {
  const frames = 72;
  const { sway, cycle } = loopOf(frames);
  const falling = (x: number, lag: number, size: number): Drawing =>
    place(
      {
        x,
        y: cycle(
          [
            [0, 110],
            [frames, 610, fall],
          ],
          { lag },
        ),
        opacity: cycle(
          [
            [0, 0],
            [10, 1, linear],
            [60, 1, linear],
            [frames, 0, linear],
          ],
          { lag },
        ),
      },
      place({ scale: sway<Point>([size, size], [size * 0.2, size], { times: 3, lag }) }, still(coin(''))),
    );
  const glint = (x: number, y: number, lag: number, r: number) =>
    place(
      {
        at: [x, y],
        scale: cycle(
          [
            [0, 0],
            [9, 1, settle],
            [18, 0, soft],
            [36, 0],
          ],
          { times: 2, lag },
        ),
      },
      still(sparkle(0, 0, r, colours.yellow)),
    );
  return scene(
    { ...SIZE, frames },
    backdrop(colours.yellow),
    falling(170, 0, 0.62),
    falling(290, 0.36, 0.5),
    falling(540, 0.7, 0.56),
    falling(650, 0.18, 0.66),
    shadow(210),
    place({ at: [210, 690], scale: 2 }, still(coinStack(3))),
    place({ at: [606, 690], scale: 2 }, still(coinStack(6))),
    place(
      { x: 400, y: sway(548, 538, { times: 2 }), scale: 0.58 },
      bird({
        nod: sway(-8, 2),
        wing: cycle([
          [0, 0],
          [20, 44, spring],
          [30, 30, soft],
          [40, 44, soft],
          [60, 0, settle],
          [frames, 0],
        ]),
        blink: 0.45,
        wears: place(
          {
            at: [56, -258],
            turn: cycle(
              [
                [0, -12],
                [18, -16, rise],
                [36, -12, soft],
              ],
              { times: 2, lag: 0.1 },
            ),
            scale: 1.7,
          },
          still(crown()),
        ),
      }),
    ),
    glint(190, 250, 0, 34),
    glint(600, 190, 0.4, 42),
    glint(660, 420, 0.75, 28),
  );
};

/** Each animation under the name of its file. */
export const animations = {
  dealHunterAnimation: dealHunter,
  midRangeAnimation: midRange,
  flexibleAnimation: flexible,
};
