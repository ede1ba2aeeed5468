import { colours, faded } from '#art/kit/colours';
import { heart } from '#art/kit/shapes';
import type { Point } from '#art/lottie/format';
import { scene } from '#art/lottie/layers';
import { eases, loopOf } from '#art/lottie/motion';
import { zuppo } from '#art/lottie/objects/zuppo';
import { box, circle, ellipse, path, place, type Drawing } from '#art/lottie/shapes';

const { soft, spring, rise, fall } = eases;

/** Three dots that hop one after the other. */
const typingDots = (frames: number, colour: string, r: number, gap: number, hop: number) => {
  const { cycle } = loopOf(frames);
  return [-1, 0, 1].map((place3, index) => {
    const lag = { lag: index * 0.13 };
    const calm = frames * 0.55;
    return place(
      {
        x: place3 * gap,
        y: cycle(
          [
            [0, 0],
            [frames * 0.2, -hop, rise],
            [frames * 0.42, 0, fall],
            [calm, 0],
            [frames, 0],
          ],
          lag,
        ),
        scale: cycle<Point>(
          [
            [0, [1, 1]],
            [frames * 0.2, [0.94, 1.06]],
            [frames * 0.46, [1.14, 0.86], soft],
            [frames * 0.62, [1, 1], spring],
            [frames, [1, 1]],
          ],
          lag,
        ),
      },
      circle(0, 0, r, colour),
    );
  });
};

const chatDots = () =>
  scene(
    { width: 150, height: 150, frames: 40 },
    place({ at: [75, 82] }, typingDots(40, colours.slate, 10, 30, 20)),
  );

const typingBubble = () => {
  const frames = 40;
  const { sway } = loopOf(frames);
  return scene(
    { width: 150, height: 150, frames },
    place(
      { at: [75, 77], pivot: [75, 77], scale: sway(1, 1.03) },
      box(14, 42, 122, 70, colours.mint, 33),
      place({ at: [75, 80] }, typingDots(frames, colours.greenDark, 8.5, 27, 13)),
    ),
  );
};

/** Waves and sends a few friendly words. */
const zuppoGreeting = () => {
  const frames = 150;
  const { sway, cycle } = loopOf(frames);
  const word = (x: number, y: number, lag: number, width: number, colour: string, sign: Drawing) =>
    place(
      {
        at: [x, y],
        scale: cycle(
          [
            [0, 0],
            [14, 1, spring],
            [72, 1],
            [82, 0, eases.windUp],
            [frames, 0],
          ],
          { lag },
        ),
      },
      path('M-14,10 L-2,30 L12,10 Z', colour),
      box(-width / 2, -18, width, 36, colour, 18),
      sign,
    );
  return scene(
    { width: 283, height: 282, frames },
    circle(141, 140, 118, faded(colours.white, 0.45)),
    ellipse(141, 258, 74, 9, faded(colours.navy, 0.14)),
    place(
      { x: 141, y: sway(256, 252, { times: 3 }), scale: 1.16 },
      zuppo({
        nod: cycle([
          [0, 0],
          [22, -7, soft],
          [62, -5, soft],
          [84, 6, soft],
          [124, 4, soft],
          [frames, 0, soft],
        ]),
        sway: sway(-1.5, 1.5, { times: 3, lag: 0.1 }),
        blink: cycle([
          [0, 0],
          [70, 0],
          [73, 1, soft],
          [76, 0, soft],
          [frames, 0],
        ]),
        rightArm: cycle([
          [0, 4],
          [16, 104, spring],
          [25, 78, soft],
          [34, 104, soft],
          [43, 78, soft],
          [52, 104, soft],
          [61, 82, soft],
          [78, 4, soft],
          [frames, 4],
        ]),
        leftArm: sway(4, 12, { times: 3 }),
      }),
    ),
    word(
      234,
      58,
      0.1,
      58,
      colours.green,
      [-13, 0, 13].map((x) => circle(x, 0, 4, colours.white)),
    ),
    word(46, 78, 0.48, 46, colours.coral, path(heart(20), colours.white)),
  );
};

/** Each animation under the name of its file. */
export const animations = {
  DotAnimation: chatDots,
  PelmarChatBubbleAnimation: typingBubble,
  chatBot_zupo: zuppoGreeting,
};
