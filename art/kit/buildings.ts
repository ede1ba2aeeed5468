/*
 * Draws buildings as flat shapes for use in larger scenes. Each function returns one drawing,
 * layered from back to front, so the order of its parts decides what hides what. Heights are
 * negative y, counted up from the ground. Where a colour can be passed, shaded sides and lit edges
 * are largely derived from it, so that a single argument recolours the building.
 */
import { colours, darker, faded, lighter } from './colours';
import { box, circle, clip, draw, each, ellipse, line, path, place, range, type Drawing } from './svg';

// All buildings stand on (0, 0) and are centred on it.

const windows = (
  x: number,
  y: number,
  columns: number,
  rows: number,
  gapX: number,
  gapY: number,
  colour: string,
) =>
  each(range(columns * rows), (i) =>
    box(x + (i % columns) * gapX, y + Math.floor(i / columns) * gapY, gapX * 0.55, gapY * 0.58, colour, 1.5),
  );

/** 130 wide, 160 high. */
export const hotel = (colour: string = colours.coral, sign: Drawing = '') =>
  draw(
    box(-62, -96, 40, 96, darker(colour, 0.14), 3),
    box(24, -82, 40, 82, darker(colour, 0.2), 3),
    box(-34, -146, 68, 146, colour, 4),
    box(12, -146, 22, 146, faded(colours.ink, 0.08)),
    box(-38, -150, 76, 8, lighter(colour, 0.4), 3),
    windows(-25, -134, 4, 5, 13.4, 19, '#FFF1C4'),
    windows(-56, -86, 2, 4, 14, 19, '#FFE7A8'),
    windows(42, -72, 1, 3, 14, 19, '#FFE7A8'),
    path('M-20,-26 H20 L25,-16 H-25 Z', colours.yellow),
    each([-15, -5, 5], (x) => path(`M${x},-26 h5 l${x / 6 + 1},10 h-6 Z`, colours.white)),
    box(-11, -16, 22, 16, colours.navy, 1),
    line('M0,-16 V0', lighter(colours.navy, 0.4), 1.2),
    sign ? place(sign, { y: -162 }) : '',
  );

/** 110 wide, 150 high: the stepped gate tower of a southern temple. */
export const temple = (colour = '#F2B45C') => {
  // Five tiers, each 13 narrower and 17 higher up than the one below: from 82 wide at y -46 to 30
  // wide at y -114. The body of a tier is 15 high, and its cream ledge bridges the remaining 2.
  // The last ledge ends at y -131, exactly where the coral roof starts, so a change to the steps
  // has to move the roof as well.
  const tiers = range(5).map((i) => ({ w: 82 - i * 13, y: -46 - i * 17 }));
  return draw(
    box(-50, -46, 100, 46, darker(colour, 0.08), 2),
    each([-42, -28, 20, 34], (x) => box(x, -40, 8, 40, lighter(colour, 0.35), 2)),
    path('M-13,0 V-24 C-13,-37 13,-37 13,-24 V0 Z', colours.wine),
    box(-54, -50, 108, 7, colours.coral, 3),
    each(tiers, ({ w, y }, i) =>
      draw(
        path(
          `M${-w / 2},${y}L${-w / 2 + 5},${y - 15}H${w / 2 - 5}L${w / 2},${y}Z`,
          i % 2 ? colour : lighter(colour, 0.2),
        ),
        path(`M${w / 8},${y}V${y - 15}H${w / 2 - 5}L${w / 2},${y}Z`, faded(colours.bark, 0.1)),
        each(range(5 - Math.floor(i / 2)), (n) => {
          // Gives 5, 5, 4, 4 and 3 niches from the bottom up. It has to match the range being
          // looped over, or the row would no longer be centred.
          const count = 5 - Math.floor(i / 2);
          // Niches are 6 wide and 11 apart around the middle: with five of them the left edges run
          // from -25 to 19, so the last one ends at 25.
          return path(
            `M${(n - (count - 1) / 2) * 11 - 3},${y - 2}v-6a3,3 0 0 1 6,0v6Z`,
            i % 2 ? colours.sea : colours.coral,
          );
        }),
        box(-w / 2 + 2, y - 17, w - 4, 3, colours.cream, 1.5),
      ),
    ),
    path('M-16,-131 C-16,-146 16,-146 16,-131 Z', colours.coral),
    each([-9, 0, 9], (x) =>
      draw(circle(x, -144, 2.6, colours.yellow), line(`M${x},-146 v-6`, colours.yellow, 1.8)),
    ),
  );
};

/** 100 wide, 140 high: a tiered tower under curved roofs. */
export const pagoda = (colour: string = colours.crimson) =>
  draw(
    each(range(4), (i) => {
      // The storeys are 62, 50, 38 and 26 wide from the bottom up.
      const w = 62 - i * 12;
      // Storeys are 30 apart, but a roof reaches 36 above its foot. The next storey is drawn later
      // and its wall covers the roof's flat top. The uppermost roof ends at -90 - 36 = -126, where
      // the golden spire begins.
      const y = -i * 30;
      // The eaves reach 0.86 of the width to either side: about 53 for the lowest storey, whose
      // wall ends at 31. The faint strip shades the right two fifths of the wall.
      return draw(
        box(-w / 2, y - 24, w, 24, lighter(colours.brown, 0.55)),
        box(-w / 2 + w * 0.6, y - 24, w * 0.4, 24, faded(colours.bark, 0.12)),
        box(-5, y - 16, 10, 16, colours.wine, 1),
        path(
          `M${-w * 0.86},${y - 21}Q${-w * 0.5},${y - 24} ${-w * 0.36},${y - 36}H${w * 0.36}Q${w * 0.5},${y - 24} ${w * 0.86},${y - 21}Q0,${y - 27} ${-w * 0.86},${y - 21}Z`,
          i % 2 ? colour : darker(colour, 0.1),
        ),
      );
    }),
    line('M0,-126 V-146', colours.yellow, 2.6),
    circle(0, -138, 3.4, colours.yellow),
  );

/** 160 wide, 120 high: a white marble palace with domes and minarets. */
export const palace = (colour: string = colours.white) => {
  // For the parts that should stand apart from the main walls: the minaret shafts, the right side
  // of the domes and the plinth.
  const shade = darker(colour, 0.1);
  // `x` is the axis of the shaft. The cap starts at -88 and peaks at -95.5, since a curve with
  // both control points level gets three quarters of the way to them.
  const minaret = (x: number) =>
    draw(
      box(x - 3.6, -88, 7.2, 88, shade, 1),
      each([-30, -58, -86], (y) => box(x - 5.4, y, 10.8, 3, colour, 1)),
      path(`M${x - 5},-88 C${x - 5},-98 ${x + 5},-98 ${x + 5},-88 Z`, colour),
    );
  // `w` is half the width of the opening and `h` the height of its tip above the ground. The sides
  // rise from the plinth at -8 and bend inwards at `h - w`: the middle arch runs straight up to
  // -41 and closes at -52.
  const arch = (x: number, w: number, h: number) =>
    path(
      `M${x - w},-8V${-h + w}Q${x - w},${-h + 2} ${x},${-h}Q${x + w},${-h + 2} ${x + w},${-h + w}V-8Z`,
      faded(colours.slate, 0.55),
    );
  // `y` is the foot of the dome and `w` half its width there. The sides first bulge beyond the
  // foot and then draw in to a tip 2.3 times `w` higher, so the large dome ends at -66 - 46 =
  // -112. The second path follows the same right edge and returns on an inner curve, which leaves
  // the left side lit.
  const dome = (x: number, y: number, w: number) =>
    draw(
      path(
        `M${x - w},${y}C${x - w * 1.5},${y - w * 1.4} ${x - w * 0.2},${y - w * 1.7} ${x},${y - w * 2.3}C${x + w * 0.2},${y - w * 1.7} ${x + w * 1.5},${y - w * 1.4} ${x + w},${y}Z`,
        colour,
      ),
      path(
        `M${x + w * 0.3},${y}C${x + w * 0.9},${y - w * 1.2} ${x + w * 0.2},${y - w * 1.5} ${x},${y - w * 2.3}C${x + w * 0.2},${y - w * 1.7} ${x + w * 1.5},${y - w * 1.4} ${x + w},${y}Z`,
        shade,
      ),
    );
  // The domes come before the hall so that its wall hides the feet of the two small ones. At each
  // side position a low and a tall arch overlap, and the bar at y -31 splits them into two
  // storeys. The plinth comes last and covers the feet of the minarets.
  return draw(
    minaret(-76),
    minaret(76),
    dome(-30, -60, 9),
    dome(30, -60, 9),
    dome(0, -66, 20),
    box(-48, -62, 96, 58, colour),
    box(22, -62, 26, 58, faded(colours.slate, 0.16)),
    box(-17, -68, 34, 64, lighter(shade, 0.4)),
    arch(0, 11, 52),
    each([-38, -26, 26, 38], (x) => draw(arch(x, 4.4, 28), arch(x, 4.4, 54), box(x - 5, -31, 10, 4, colour))),
    box(-84, -8, 168, 8, shade, 1.5),
  );
};

/** 110 wide, 80 high: a thatched villa on stilts; its feet stand in the water. */
export const waterVilla = (colour = '#C98F4E') =>
  draw(
    each([-40, -16, 10, 36], (x) => line(`M${x},-18 V4`, '#7A4A2C', 3.4)),
    box(-52, -22, 104, 6, '#945819', 2),
    box(-36, -48, 72, 27, lighter(colour, 0.6)),
    box(-8, -44, 18, 23, colours.aqua, 1),
    line('M1,-44 V-21', colours.white, 1.6),
    box(-29, -42, 13, 12, colours.aqua, 1),
    box(17, -42, 13, 12, colours.aqua, 1),
    path('M-48,-44 C-30,-54 -16,-70 -8,-84 H8 C16,-70 30,-54 48,-44 C20,-49 -20,-49 -48,-44 Z', colour),
    path('M2,-84 H8 C16,-70 30,-54 48,-44 C32,-47 24,-47.4 14,-47.6 Z', darker(colour, 0.16)),
    line('M-30,-52 q6,-3 10,-9 M-14,-54 q4,-5 6,-12 M8,-56 q0,-6 -2,-12', darker(colour, 0.24), 1.3),
  );

/** 100 wide, 90 high. */
export const house = (colour: string = colours.cream, roof: string = colours.coral) =>
  draw(
    box(20, -84, 11, 24, darker(roof, 0.2)),
    box(-38, -50, 76, 50, colour),
    box(12, -50, 26, 50, faded(colours.bark, 0.06)),
    path('M-50,-46 L0,-88 L50,-46 Z', roof, { stroke: roof, 'stroke-width': 4, 'stroke-linejoin': 'round' }),
    path('M0,-88 L50,-46 H18 Z', darker(roof, 0.14)),
    box(-9, -28, 18, 28, colours.forest, 2),
    circle(5, -13, 1.5, colours.yellow),
    each([-30, 18], (x) =>
      draw(
        box(x, -36, 13, 14, colours.sky, 2),
        line(`M${x + 6.5},-36 v14 M${x},-29 h13`, colours.white, 1.5),
      ),
    ),
  );

/** 40 wide, 130 high. */
export const lighthouse = (colour: string = colours.coral) => {
  // Serves both as the white tower and as the clip for what is painted on it, so the two cannot
  // drift apart.
  const tower = 'M-17,0 L-10,-94 H10 L17,0 Z';
  // Stripes and shadow are plain boxes wider than the tower; the clip gives them its slanted
  // sides. The stripes cover y -40 to -20 and -80 to -60.
  return draw(
    path(tower, colours.white),
    clip(
      tower,
      ...[-20, -60].map((y) => box(-20, y - 20, 40, 20, colour)),
      box(4, -100, 20, 100, faded(colours.ink, 0.1)),
    ),
    box(-14, -98, 28, 5, colours.ink, 2),
    box(-8, -114, 16, 16, colours.straw),
    path('M-12,-113 C-8,-126 8,-126 12,-113 Z', colour),
  );
};

/** 150 wide, 70 high: white shells by the harbour. */
export const opera = () => {
  // `x` is the left foot. The tip leans to the right end and stands 6 above `h`: the tallest
  // shell, from -34 with 48 and 58, has it at (14, -64). The second path shares the tip and the
  // right edge with the first and shades the part below it.
  const shell = (x: number, w: number, h: number) =>
    draw(
      path(
        `M${x},-12C${x},${-h * 0.7} ${x + w * 0.5},${-h} ${x + w},${-h - 6}C${x + w * 0.84},${-h * 0.6} ${x + w * 0.9},-26 ${x + w * 0.96},-12Z`,
        colours.white,
      ),
      path(
        `M${x + w * 0.5},-12C${x + w * 0.46},${-h * 0.5} ${x + w * 0.8},${-h * 0.9} ${x + w},${-h - 6}C${x + w * 0.84},${-h * 0.6} ${x + w * 0.9},-26 ${x + w * 0.96},-12Z`,
        colours.fog,
      ),
    );
  // The shells end at y -12 and the podium starts at -13, so it has to be drawn after them to hide
  // their lower edges.
  return draw(
    place(shell(-66, 40, 34), { flip: true }),
    shell(-62, 42, 40),
    shell(-34, 48, 58),
    shell(2, 38, 42),
    box(-76, -13, 152, 13, '#C9A98A', 2),
    box(-76, -5, 152, 5, darker('#C9A98A', 0.14), 2),
  );
};

/**
 * A wheel of radius `r` on two slanted legs. All lengths grow with `r`, so it can be drawn at any
 * size without thickening the lines by hand. The hub is 1.2 `r` above the ground: for 50 it lies
 * at y -60 and the rim runs from -110 to -10.
 */
export const ferrisWheel = (r = 50, colour: string = colours.violet) => {
  // Ten angles in radians, 36 degrees apart, starting at the right.
  const spokes = range(10).map((i) => (i / 10) * Math.PI * 2);
  // The legs come first and so stand behind the wheel. Cabins sit slightly below the spoke ends,
  // by 0.06 `r`, to look as if they hang. Ten cabins over three colours put two yellow ones side
  // by side, the first and the last.
  return draw(
    line(`M0,${-r * 1.2}L${-r * 0.5},0M0,${-r * 1.2}L${r * 0.5},0`, darker(colour, 0.2), r * 0.08),
    place(
      draw(
        circle(0, 0, r, 'none', { stroke: colour, 'stroke-width': r * 0.07 }),
        each(spokes, (a) => line(`M0,0L${Math.cos(a) * r},${Math.sin(a) * r}`, colour, r * 0.03)),
        each(spokes, (a, i) =>
          ellipse(
            Math.cos(a) * r,
            Math.sin(a) * r + r * 0.06,
            r * 0.11,
            r * 0.12,
            [colours.yellow, colours.coral, colours.green][i % 3] ?? colour,
          ),
        ),
        circle(0, 0, r * 0.1, colours.yellow),
      ),
      { y: -r * 1.2 },
    ),
  );
};
