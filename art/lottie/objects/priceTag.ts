/*
 * Draws a hanging price tag as a fixed picture with its origin at the top of the string, the
 * natural point to swing it around.
 */
import { colours } from '#art/kit/colours';
import { solid } from '#art/kit/shading';
import { circle, draw, line, place } from '#art/kit/svg';

/**
 * Centred on (0, 0), so a single shift to y 78 places it on the tag.
 */
const percent = (colour: string) =>
  draw(
    line('M14,-18 L-14,18', colour, 6),
    circle(-12, -12, 7, 'none', { stroke: colour, 'stroke-width': 5.4 }),
    circle(12, 12, 7, 'none', { stroke: colour, 'stroke-width': 5.4 }),
  );

/** A tag with a per cent sign that hangs from (0, 0), about 76 wide and 130 high. */
export const priceTag = (colour: string = colours.coral) =>
  draw(
    solid(
      'M-10,12 Q0,4 10,12 L36,38 Q40,42 40,48 V112 Q40,122 30,122 H-30 Q-40,122 -40,112 V48 Q-40,42 -36,38 Z',
      colour,
      {
        depth: 6,
      },
    ),
    circle(0, 28, 7, colours.white),
    line('M0,0 V26', colours.dusk, 3),
    place(percent(colours.white), { y: 78 }),
  );
