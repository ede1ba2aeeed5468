import { cast } from '#art/kit/cast';
import { colours, darker, faded, lighter } from '#art/kit/colours';
import { limb } from '#art/kit/limb';
import { headAndShoulders } from '#art/kit/person';
import { box, circle, draw, each, line, path, place, range } from '#art/kit/svg';
import { train } from '#art/kit/vehicles';

// Everything stands on (0, 0), is centred on it and heads to the right.

const wheel = (x: number, r: number) =>
  draw(circle(x, -r, r, colours.ink), circle(x, -r, r * 0.5, colours.steel));

/** 130 wide, 96 high: a motor rickshaw with two guests. */
export const tukTuk = (paint: string = colours.sea) =>
  draw(
    path('M-56,-86C-60,-92 -50,-96 -40,-96H26C38,-96 44,-90 50,-80H-56Z', colours.yellow),
    line('M-52,-82V-30M-6,-82V-30M46,-80L56,-36', colours.dusk, 4),
    place(headAndShoulders(cast.meera, 60), { x: -30, y: -58, scale: 0.5 }),
    place(headAndShoulders(cast.harpreet, 60), { x: 16, y: -58, scale: 0.5 }),
    path('M-62,-36H-2V-30H26L38,-44H58C64,-30 66,-22 64,-12H-58C-64,-16 -64,-28 -62,-36Z', paint),
    path('M-62,-22H65C66,-18 65,-14 64,-12H-58C-62,-14 -63,-18 -62,-22Z', darker(paint, 0.18)),
    line('M-60,-30H-4', colours.yellow, 3.4),
    circle(60, -32, 5, colours.cream),
    wheel(-38, 12),
    wheel(46, 12),
  );

/** 140 wide, 84 high: for rough ground. */
export const jeep = (paint: string = colours.white) =>
  draw(
    box(-52, -90, 74, 6, colours.dusk, 2),
    each([-44, -22], (x, i) => box(x, -102, 20, 13, [colours.coral, colours.amber][i] ?? '', 3)),
    path('M-60,-46L-54,-82H18L38,-48Z', darker(paint, 0.08)),
    path('M-50,-50L-46,-76H-20V-50ZM-14,-50V-76H14L28,-50Z', colours.sky),
    box(-66, -50, 136, 30, paint, 7),
    box(-66, -32, 136, 12, darker(paint, 0.14), 4),
    box(62, -44, 8, 9, colours.yellow, 2),
    box(-76, -62, 12, 26, colours.ink, 5),
    wheel(-38, 17),
    wheel(42, 17),
  );

/** 130 wide, 120 high, with a rug on its back. */
export const camel = (coat = '#C98F55') => {
  const leg = (x: number, colour: string, step: number) =>
    limb(colour, { at: [x, -52], r: 7 }, { at: [x + step, -26], r: 4 }, { at: [x + step * 0.4, -2], r: 3.4 });
  const far = darker(coat, 0.16);
  return draw(
    leg(-30, far, 6),
    leg(22, far, -5),
    path(
      'M-50,-60C-52,-84 -30,-86 -22,-86C-16,-104 6,-108 12,-86C26,-84 34,-74 40,-70C50,-72 48,-96 52,-108C56,-118 70,-120 82,-112C86,-108 84,-104 78,-104C68,-104 66,-100 65,-92C62,-66 52,-48 34,-46C10,-42 -40,-40 -50,-60Z',
      coat,
    ),
    line('M-50,-66C-58,-60 -56,-48 -58,-42', coat, 3),
    path('M-30,-84L-24,-88C-16,-106 8,-108 14,-86L22,-82L20,-58H-30Z', colours.coral),
    line('M-30,-66H20M-29,-74H21', colours.yellow, 3),
    each(range(7), (i) => line(`M${-27 + i * 7.6},-58v6`, colours.yellow, 2)),
    circle(66, -112, 1.8, colours.ink),
    line('M56,-117l-2,-6', far, 3.4),
    leg(-40, coat, -5),
    leg(32, coat, 6),
  );
};

/** 66 wide, 100 high: hangs from (0, 0). */
export const cableCar = (paint: string = colours.coral) =>
  draw(
    line('M0,0V34', colours.dusk, 4),
    box(-9, -4, 18, 8, colours.dusk, 3),
    box(-33, 34, 66, 58, paint, 10),
    box(-33, 72, 66, 20, darker(paint, 0.16), 8),
    box(-27, 42, 54, 26, colours.sky, 4),
    line('M-9,42V68M9,42V68', colours.white, 3),
    path('M-24,66L-14,44H-8L-18,66Z', faded(colours.white, 0.7)),
  );

/** 460 wide, 150 high: a train on a viaduct of stone. */
export const viaduct = (stone = '#C9BBA8') =>
  draw(
    place(train(), { x: 40, y: -98, scale: 1.02 }),
    place(
      draw(
        box(-95, -48, 150, 40, colours.white, 5),
        box(-95, -24, 150, 16, colours.coral),
        each(range(5), (i) => box(-86 + i * 28, -41, 20, 12, colours.aqua, 3)),
      ),
      {
        x: -114,
        y: -98,
        scale: 1.02,
      },
    ),
    box(-260, -98, 520, 12, lighter(stone, 0.3)),
    path(
      `M-260,-88H260V0H${each([208, 128, 48, -32, -112, -192], (x) => `${x + 10}V-34a32,32 0 0 0 -64,0V0H`)}-260Z`,
      stone,
    ),
    each([208, 128, 48, -32, -112, -192], (x) => box(x + 10, -40, 6, 40, darker(stone, 0.16))),
  );
