import { colours, darker, faded, lighter } from '#art/kit/colours';
import type { Drawing } from '#art/kit/svg';
import { box, clip, draw, each, line, path, range } from '#art/kit/svg';

// All landmarks stand on (0, 0) and are centred on it.

/** 96 wide, 200 high: a tower of iron on four legs. */
export const ironTower = (colour = '#9A7256'): Drawing => {
  const outline =
    'M-48,0C-27,-42 -13,-98 -5,-176H5C13,-98 27,-42 48,0H27C21,-28 -21,-28 -27,0Z' +
    'M-13,-55H13L5.5,-92H-5.5Z';
  const shade = darker(colour, 0.14);
  const girder = (y: number, half: number, height: number) =>
    draw(
      box(-half, y, half * 2, height, shade, 1),
      box(-half, y, half * 2, height * 0.36, lighter(colour, 0.28), 1),
    );
  return draw(
    path(outline, colour),
    clip(
      outline,
      each(range(25), (i) => {
        const y = -i * 7;
        const half = 46 * (1 - i / 25) ** 1.5 + 4;
        const lean = 7 + half * 0.16;
        return each([-1, 1], (side) =>
          line(
            i < 13
              ? `M${side * half * 1.1},${y}L${side * half * 0.3},${y - lean}M${side * half * 0.3},${y}L${side * half * 1.1},${y - lean}`
              : `M${-side * half * 1.1},${y}L${side * half * 1.1},${y - 7}`,
            lighter(colour, 0.36),
            0.7,
          ),
        );
      }),
    ),
    path('M0,-176H5C13,-98 27,-42 48,0H27C24,-14 12,-21 0,-21V-55H13L5.5,-92H0Z', faded(colours.bark, 0.16)),
    line('M-25,0C-20,-25 20,-25 25,0', shade, 2.4),
    girder(-55, 31, 7),
    girder(-97, 17, 5.6),
    girder(-180, 7.5, 5),
    path('M-4,-180C-4,-187 4,-187 4,-180Z', shade),
    line('M0,-184V-200', shade, 1.8),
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
