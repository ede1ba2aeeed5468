import { colours, darker, faded, lighter } from '#art/kit/colours';
import type { Drawing } from '#art/kit/svg';
import { box, clip, draw, each, line, path, range } from '#art/kit/svg';

// All landmarks stand on (0, 0) and are centred on it.

/** 96 wide, 200 high: a tower of iron on four legs. */
export const ironTower = (colour = '#9A7256'): Drawing => {
  const outline = 'M-48,0C-26,-44 -12,-98 -5,-176H5C12,-98 26,-44 48,0H28C22,-26 -22,-26 -28,0Z';
  return draw(
    path(outline, colour),
    clip(
      outline,
      box(0, -180, 50, 180, faded(colours.bark, 0.16)),
      each(range(12), (i) => {
        const y = -i * 15;
        return line(`M-50,${y}L50,${y - 26}M50,${y}L-50,${y - 26}`, lighter(colour, 0.35), 1.1);
      }),
    ),
    box(-34, -50, 68, 7, darker(colour, 0.12), 2),
    box(-18, -96, 36, 6, darker(colour, 0.12), 2),
    box(-8, -178, 16, 5, darker(colour, 0.12), 2),
    line('M0,-178V-200', darker(colour, 0.12), 2.4),
  );
};

/** 176 wide, 92 high: an old arena, one side of which has lost its upper floor. */
export const arena = (colour = '#E3BE93'): Drawing => {
  const wall = 'M-88,0V-56Q-60,-64 -22,-66L-16,-74L-8,-74V-90Q44,-90 88,-76V0Z';
  const arch = (x: number, y: number) => path(`M${x - 5},${y}v-10a5,5 0 0 1 10,0v10Z`, darker(colour, 0.42));
  return draw(
    path(wall, colour),
    clip(
      wall,
      box(20, -92, 70, 92, faded(colours.bark, 0.1)),
      each(range(4), (floor) =>
        draw(
          each(range(11), (i) => arch((i - 5) * 16, -6 - floor * 22)),
          box(-90, -25 - floor * 22, 180, 3.4, lighter(colour, 0.45)),
        ),
      ),
    ),
    box(-94, -3, 188, 5, darker(colour, 0.14), 2),
  );
};

/** 60 wide, 230 high: a tower of glass that grows thinner floor by floor. */
export const glassNeedle = (colour = '#7FB4D6'): Drawing => {
  const steps = [
    { width: 60, top: -44 },
    { width: 48, top: -88 },
    { width: 37, top: -128 },
    { width: 26, top: -162 },
    { width: 16, top: -190 },
    { width: 7, top: -210 },
  ];
  return draw(
    each(steps.toReversed(), ({ width, top }) =>
      draw(
        box(-width / 2, top, width, -top, colour, 2),
        box(0, top, width / 2, -top, faded(colours.navy, 0.18)),
        each(range(Math.floor(width / 8)), (i) =>
          line(`M${-width / 2 + 4 + i * 8},${top + 5}V0`, lighter(colour, 0.4), 0.9),
        ),
      ),
    ),
    line('M0,-208V-234', lighter(colour, 0.3), 2),
  );
};
