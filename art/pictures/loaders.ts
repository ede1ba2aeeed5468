/*
 * Draws a turning loader, a speaker whose sound waves light up in turn, and the still, grey form
 * of that speaker. The moving pictures are worked out from the time passed to draw, with nothing
 * kept between frames.
 */
import { colours, faded } from '#art/kit/colours';
import { circle, draw, each, line, path, place, type Drawing } from '#art/kit/svg';
import type { PictureTable } from '#art/picture';

/** A 24 x 24 speaker without its sound. */
const speaker = (colour: string): Drawing =>
  path(
    'M3,9.4 Q3,8.6 3.8,8.6 H7 L11.6,4.7 Q12.6,4 12.6,5.2 V18.8 Q12.6,20 11.6,19.3 L7,15.4 H3.8 Q3,15.4 3,14.6 Z',
    colour,
  );

const waves = ['M15.4,9 Q17.4,12 15.4,15', 'M18,6.8 Q21.6,12 18,17.2'] as const;

export const pictures: PictureTable = {
  'loader.gif': {
    width: 160,
    height: 160,
    frames: 20,
    seconds: 1.2,
    // The whole group turns about its own 0,0 before moving to the middle, and times 0 and 1 look
    // alike, so the loop closes without a jump.
    draw: (time) =>
      place(
        draw(
          circle(0, 0, 78, colours.white),
          circle(0, 0, 50, 'none', { stroke: '#D5F4EA', 'stroke-width': 13 }),
          line('M0,-50 A50,50 0 1 0 50,0', colours.green, 13),
          place(path('M-20,-19 L26,0 L-20,19 L-11,0 Z', colours.yellow), { y: -50 }),
        ),
        { x: 80, y: 80, rotate: time * 360 },
      ),
  },
  'voice.gif': {
    width: 96,
    height: 96,
    frames: 3,
    seconds: 0.96,
    // Times 0, 1/3 and 2/3 floor to 0, 1 and 2, lighting no wave, the inner one, then both.
    draw: (time) =>
      place(
        draw(
          speaker(colours.green),
          each(waves, (wave, i) =>
            line(wave, Math.floor(time * 3) > i ? colours.green : faded(colours.green, 0), 2),
          ),
        ),
        { scale: 4 },
      ),
  },
  'voice-inactive.png': {
    width: 24,
    height: 24,
    densities: [1, 2, 3],
    draw: () =>
      draw(
        speaker(colours.slate),
        each(waves, (wave) => line(wave, colours.slate, 2)),
      ),
  },
};
