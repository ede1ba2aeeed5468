/*
 * Builds travel and reward pictures as layered vector drawings, each from a plain function that
 * keeps no state between calls. Arguments of draw stack from back to front, so many parts are
 * deliberately drawn too long and have their ends hidden by a later shape; reordering them would
 * expose those ends. Most colours are parameters with defaults, and shades of a part are derived
 * from its main colour. Some pictures accept another drawing, which is clipped to a display or
 * window or simply laid on top, and small pictures such as the pin and the globe emblem are reused
 * inside larger ones.
 */
import { brandMark } from './brand';
import { colours, darker, faded, lighter } from './colours';
import { solid, surface } from './shading';
import { check, heart, sparkle, star } from './shapes';
import {
  box,
  circle,
  clip,
  disc,
  draw,
  each,
  ellipse,
  line,
  path,
  place,
  range,
  roundedBox,
  type Drawing,
} from './svg';
import { paperPlane } from './vehicles';

// All objects lie around (0, 0) and fit into about 100 x 100.

export const suitcase = (colour: string = colours.coral) =>
  draw(
    line('M-13,-34 V-50 H13 V-34', colours.dusk, 4.5),
    box(-24, 40, 10, 8, colours.ink, 3),
    box(14, 40, 10, 8, colours.ink, 3),
    solid(roundedBox(-34, -36, 68, 78, 12), colour, { depth: 8 }),
    each([-16, 0, 16], (x) => line(`M${x},-26 V32`, darker(colour, 0.16), 3)),
    box(-34, -20, 68, 7, colours.cream),
    box(-5, -22, 10, 11, colours.amber, 2),
  );

/**
 * The handle comes first so that the bag covers its ends: they stop at y = -40, while the top edge
 * of the bag rises to about -42 in the middle.
 */
export const backpack = (colour: string = colours.green) =>
  draw(
    line('M-9,-40 C-9,-52 9,-52 9,-40', darker(colour, 0.3), 5),
    solid('M-30,-12 C-30,-52 30,-52 30,-12 V32 C30,40 26,44 18,44 H-18 C-26,44 -30,40 -30,32 Z', colour, {
      depth: 7,
    }),
    solid(roundedBox(-21, 8, 42, 28, 8), lighter(colour, 0.2), { depth: 4 }),
    line('M-15,16 H15', colours.white, 2),
    box(-4, -22, 8, 14, colours.yellow, 2),
    line('M-26,-14 H26', darker(colour, 0.24), 2.4),
  );

/**
 * Stroke widths grow with r, so the emblem looks equally heavy at any size. The ring's stroke is
 * centred on r and reaches 7% beyond it: r = 13 takes up about 13.9. The short parallels lie at
 * half the radius, where a circle is 0.866 r wide to each side, so ending them at 0.86 r makes
 * them meet the ring.
 */
export const globeEmblem = (r: number, colour: string) =>
  draw(
    ...[
      circle(0, 0, r, 'none', { stroke: colour, 'stroke-width': r * 0.14 }),
      ellipse(0, 0, r * 0.45, r, 'none', { stroke: colour, 'stroke-width': r * 0.12 }),
      line(
        `M${-r},0H${r}M${-r * 0.86},${-r * 0.5}H${r * 0.86}M${-r * 0.86},${r * 0.5}H${r * 0.86}`,
        colour,
        r * 0.12,
      ),
    ],
  );

/**
 * The thickness comes from three offset sheets, back cover, pages and front cover. Their right
 * edges lie at 35, 32 and 28, so 4 units of paper and 3 of the back cover stay visible. Widening
 * the front cover alone would hide them.
 */
export const passport = (colour: string = colours.navy) =>
  draw(
    box(-25, -37, 60, 78, darker(colour, 0.4), 6),
    box(-27, -38, 59, 77, colours.cream, 5),
    solid(roundedBox(-32, -40, 60, 80, 6), colour, { depth: 4 }),
    line('M-26,-40 V40', darker(colour, 0.3), 1.6),
    place(globeEmblem(13, colours.yellow), { x: 0, y: -8 }),
    line('M-13,17 H13 M-8,24 H8', colours.yellow, 2.6),
  );

export const boardingPass = (colour: string = colours.green) => {
  // Each arc joins points 10 apart with a radius of 5, so it is an exact half circle around x =
  // 21. Sweep flag 0 bends both into the ticket, down to y = -20 at the top and up to 20 at the
  // bottom; with flag 1 they would bulge outwards.
  const outline =
    'M-46,-25 H16 A5,5 0 0 0 26,-25 H46 Q50,-25 50,-21 V21 Q50,25 46,25 H26 A5,5 0 0 0 16,25 H-46 Q-50,25 -50,21 V-21 Q-50,-25 -46,-25 Z';
  // The stub's box runs to (51, 28), past the outline's 50 and 25, and counts on surface to trim
  // it. The perforation at x = 21 has to stay in line with the notches. Bars alternate by index
  // between 2.2 and 1.2 wide, starting with a wide one at 29.
  return draw(
    surface(outline, colours.white, box(-50, -25, 100, 13, colour), box(21, -12, 30, 40, colours.snow)),
    line('M21,-18 V18', colours.steel, 1.6, { 'stroke-dasharray': '1 4.4' }),
    place(paperPlane(colour), { x: -12, y: 0, scale: 0.2 }),
    line('M-42,0 h16 M0,0 h12', colours.dusk, 3.4),
    line('M-42,10 h30 M-42,17 h20', colours.steel, 2.4),
    each([29, 32, 36, 38.5, 42], (x, i) => box(x, -4, i % 2 ? 1.2 : 2.2, 20, colours.ink)),
  );
};

/** A gold coin with the brand mark, or with another sign of about 40 x 40. */
export const coin = (sign: Drawing = place(brandMark('#C77C00', '#C77C00'), { scale: 0.44 })) =>
  draw(
    circle(3, 3, 42, colours.amber),
    circle(0, 0, 42, colours.yellow),
    circle(0, 0, 33, '#FFBE1A'),
    clip(
      disc(0, 0, 42),
      path('M-48,14 L14,-48 H30 L-48,30 Z M-40,40 L40,-40 H45 L-36,45 Z', faded(colours.white, 0.35)),
    ),
    circle(0, 0, 33, 'none', { stroke: colours.amber, 'stroke-width': 2 }),
    sign,
  );

export const rupee = (size: number, colour: string) =>
  place(line('M-12,-18 H12 M-12,-8 H12 M-12,-18 H-4 C12,-18 12,1 -4,1 H-12 L8,20', colour, 4.6), {
    scale: size / 40,
  });

/**
 * The pile grows upwards from the origin instead of being centred on it, and nothing limits its
 * height: the tenth coin has its face at y = -89 and its top edge at -97. Coins are painted from
 * the bottom up, so each one covers part of the face below it.
 */
export const coinStack = (coins: number) =>
  each(range(coins), (i) => {
    // Height of the lower edge of this coin's side; its face lies 8 units higher. The step of 9 is
    // slightly more than that thickness. The outer two of the six notches start at y and the inner
    // four 2 units lower, which follows the curve of the rim.
    const y = -i * 9;
    // Sideways shifts repeat every four coins, so the coin with index 5 gets 3 again and the pile
    // looks the same on each drawing. For a whole index the remainder is 0 to 3, so the fallback
    // serves the type only.
    const x = [0, 3, -2, 2][i % 4] ?? 0;
    return draw(
      path(
        `M${x - 26},${y - 8} V${y} C${x - 26},${y + 10} ${x + 26},${y + 10} ${x + 26},${y} V${y - 8} Z`,
        colours.amber,
      ),
      each(range(6), (n) => line(`M${x - 19 + n * 7.6},${y + (n % 5 ? 2 : 0)} v3`, colours.yellow, 1.6)),
      ellipse(x, y - 8, 26, 8, colours.yellow),
      ellipse(x, y - 8, 18, 5, '#FFBE1A'),
    );
  });

/** A phone 52 x 100; `screen` is drawn around the middle of its 44 x 88 display. */
export const phone = (screen: Drawing = '', display: string = colours.mintPale) => {
  // One outline serves as both the filled display and the clip, which keeps the screen's edge
  // exactly on the edge of the glass. The dark bar is drawn after the screen and covers its
  // topmost 2 units in the middle.
  const glass = roundedBox(-22, -45, 44, 90, 6);
  return draw(
    solid(roundedBox(-26, -50, 52, 100, 10), colours.ink, { depth: 2, shade: colours.night }),
    path(glass, display),
    clip(glass, screen),
    box(-8, -47, 16, 4, colours.ink, 2),
  );
};

/**
 * The screen is clipped but not moved, so it has to be drawn in the laptop's own coordinates. The
 * display is 76 x 49 and runs from y = -30 to 19, which puts its middle at (0, -5.5), not at the
 * origin.
 */
export const laptop = (screen: Drawing = '') =>
  draw(
    box(-42, -34, 84, 58, colours.ink, 5),
    box(-38, -30, 76, 49, colours.sky, 2),
    clip(roundedBox(-38, -30, 76, 49, 2), screen),
    path('M-54,24 H54 C54,30 50,32 46,32 H-46 C-50,32 -54,30 -54,24 Z', colours.steel),
    box(-10, 24, 20, 3, colours.slate, 1.5),
  );

/**
 * The button and the hump are drawn before the body, which hides their lower edges: of the button,
 * 8 high from y = -27, only the part above -23 shows. The rings of the lens share the centre (0,
 * 5) and must go from large to small.
 */
export const camera = (colour: string = colours.ink) =>
  draw(
    path('M-18,-22 L-12,-33 H12 L18,-22 Z', darker(colour, 0.2)),
    box(-38, -27, 14, 8, colours.coral, 3),
    solid(roundedBox(-45, -23, 90, 58, 10), colour, { depth: 6 }),
    box(-45, -8, 90, 24, lighter(colour, 0.16)),
    circle(0, 5, 24, colours.white),
    circle(0, 5, 19, colours.navy),
    circle(0, 5, 11, colours.sea),
    circle(-5, 0, 4, faded(colours.white, 0.8)),
    box(27, -17, 11, 6, colours.straw, 2),
  );

/**
 * The tip is at (0, 46), not at the origin, so a pin that marks a spot must be raised by 46 times
 * its scale. On the map, y = -20 with a scale of 0.42 puts the tip at about -0.7, close to the end
 * of the route.
 */
export const pin = (colour: string = colours.coral) =>
  draw(
    solid('M0,46 C-10,26 -32,10 -32,-14 C-32,-56 32,-56 32,-14 C32,10 10,26 0,46 Z', colour, { depth: 7 }),
    circle(0, -14, 13, colours.white),
  );

/**
 * The three panels share the corner points of their folds at x = -16 and x = 16, so moving one
 * corner means moving it in both neighbours, or a gap opens. Water and route are drawn afterwards
 * and run across the folds.
 */
export const map = () =>
  draw(
    path('M-48,-26 L-16,-36 V28 L-48,38 Z', '#CDEFD9'),
    path('M-16,-36 L16,-26 V38 L-16,28 Z', colours.mintPale),
    path('M16,-26 L48,-36 V28 L16,38 Z', '#CDEFD9'),
    path(
      'M-48,8 C-34,0 -28,10 -16,4 V16 C-28,22 -36,12 -48,20 Z M16,2 C28,-6 36,4 48,-4 V10 C36,16 28,8 16,16 Z M-16,4 C-4,-2 4,8 16,2 V16 C4,20 -4,12 -16,16 Z',
      colours.sky,
    ),
    line('M-34,24 C-22,8 -8,26 2,10 S18,-2 24,-4', colours.coral, 3, { 'stroke-dasharray': '0.5 6.5' }),
    circle(-35, 25, 4, colours.violet),
    place(pin(), { x: 26, y: -20, scale: 0.42 }),
  );

/**
 * Several pieces of land and the shadow go past the disc's radius of 42, the shadow as far as x =
 * 60, and rely on surface to cut them to the round edge. Shadow and gleam follow the land so that
 * they tint land and sea alike.
 */
export const globe = (sea: string = colours.sea, land: string = colours.green) =>
  draw(
    surface(
      disc(0, 0, 42),
      sea,
      path(
        'M-46,-22 C-30,-44 -8,-40 -4,-30 C0,-20 -16,-18 -14,-8 C-12,0 -26,2 -30,-6 C-36,-8 -44,-8 -46,-22 Z',
        land,
      ),
      path('M-22,8 C-10,0 6,8 4,18 C2,28 -10,30 -12,44 C-26,40 -28,16 -22,8 Z', land),
      path(
        'M12,-34 C26,-38 44,-20 46,-4 C36,6 30,-4 22,0 C10,4 6,-10 14,-16 C20,-22 8,-26 12,-34 Z M24,16 C34,10 40,16 36,26 C30,34 20,26 24,16 Z',
        land,
      ),
      path('M20,-44 C40,-10 24,32 -12,44 H60 V-44 Z', faded(colours.navy, 0.16)),
      path('M-34,-18 C-28,-34 -14,-38 -6,-39 C-20,-32 -28,-24 -34,-18 Z', faded(colours.white, 0.3)),
    ),
  );

/**
 * The bow is one path with its two loops cut out. The evenodd rule leaves the inner outlines open
 * whichever way they are drawn; without it the holes would depend on drawing direction. The lid
 * starts at y = -22 and ends at -5, covering the top 3 units of the box.
 */
export const gift = (colour: string = colours.violet, ribbon: string = colours.yellow) =>
  draw(
    solid(roundedBox(-32, -8, 64, 48, 5), colour, { depth: 6 }),
    box(-7, -8, 14, 48, ribbon),
    solid(roundedBox(-38, -22, 76, 17, 5), lighter(colour, 0.12), { depth: 4 }),
    box(-8, -22, 16, 17, darker(ribbon, 0.08)),
    path(
      'M0,-22 C-8,-44 -32,-44 -28,-30 C-26,-22 -10,-21 0,-22 C10,-21 26,-22 28,-30 C32,-44 8,-44 0,-22 Z M-3,-25 C-8,-34 -20,-37 -21,-31 C-21,-26 -10,-25 -3,-25 Z M3,-25 C8,-34 20,-37 21,-31 C21,-26 10,-25 3,-25 Z',
      ribbon,
      { 'fill-rule': 'evenodd' },
    ),
  );

/**
 * Days fill four columns and three rows from the index: i = 6 gives column 2 and row 1, so the
 * green day sits at x = 3.2, y = 8. A different number of columns has to be changed in both the
 * remainder and the division.
 */
export const calendar = (colour: string = colours.coral) =>
  draw(
    solid(roundedBox(-38, -34, 76, 74, 8), colours.white, { depth: 4, shade: colours.mist }),
    path('M-38,-14 V-26 Q-38,-34 -30,-34 H30 Q38,-34 38,-26 V-14 Z', colour),
    each([-20, 20], (x) => box(x - 3, -42, 6, 16, colours.dusk, 3)),
    each(range(12), (i) =>
      box(
        -28 + (i % 4) * 15.6,
        -6 + Math.floor(i / 4) * 14,
        9.5,
        8.5,
        i === 6 ? colours.green : colours.fog,
        2,
      ),
    ),
  );

/**
 * Ticks are filled from the top. With 0 no row is ticked, and a number above 4 looks like 4,
 * because the list has four fixed rows.
 */
export const clipboard = (ticks = 3, colour: string = colours.violet) =>
  draw(
    solid(roundedBox(-34, -40, 68, 86, 8), colour, { depth: 5 }),
    box(-27, -32, 54, 71, colours.white, 3),
    box(-13, -47, 26, 14, colours.ink, 5),
    each(range(4), (i) => {
      // Middle of the row: -18, -3, 12 and 27. The tick is placed at x = -16, the centre of the
      // 10-wide box that starts at -21. The list of line lengths needs one entry per row, or the
      // path would contain the word undefined.
      const y = -18 + i * 15;
      return draw(
        box(-21, y - 5, 10, 10, i < ticks ? colours.green : colours.fog, 3),
        i < ticks && place(check(7, colours.white, 1.7), { x: -16, y }),
        line(`M-5,${y} h${[24, 18, 22, 14][i]}`, colours.mist, 4),
      );
    }),
  );

/** A bank card of nobody in particular. */
export const bankCard = (colour: string = colours.indigo) =>
  surface(
    roundedBox(-46, -29, 92, 58, 8),
    colour,
    path('M-50,30 C-10,30 0,-10 50,-20 V40 H-50 Z', faded(colours.white, 0.12)),
    box(-36, -14, 15, 12, colours.straw, 3),
    line('M-36,10 h12 M-18,10 h12 M0,10 h12', colours.white, 3),
    line('M22,-15 q5,6 0,12 M28,-18 q8,9 0,18 M34,-21 q11,12 0,24', faded(colours.white, 0.85), 2.4),
    path(star(8, 4, 0.5), colours.mintDeep, { transform: 'translate(34 15)' }),
  );

/**
 * The sign is laid on top without clipping, so it must be centred on the origin and small enough
 * by itself; the shield narrows steadily below y = -32.
 */
export const shield = (colour: string = colours.green, sign: Drawing = check(38)) =>
  draw(
    solid(
      'M0,-44 C12,-34 26,-32 38,-32 C40,6 26,32 0,46 C-26,32 -40,6 -38,-32 C-26,-32 -12,-34 0,-44 Z',
      colour,
      { depth: 8 },
    ),
    sign,
  );

/**
 * Neighbouring parts overlap so that no gap shows: the stem runs from y = 10 to 28, while the cup
 * ends at 14 and the foot begins at 26. The handles come first, with their ends tucked behind the
 * cup.
 */
export const trophy = () =>
  draw(
    line('M-24,-28 C-46,-30 -42,2 -18,2 M24,-28 C46,-30 42,2 18,2', colours.amber, 6),
    box(-4, 10, 8, 18, colours.amber),
    box(-20, 26, 40, 16, colours.brown, 4),
    solid('M-27,-38 H27 C28,-6 18,14 0,14 C-18,14 -28,-6 -27,-38 Z', colours.yellow, {
      depth: 8,
      shade: colours.amber,
    }),
    place(path(star(11), colours.cream), { x: -1, y: -17 }),
  );

/**
 * The balls are centred 2 units above the three tips of the outline and do not follow if the tips
 * are moved. The band covers the straight lower edge at y = 26.
 */
export const crown = (colour: string = colours.yellow) =>
  draw(
    solid('M-38,26 L-44,-18 L-20,2 L0,-32 L20,2 L44,-18 L38,26 Z', colour, {
      depth: 7,
      shade: colours.amber,
    }),
    box(-38, 24, 76, 10, colours.amber, 4),
    each(
      [
        [-44, -20],
        [0, -34],
        [44, -20],
      ] as const,
      ([x, y]) => circle(x, y, 5, colours.coral),
    ),
    each([-20, 0, 20], (x, i) => circle(x, 15, 4.4, [colours.green, colours.violet, colours.green][i] ?? '')),
  );

/**
 * The clapper reaches from y = 23 to 41 and is drawn first, so the bell hides everything above its
 * rim at 28.
 */
export const bell = (colour: string = colours.yellow) =>
  draw(
    circle(0, 32, 9, colours.brown),
    circle(0, -38, 6, colours.amber),
    solid(
      'M0,-38 C28,-38 26,-6 30,8 C32,16 40,20 40,28 H-40 C-40,20 -32,16 -30,8 C-26,-6 -28,-38 0,-38 Z',
      colour,
      { depth: 8, shade: colours.amber },
    ),
  );

/**
 * The glass is an opaque fill, so nothing placed behind the magnifier shows through it.
 */
export const magnifier = (colour: string = colours.violet) =>
  draw(
    line('M16,16 L38,38', darker(colour, 0.3), 13),
    circle(-8, -8, 30, colour),
    circle(-8, -8, 22, '#E6F8FF'),
    path('M-24,-8 C-24,-18 -16,-24 -8,-24 C-16,-19 -20,-14 -24,-8 Z', colours.white),
  );

/**
 * The flap is drawn last, over the lower fold. Its curve dips to y = -2 in the middle and the fold
 * begins at 0, which leaves a narrow strip of the envelope between them.
 */
export const envelope = (colour: string = colours.yellow) =>
  draw(
    solid(roundedBox(-42, -28, 84, 58, 7), colour, { depth: 4 }),
    path('M-40,27 L-8,0 H8 L40,27 Z', darker(colour, 0.08)),
    path(
      'M-40,-26 C-10,6 10,6 40,-26 C38,-28 36,-28 35,-28 H-35 C-36,-28 -38,-28 -40,-26 Z',
      lighter(colour, 0.35),
    ),
  );

/**
 * The banknote goes first and is covered from the wallet's top edge at y = -24 downwards, so
 * roughly 10 units of it stick out. The clasp reaches x = 46, 4 beyond the wallet's side.
 */
export const wallet = (colour: string = '#945819') =>
  draw(
    place(box(-28, -20, 56, 34, colours.green, 4), { y: -14, rotate: -6 }),
    solid(roundedBox(-42, -24, 84, 60, 9), colour, { depth: 6 }),
    line('M-36,-16 H36', lighter(colour, 0.3), 1.6, { 'stroke-dasharray': '4 4' }),
    box(16, -4, 30, 20, darker(colour, 0.2), 8),
    circle(27, 6, 4.4, colours.yellow),
  );

/** A bill with a torn foot; `total` is drawn over its last line. */
export const receipt = (total: Drawing = '') =>
  draw(
    path('M-30,-44 H30 V42 L22,36 L15,42 L7.5,36 L0,42 L-7.5,36 L-15,42 L-22,36 L-30,42 Z', colours.white),
    path('M18,-44 H30 V42 L22,36 L18,39.4 Z', colours.fog),
    each([-30, -18, -6], (y, i) =>
      draw(
        line(`M-20,${y} h${[18, 24, 14][i]}`, colours.steel, 3.4),
        line(`M12,${y} h8`, colours.green, 3.4),
      ),
    ),
    line('M-20,6 H20', colours.mist, 2, { 'stroke-dasharray': '1 5' }),
    total || line('M-20,20 h12 M6,20 h14', colours.ink, 5),
  );

/**
 * Marks are drawn at the top and turned around the origin in steps of 30 degrees, so twelve of
 * them close the circle. Both halves of the needle are grouped before turning, which keeps them
 * opposite each other.
 */
export const compass = () =>
  draw(
    circle(0, 0, 42, colours.amber),
    circle(0, 0, 34, colours.cream),
    each(range(12), (i) => place(line('M0,-29 v3', colours.brown, 2), { rotate: i * 30 })),
    place(
      draw(
        path('M0,-25 L7,0 H-7 Z', colours.coral),
        path('M0,25 L7,0 H-7 Z', colours.navy),
        circle(0, 0, 3, colours.white),
      ),
      { rotate: 38 },
    ),
  );

/**
 * Marks whose index divides by 3 are 4 long instead of 1, which picks out 12, 3, 6 and 9. Both
 * hands are a single line bent at the centre: 18 units straight up and about 14 towards (12, 8),
 * so the clock shows about four.
 */
export const clock = (rim: string = colours.violet) =>
  draw(
    circle(0, 0, 40, rim),
    circle(0, 0, 32, colours.white),
    each(range(12), (i) => place(line(`M0,-27 v${i % 3 ? 1 : 4}`, colours.steel, 2.4), { rotate: i * 30 })),
    line('M0,-18 V0 L12,8', colours.ink, 4),
    circle(0, 0, 3.4, colours.coral),
  );

/**
 * The stick starts at y = -40, just below the canopy's highest point at about -40.5, and is drawn
 * first so that only its lower part shows.
 */
export const umbrella = (colour: string = colours.violet) =>
  draw(
    line('M0,-40 V34 C0,46 -16,46 -16,34', colours.dusk, 5),
    solid('M-46,0 C-44,-54 44,-54 46,0 C36,-9 24,-9 15,0 C8,-8 -8,-8 -15,0 C-24,-9 -36,-9 -46,0 Z', colour, {
      depth: 9,
    }),
  );

/**
 * The pages end at x = 41 and the cover at 46, which leaves a coloured border of 5 units on either
 * side.
 */
export const book = (colour: string = colours.coral) =>
  draw(
    path(
      'M0,-24 C-14,-34 -32,-34 -46,-30 V30 C-32,26 -14,26 0,36 C14,26 32,26 46,30 V-30 C32,-34 14,-34 0,-24 Z',
      colour,
    ),
    path('M0,-22 C-12,-31 -28,-32 -41,-29 V24 C-28,21 -12,22 0,31 Z', colours.white),
    path('M0,-22 C12,-31 28,-32 41,-29 V24 C28,21 12,22 0,31 Z', colours.fog),
    line(
      'M-33,-17 C-24,-18 -16,-16 -9,-12 M-33,-7 C-24,-8 -16,-6 -9,-2 M-33,3 C-24,2 -16,4 -9,8',
      colours.steel,
      2.6,
    ),
  );

/** A photo print, 70 x 84; the picture is drawn around the middle of a 58 x 56 window. */
export const photo = (content: Drawing, paper: string = colours.white) => {
  // Filled with sky and then used as the clip, so sky shows wherever the picture leaves room. The
  // origin is the middle of this window, not of the paper, which runs from y = -34 to 50 and so
  // leaves 6 units above and 22 below.
  const window = roundedBox(-29, -28, 58, 56, 2);
  return draw(
    box(-33, -32, 70, 84, faded(colours.navy, 0.12), 4),
    box(-35, -34, 70, 84, paper, 4),
    path(window, colours.sky),
    clip(window, content),
  );
};

/**
 * The straw is drawn before the cream rim, which hides its lower end; the little umbrella's stick
 * comes after the rim and seems to stand in the drink.
 */
export const coconutDrink = () =>
  draw(
    line('M8,-6 L22,-44', colours.coral, 4),
    solid('M-32,0 C-32,44 32,44 32,0 Z', '#7A4A2C', { depth: 6 }),
    ellipse(0, 0, 32, 8, colours.cream),
    ellipse(0, 0, 25, 5, colours.white),
    line('M-14,-2 L-20,-30', colours.brown, 2),
    path('M-40,-28 C-38,-44 -6,-46 -2,-32 C-14,-35 -28,-34 -40,-28 Z', colours.violet),
  );

export const likeHeart = (colour: string = colours.coral) =>
  draw(solid(heart(78), colour, { depth: 7 }), sparkle(-15, -15, 7, faded(colours.white, 0.7)));

export const ratingStar = (colour: string = colours.yellow) =>
  solid(star(44, 5, 0.52), colour, { depth: 7, shade: colours.amber });
