/*
 * Draws vehicles as markup strings in fixed units around an origin of their own, so a caller
 * sizes, turns and moves them with `place`. The main colour is a parameter, and its shadows and
 * highlights are derived from it with `darker` and `lighter`, which lets one argument repaint a
 * vehicle consistently. Parts are listed from back to front, so reordering them changes what
 * covers what. Where stripes or shading must follow a curved hull, the outline is kept as a string
 * and used twice, once as the fill and once as the clip. Nothing is stored between calls.
 */
import { colours, darker, faded, lighter } from './colours';
import { box, circle, clip, draw, each, ellipse, line, path, place, range } from './svg';

/** A jet 210 long that flies to the right, centred on (0, 0). */
export const aeroplane = (colour: string = colours.green, body: string = colours.white) => {
  // Tail at the left, nose at x = 104. The same text must serve the fill and the clip, or the
  // stripes would no longer end at the edge of the body. `clip` derives its id from this text, so
  // two jets in different colours share an id, but also an identical shape.
  const fuselage =
    'M-98,-12 C-70,-17 -40,-18 0,-18 H56 C84,-18 104,-6 104,3 C104,12 86,18 58,18 H-28 C-62,15 -86,4 -98,-12 Z';
  // The far wing and the fin come before the body, which covers their roots; engine, tailplane and
  // near wing come after it. The belly shade and stripe overrun the hull on purpose and are
  // trimmed by the clip. Eleven windows at steps of 10.4 run from -44 to 65, ending short of the
  // cockpit glass at 78. The near wing is drawn after the engine and hides part of it.
  return draw(
    path('M12,-14 L-18,-46 H-4 L42,-15 Z', darker(body, 0.18)),
    path('M-96,-11 L-112,-54 H-91 L-56,-16 Z', colour),
    path('M-96,-11 L-100,-22 L-63,-22 L-56,-16 Z', darker(colour, 0.18)),
    path(fuselage, body),
    clip(
      fuselage,
      path('M-100,4 C-40,12 60,10 110,2 V30 H-100 Z', darker(body, 0.08)),
      path('M-104,6 C-50,16 50,15 110,6 V11 C50,20 -50,21 -104,12 Z', colour),
      path('M78,-18 L82,-6 Q90,-3 104,-4 V-20 Z', colours.navy),
      path('M84,-16 L87,-8 L92,-7 L90,-18 Z', lighter(colours.navy, 0.4)),
    ),
    each(range(11), (i) => box(-44 + i * 10.4, -8, 5, 7, colours.aqua, 2.4)),
    path('M-84,-3 L-112,-10 H-98 L-58,-2 L-62,2 Z', darker(colour, 0.1)),
    box(-4, 19, 30, 12, darker(colour, 0.1), 6),
    box(19, 19, 7, 12, colours.steel, 3.4),
    path('M30,6 L-38,50 H-20 L52,9 Z', lighter(colour, 0.12)),
    path('M-38,50 H-20 L52,9 L44,8 Z', darker(colour, 0.1)),
  );
};

/** A folded paper plane heading up to the right, about 80 wide. */
export const paperPlane = (colour: string = colours.white) =>
  draw(
    path('M-40,2 L40,-32 L-14,14 Z', colour),
    path('M40,-32 L-14,14 L-10,34 Z', darker(colour, 0.26)),
    path('M40,-32 L-4,18 L20,30 Z', darker(colour, 0.07)),
    path('M-10,34 L-4,18 L4,22 Z', darker(colour, 0.34)),
  );

/**
 * Takes the centre of the wheel, not the point where it touches the ground, so callers pass a y of
 * roughly minus the radius. The car uses -8 with radius 10, which puts the tyre 2 units below its
 * origin. The hub grows with the radius.
 */
const wheel = (x: number, y: number, r = 9) =>
  draw(circle(x, y, r, colours.ink), circle(x, y, r * 0.46, colours.steel));

/** 120 wide; wheels on (0, 0). */
export const car = (colour: string = colours.yellow) =>
  draw(
    path('M-34,-30 C-26,-50 -20,-52 -6,-52 H12 C24,-52 32,-40 40,-30 Z', darker(colour, 0.12)),
    path('M-27,-31 C-21,-45 -18,-47 -7,-47 H-2 V-31 Z M4,-47 H11 C20,-47 27,-38 31,-31 H4 Z', colours.sky),
    path(
      'M-58,-12 C-60,-26 -52,-31 -36,-32 H38 C54,-30 62,-24 60,-10 C60,-8 58,-7 56,-7 H-54 C-57,-7 -58,-9 -58,-12 Z',
      colour,
    ),
    path(
      'M-58,-14 C10,-10 40,-12 60,-16 C61,-9 60,-7 56,-7 H-54 C-57,-7 -58,-9 -58,-14 Z',
      darker(colour, 0.14),
    ),
    box(53, -22, 7, 6, colours.cream, 2),
    box(-58, -22, 5, 6, colours.coral, 2),
    line('M6,-25 h7', darker(colour, 0.3), 2),
    wheel(-32, -8, 10),
    wheel(34, -8, 10),
  );

/** 150 wide; wheels on (0, 0). */
export const bus = (colour: string = colours.green) =>
  draw(
    box(-74, -66, 148, 58, colour, 10),
    path('M-74,-24 H74 V-16 C74,-11 71,-8 66,-8 H-66 C-71,-8 -74,-11 -74,-16 Z', darker(colour, 0.16)),
    box(-74, -28, 148, 5, colours.white),
    each(range(4), (i) => box(-65 + i * 26, -56, 21, 20, colours.sky, 3)),
    path('M44,-56 H74 V-36 H44 Z', colours.sky),
    each(range(4), (i) => path(`M${-58 + i * 26},-36 l8,-20 h5 l-8,20 Z`, faded(colours.white, 0.6))),
    box(68, -22, 6, 6, colours.yellow, 2),
    wheel(-42, -9, 11),
    wheel(42, -9, 11),
  );

/** 190 wide; runs on (0, 0) to the right. */
export const train = (colour: string = colours.coral) => {
  // Flat at the back and along the bottom at y = -8, with the nose curving down to the right. Fill
  // and clip both read it, so the stripes follow any change to the nose.
  const body = 'M-95,-8 V-48 H40 C68,-48 90,-30 95,-14 C96,-10 94,-8 90,-8 Z';
  // Here `colour` paints only the stripes; the body stays white. The bands are 200 long and end at
  // x = 105, past the nose, and the clip cuts them to its curve. It also cuts them at y = -8, so
  // the dark band from -12 to -4 shows only 4 units. The rail comes before the wheels, which
  // therefore stand in front of it.
  return draw(
    path(body, colours.white),
    clip(
      body,
      box(-95, -24, 200, 20, colour),
      box(-95, -12, 200, 8, darker(colour, 0.18)),
      path('M50,-44 C66,-42 80,-32 86,-24 H56 Z', colours.navy),
    ),
    each(range(5), (i) => box(-86 + i * 26, -41, 19, 12, colours.aqua, 3)),
    box(-98, -4, 200, 3, colours.steel, 1.5),
    each([-74, -52, 30, 52], (x) => wheel(x, -7, 6)),
  );
};

/** 100 wide; floats on (0, 0). */
export const sailboat = (colour: string = colours.coral) =>
  draw(
    line('M0,-12 V-92', colours.brown, 3),
    path('M5,-90 C30,-64 40,-40 42,-20 H5 Z', colours.white),
    path('M5,-46 C20,-44 30,-42 38,-40 L42,-20 H5 Z', colour),
    path('M-5,-82 C-12,-56 -24,-34 -34,-20 H-5 Z', colours.cream),
    path('M-48,-14 H50 C46,0 36,6 26,6 H-26 C-38,6 -46,-2 -48,-14 Z', darker(colour, 0.2)),
    path('M-48,-14 H50 L49,-9 H-47 Z', colours.white),
  );

/** 170 wide; floats on (0, 0). */
export const ship = (colour: string = colours.navy) =>
  draw(
    box(8, -76, 18, 22, colours.coral, 2),
    box(8, -70, 18, 5, colours.white),
    box(-44, -56, 92, 18, colours.white, 4),
    box(-60, -40, 124, 18, colours.snow, 4),
    each(range(7), (i) => circle(-36 + i * 12, -47, 3, colours.sea)),
    each(range(9), (i) => box(-52 + i * 12.4, -34, 7, 6, colours.sea, 2)),
    path('M-82,-24 H90 C84,-6 74,6 62,6 H-62 C-74,4 -80,-8 -82,-24 Z', colour),
    path('M-79,-12 H85 L82,-6 H-77 Z', colours.coral),
  );

/** 90 wide, 140 high, hanging from its centre. */
export const balloon = (colour: string = colours.coral, second: string = colours.yellow) => {
  // Two mirrored halves, 88 wide, from the crown at y = -68 to the mouth at y = 36. An edit to one
  // half needs the same edit with the opposite sign of x in the other.
  const envelope =
    'M0,36 C-14,36 -44,8 -44,-24 C-44,-52 -24,-68 0,-68 C24,-68 44,-52 44,-24 C44,8 14,36 0,36 Z';
  // The ropes are drawn first, so the basket covers their lower ends: they reach y = 52 and it
  // starts at 50. The nested ellipses make the stripes: at the widest point `colour` fills the
  // middle 11 units either side, `second` follows out to 28, then `colour` shows again to the rim.
  // They span -78 to 42, beyond the envelope, so without the clip they would stick out at both
  // ends. The translucent shade lies last and darkens the right side whichever colours are chosen.
  return draw(
    line('M-10,34 L-8,52 M10,34 L8,52', colours.brown, 1.4),
    path(envelope, colour),
    clip(
      envelope,
      ellipse(0, -18, 28, 60, second),
      ellipse(0, -18, 11, 60, colour),
      path('M14,-70 C34,-40 26,10 4,38 H60 V-70 Z', faded(colours.ink, 0.1)),
    ),
    box(-10, 50, 20, 15, '#B98248', 4),
    line('M-10,56 h20', colours.brown, 1.5),
  );
};

/** 100 wide; wheels on (0, 0). */
export const scooter = (colour: string = colours.sea) =>
  draw(
    wheel(-30, -9, 10),
    wheel(34, -9, 10),
    line('M34,-10 L24,-52 L16,-56', colours.dusk, 4),
    path(
      'M-44,-14 C-44,-34 -30,-40 -6,-38 C-2,-26 4,-20 14,-20 L22,-46 C30,-42 32,-30 28,-14 C24,-10 0,-10 -14,-10 C-14,-22 -42,-24 -44,-14 Z',
      colour,
    ),
    path('M-40,-42 H-6 C-4,-38 -8,-36 -12,-36 H-36 C-42,-36 -42,-42 -40,-42 Z', colours.brown),
    circle(27, -44, 4, colours.straw),
  );

/** Two wakes of a flight that ends at (0, 0): place it behind an aeroplane. */
export const vapour = (length = 120, colour: string = colours.white) =>
  place(
    draw(
      line(`M0,0H${-length}`, faded(colour, 0.7), 4),
      line(`M-14,9H${-length * 0.7}`, faded(colour, 0.45), 3),
    ),
    {},
  );
