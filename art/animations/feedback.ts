/*
 * Draws three feedback animations: a star that jumps, a star that weeps and a ring that closes
 * around a tick. The two stars share their outline, eyes and canvas, and differ in colour,
 * expression and motion. Static artwork made as SVG passes through still to become part of a
 * moving drawing, and nested groups add their motions together, so a face follows its body. Later
 * children lie over earlier ones, so a body is listed before its face. Keys that repeat twice are
 * written for one repetition: 45 frames of 90, or 60 of 120.
 */
import { colours, faded } from '#art/kit/colours';
import { sparkle, star } from '#art/kit/shapes';
import { draw, path as ink, place as put } from '#art/kit/svg';
import type { Point } from '#art/lottie/format';
import { scene } from '#art/lottie/layers';
import { eases, loopOf, mapMotion, move, type Animated } from '#art/lottie/motion';
import { rays, tickSign } from '#art/lottie/objects/signs';
import { circle, ellipse, line, path, place, ring, type Drawing } from '#art/lottie/shapes';
import { still } from '#art/lottie/still';

/**
 * A key reads [frame, value, ease], and the ease shapes the way into its own key. The first key of
 * a motion therefore carries none, and a pair of equal values is simply a hold.
 */
const { soft, settle, spring, rise, fall, glide } = eases;

const BIG = { width: 320, height: 320 };

/** A star with round tips, 180 wide around (0, 0). */
const plumpStar = (colour: string, shade: string) => {
  const outline = star(84, 5, 0.56);
  // The stroke takes the fill's colour, so its round joins soften the points. Half of its 20 lies
  // outside the outline: about 80 to each side plus 10 gives the 180 in width.
  const tips = { stroke: colour, 'stroke-width': 20, 'stroke-linejoin': 'round' };
  // The shade copy comes first and sits 5 right and 4 down, so it shows as a rim along the lower
  // right. Its stroke must be overridden too, or the rim would be in the main colour.
  return draw(
    put(ink(outline, shade, { ...tips, stroke: shade }), { x: 5, y: 4 }),
    ink(outline, colour, tips),
  );
};

/**
 * A blink of 0 is open and 1 is shut. Height becomes 1 - share * 0.9, so a shut eye keeps a tenth
 * of its height and stays visible as a thin slit. The white glint sits in the same group and
 * flattens with it.
 */
const eyes = (blink: Animated<number>) =>
  [-24, 24].map((x) =>
    place(
      { at: [x, -4], scale: mapMotion(blink, (share): Point => [1, 1 - share * 0.9]) },
      ellipse(0, 0, 7, 9.5, colours.ink),
      circle(2.4, -3.4, 2.6, colours.white),
    ),
  );

const cheeks = (colour: string) => [circle(-41, 14, 8, colour), circle(41, 14, 8, colour)];

/** Jumps for joy over a good rating. */
const happyStar = () => {
  const frames = 90;
  const { cycle, sway } = loopOf(frames);
  const jump = { times: 2 };
  // A glint grows by frame 9, is gone by 20 and stays at scale 0 until 45, so it is hidden for
  // more than half of each repetition. Different lags keep the four from flashing together.
  const glint = (x: number, y: number, r: number, lag: number, colour: string): Drawing =>
    place(
      {
        at: [x, y],
        scale: cycle(
          [
            [0, 0],
            [9, 1, settle],
            [20, 0, soft],
            [45, 0],
          ],
          { times: 2, lag },
        ),
      },
      still(sparkle(0, 0, r, colour)),
    );
  // The shadow shrinks to 0.6 at frame 16 while the star tops its jump at 17, 46 above the ground;
  // change one timing and the other must follow. The star is drawn 86 above its group's origin, so
  // squash and turn act from its foot and it doesn't sink or slide on landing.
  return scene(
    { ...BIG, frames },
    place(
      {
        at: [160, 282],
        scale: cycle<Point>(
          [
            [0, [1, 1]],
            [16, [0.6, 0.8], rise],
            [30, [1, 1], fall],
            [45, [1, 1]],
          ],
          jump,
        ),
      },
      ellipse(0, 0, 62, 8, faded(colours.navy, 0.16)),
    ),
    place(
      {
        x: 160,
        y: cycle(
          [
            [0, 274],
            [5, 274],
            [17, 228, rise],
            [30, 274, fall],
            [45, 274],
          ],
          jump,
        ),
      },
      place(
        {
          scale: cycle<Point>(
            [
              [0, [1, 1]],
              [5, [1.1, 0.88], soft],
              [11, [0.94, 1.07], settle],
              [29, [0.97, 1.04]],
              [33, [1.12, 0.86], settle],
              [41, [1, 1], spring],
              [45, [1, 1]],
            ],
            jump,
          ),
          turn: sway(-7, 7),
        },
        place(
          { at: [0, -86] },
          still(plumpStar(colours.yellow, colours.amber)),
          eyes(
            cycle([
              [0, 0],
              [58, 0],
              [61, 1, soft],
              [64, 0, soft],
              [frames, 0],
            ]),
          ),
          cheeks('#f7a35c'),
          path('M-15,14 C-13,36 13,36 15,14 C6,17 -6,17 -15,14 Z', colours.wine),
          path('M-9,27 C-4,22 4,22 9,27 C4,32 -4,32 -9,27 Z', colours.coral),
        ),
      ),
    ),
    glint(48, 96, 18, 0.1, colours.yellow),
    glint(276, 82, 22, 0.4, colours.coral),
    glint(270, 216, 14, 0.7, colours.green),
    glint(44, 214, 13, 0.55, colours.violet),
  );
};

/** Hangs its tips and sheds a tear over a bad one. */
const sadStar = () => {
  const frames = 120;
  const { cycle, sway } = loopOf(frames);
  // The drop swells while it hangs near the eye, falls until frame 44 and shrinks to nothing by
  // 46. It stays at scale 0 until 60, which hides the leap from 92 back up to 10 when the cycle
  // starts again.
  const tear = (x: number, lag: number) =>
    place(
      {
        x,
        y: cycle(
          [
            [0, 10],
            [14, 14, soft],
            [44, 92, fall],
            [60, 92],
          ],
          { times: 2, lag },
        ),
        scale: cycle(
          [
            [0, 0],
            [14, 1, settle],
            [40, 1],
            [46, 0, soft],
            [60, 0],
          ],
          { times: 2, lag },
        ),
      },
      path('M0,-11 C5,-3 7,1 7,5 C7,13 -7,13 -7,5 C-7,1 -5,-3 0,-11 Z', colours.blue),
    );
  // The shadow stands still here because this star never leaves the ground. The tears belong to
  // the star's own group, so they sway with it, and their lags of 0 and 0.5 make the two eyes take
  // turns.
  return scene(
    { ...BIG, frames },
    ellipse(160, 282, 62, 8, faded(colours.navy, 0.16)),
    place(
      { at: [160, 276], scale: sway<Point>([1, 0.99], [1.04, 0.94], { times: 2 }), turn: sway(-3, 3) },
      place(
        { at: [0, -86] },
        still(plumpStar(colours.steel, colours.slate)),
        eyes(
          cycle([
            [0, 0],
            [80, 0],
            [84, 1, soft],
            [92, 1],
            [96, 0, soft],
            [frames, 0],
          ]),
        ),
        line('M-36,-20 L-17,-25 M36,-20 L17,-25', { colour: colours.dusk, width: 5 }),
        line('M-12,30 Q0,18 12,30', { colour: colours.ink, width: 5 }),
        tear(-26, 0),
        tear(26, 0.5),
      ),
    ),
  );
};

/** Starts as an empty ring; a tick completes it. */
const journalPublishSuccess = () =>
  scene(
    { width: 100, height: 100, frames: 90 },
    place({ at: [50, 50] }, rays(34, 48, 34, colours.yellow, 12)),
    ring(50, 50, 28, { colour: colours.mint, width: 6 }),
    ring(50, 50, 28, { colour: colours.green, width: 6, to: move([0, 0], [28, 1, glide]) }),
    place({ at: [50, 50], scale: move([26, 0], [38, 1, spring]) }, tickSign(31, 32)),
  );

/** Each animation under the name of its file. */
export const animations = {
  star_animation: happyStar,
  lowRating_star: sadStar,
  journalPublishSuccess,
};
