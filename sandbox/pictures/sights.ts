import { colours, darker, faded, lighter } from '#art/kit/colours';
import { box, circle, clip, draw, each, ellipse, line, path, place, range } from '#art/kit/svg';

// All sights stand on (0, 0) and are centred on it.

const STONE = '#F1DFC0';
const ROOF = colours.slate;

const arch = (x: number, y: number, width: number, height: number, colour: string) =>
  path(
    `M${x - width / 2},${y}v${width / 2 - height}a${width / 2},${width / 2} 0 0 1 ${width},0v${height - width / 2}Z`,
    colour,
  );

/** 216 wide, 108 high: columns under a gable, with the banners of an exhibition between them. */
export const museum = (banner: string = colours.coral) =>
  draw(
    box(-104, -62, 208, 62, darker(STONE, 0.05)),
    box(64, -62, 40, 62, darker(STONE, 0.12)),
    each([-92, -76, 76, 92], (x) => arch(x, -14, 9, 34, colours.slate)),
    box(-108, -67, 216, 7, lighter(STONE, 0.5), 1),
    box(-54, -72, 108, 66, darker(STONE, 0.42)),
    each([-38, 0, 38], (x) => box(x - 7, -68, 14, 42, banner, 1)),
    each([-38, 0, 38], (x) => circle(x, -54, 3.6, colours.white)),
    each([-57, -19, 19, 57], (x) =>
      draw(
        box(x - 6, -72, 12, 66, lighter(STONE, 0.3)),
        box(x + 1.5, -72, 4.5, 66, darker(STONE, 0.1)),
        box(x - 8, -75, 16, 5, STONE, 1),
      ),
    ),
    path('M-72,-74H72L0,-108Z', lighter(STONE, 0.25)),
    path('M-50,-78H50L0,-101Z', darker(STONE, 0.14)),
    box(-72, -78, 144, 5, STONE, 1),
    box(-70, -8, 140, 4, lighter(STONE, 0.4)),
    box(-78, -4, 156, 5, STONE),
  );

/** 120 wide, 70 high. */
export const glassPyramid = () => {
  const outline = 'M-60,0L0,-70L60,0Z';
  return draw(
    path(outline, '#BFE9F5'),
    clip(
      outline,
      path('M0,-70L60,0H14Z', faded(colours.sea, 0.3)),
      each(range(9), (i) =>
        line(`M${-60 + i * 15},0L${i * 15},-70M${60 - i * 15},0L${-i * 15},-70`, colours.white, 1.6),
      ),
    ),
    line('M-60,0L0,-70L60,0Z', colours.slate, 2.4),
    box(-9, -16, 18, 16, colours.dusk, 1),
  );
};

/** 190 wide, 100 high: white halls of different heights under posters. */
export const gallery = (poster: string = colours.violet) =>
  draw(
    box(-95, -56, 90, 56, colours.white, 2),
    box(-12, -100, 66, 100, colours.snow, 2),
    box(34, -100, 20, 100, colours.mist),
    box(54, -70, 41, 70, colours.fog, 2),
    box(-84, -44, 68, 36, colours.aqua, 1),
    line('M-67,-44V-8M-50,-44V-8M-33,-44V-8', colours.white, 3),
    box(-3, -90, 30, 52, poster, 1),
    circle(12, -70, 9, colours.yellow),
    path('M-3,-38V-52L8,-62L17,-52L27,-58V-38Z', lighter(poster, 0.35)),
    box(0, -24, 26, 24, colours.dusk, 1),
    each([62, 78], (x) => box(x, -58, 10, 34, colours.aqua, 1)),
    box(-100, -3, 200, 4, colours.steel, 1),
  );

/** 264 wide, 104 high: a royal residence with slate roofs. */
export const chateau = (wall = '#F7DFA9') => {
  const windows = (from: number, to: number) =>
    each(range(Math.floor((to - from) / 12)), (i) =>
      draw(
        box(from + i * 12, -40, 6, 13, colours.slate, 1),
        box(from + i * 12, -20, 6, 15, colours.slate, 1),
      ),
    );
  const pavilion = (x: number, width: number, height: number) =>
    draw(
      box(x - width / 2, -height, width, height, lighter(wall, 0.25)),
      path(
        `M${x - width / 2 - 3},${-height}L${x - width / 2 + 6},${-height - 28}H${x + width / 2 - 6}L${x + width / 2 + 3},${-height}Z`,
        ROOF,
      ),
      path(
        `M${x + width / 8},${-height - 28}H${x + width / 2 - 6}L${x + width / 2 + 3},${-height}H${x + width / 8}Z`,
        darker(ROOF, 0.14),
      ),
      box(x - width / 2 - 3, -height - 2, width + 6, 4, colours.amber, 1),
    );
  return draw(
    path('M-130,-48L-122,-64H122L130,-48Z', ROOF),
    box(-128, -48, 256, 48, wall),
    box(-128, -26, 256, 2.5, lighter(wall, 0.6)),
    box(-130, -50, 260, 3.5, colours.amber, 1),
    windows(-94, -36),
    windows(40, 98),
    each([-112, 112], (x) => pavilion(x, 36, 54)),
    each([-118, -106, 106, 118], (x) => box(x - 3.5, -42, 7, 14, colours.slate, 1)),
    each([-112, 112], (x) => arch(x, 0, 12, 20, colours.slate)),
    pavilion(0, 66, 66),
    each([-22, 0, 22], (x) => draw(box(x - 5, -56, 10, 17, colours.slate, 1), arch(x, 0, 12, 28, ROOF))),
    path('M-14,-66L0,-78L14,-66Z', colours.cream),
    line('M0,-94V-106', colours.dusk, 1.8),
    path('M0,-106H14L10,-102L14,-98H0Z', colours.coral),
  );
};

/** 90 wide, 66 high: jets of water over a round basin. */
export const fountain = (stone: string = STONE) => {
  const jet = (reach: number, top: number) =>
    line(
      `M0,-34C${reach * 0.3},${-top} ${reach * 0.8},${-top} ${reach},-9M0,-34C${-reach * 0.3},${-top} ${-reach * 0.8},${-top} ${-reach},-9`,
      '#E8FAFF',
      2.6,
    );
  return draw(
    ellipse(0, -6, 45, 9, darker(stone, 0.12)),
    ellipse(0, -9, 40, 6.5, '#67C6DC'),
    path('M-5,-8L-3,-30H3L5,-8Z', darker(stone, 0.08)),
    ellipse(0, -30, 15, 4, stone),
    jet(32, 74),
    jet(18, 72),
    line('M0,-34V-66', '#E8FAFF', 3),
    path('M-45,-6C-44,6 44,6 45,-6C36,3 -36,3 -45,-6Z', stone),
  );
};

/** 150 wide, 150 high: roofs over roofs, and a golden spire beside them. */
export const royalTemple = () => {
  const gable = (width: number, y: number, height: number, colour: string) => {
    const half = width / 2;
    const slope = (w: number, top: number) =>
      `M${-w},${y}Q${-w * 0.36},${y - top * 0.22} 0,${y - top}Q${w * 0.36},${y - top * 0.22} ${w},${y}Z`;
    return draw(
      path(slope(half, height), colours.yellow),
      path(slope(half - 7, height - 8), colours.forest),
      path(slope(half - 13, height - 15), colour),
      line(
        `M${-half},${y}q-5,-2 -6,-9M${half},${y}q5,-2 6,-9M0,${y - height}q-4,-6 1,-13`,
        colours.yellow,
        3,
      ),
    );
  };
  const spire = draw(
    each([0, 1, 2], (i) =>
      box(-24 + i * 4, -8 - i * 7, 48 - i * 8, 8, i % 2 ? colours.amber : colours.yellow, 2),
    ),
    path('M-15,-22C-15,-52 -9,-56 -6,-66L0,-138L6,-66C9,-56 15,-52 15,-22Z', colours.yellow),
    path('M3,-22C6,-50 3,-60 2,-70L0,-138L6,-66C9,-56 15,-52 15,-22Z', colours.amber),
    each([-62, -70, -78, -86], (y, i) => box(-8 + i, y, 16 - i * 2, 3, colours.amber, 1.5)),
  );
  return draw(
    place(spire, { x: 58 }),
    place(spire, { x: -70, scale: 0.62 }),
    place(
      draw(
        box(-46, -46, 92, 46, colours.white),
        box(20, -46, 26, 46, colours.fog),
        each([-40, -22, 16, 34], (x) => box(x, -44, 6, 44, colours.yellow, 1)),
        arch(0, 0, 20, 34, colours.wine),
        gable(70, -78, 62, '#E8743B'),
        gable(96, -58, 60, '#E8743B'),
        gable(124, -40, 56, '#E8743B'),
        box(-54, -3, 108, 5, colours.mist, 1),
      ),
      { x: -8 },
    ),
  );
};

/** 116 wide, 120 high: a whitewashed front between two bell towers. */
export const whiteChurch = () =>
  draw(
    box(-30, -70, 60, 70, colours.white),
    path('M-30,-70C-28,-84 -14,-82 -12,-94H12C14,-82 28,-84 30,-70Z', colours.white),
    path('M8,-94H12C14,-82 28,-84 30,-70V0H14V-70C14,-80 8,-84 8,-94Z', colours.fog),
    each([-44, 44], (x) =>
      draw(
        box(x - 14, -84, 28, 84, colours.snow),
        box(x + 4, -84, 10, 84, colours.mist),
        box(x - 17, -88, 34, 5, '#8CC3E8', 1),
        box(x - 17, -50, 34, 4, '#8CC3E8', 1),
        arch(x, -60, 11, 20, colours.slate),
        arch(x, -16, 10, 22, '#4A90C2'),
        path(`M${x - 13},-88C${x - 13},-106 ${x + 13},-106 ${x + 13},-88Z`, '#5BA7D6'),
        line(`M${x},-101V-112M${x - 3.4},-108H${x + 3.4}`, colours.amber, 2),
      ),
    ),
    arch(0, 0, 20, 36, '#4A90C2'),
    circle(0, -60, 8, '#4A90C2'),
    line('M-30,-44H30', '#8CC3E8', 3),
    line('M0,-94V-112M-5,-106H5', colours.amber, 2.6),
    box(-64, -3, 128, 5, colours.mist, 1),
  );

/** 168 wide, 130 high: a marble front full of spires. */
export const cathedral = (marble = '#F6E3DD') => {
  const tops = [-78, -52, -26, 0, 26, 52, 78].map((x) => ({ x, y: -102 + Math.abs(x) * 0.7 }));
  return draw(
    path('M-80,0V-44L-28,-84L0,-100L28,-84L80,-44V0Z', marble),
    path('M26,0V-85L80,-44V0Z', darker(marble, 0.07)),
    each(tops, ({ x, y }) =>
      draw(
        box(x - 4, y, 8, -y, lighter(marble, 0.45)),
        box(x + 1, y, 3, -y, darker(marble, 0.12)),
        path(`M${x - 5},${y}L${x},${y - 28}L${x + 5},${y}Z`, darker(marble, 0.16)),
      ),
    ),
    circle(0, -130, 3, colours.yellow),
    circle(0, -62, 12, colours.violet),
    circle(0, -62, 5, colours.rose),
    each([-65, -39, 39, 65], (x) => arch(x, -24, 9, 18, colours.violet)),
    each([-39, 39], (x) => arch(x, 0, 12, 18, colours.wine)),
    arch(0, 0, 18, 34, colours.wine),
    box(-88, -3, 176, 5, colours.mist, 1),
  );
};

/** 200 wide, 134 high: a great dome behind a row of columns. */
export const basilica = () =>
  draw(
    box(-32, -84, 64, 26, lighter(STONE, 0.3)),
    each(range(6), (i) => box(-27 + i * 10, -80, 4, 18, colours.slate, 1)),
    path('M-34,-84C-34,-128 34,-128 34,-84Z', '#8FA9C9'),
    path('M8,-117C28,-112 34,-100 34,-84H16C16,-98 13,-110 8,-117Z', darker('#8FA9C9', 0.14)),
    line(
      'M-17,-84C-16,-100 -10,-112 -3,-117M0,-84V-117M17,-84C16,-100 10,-112 3,-117',
      lighter('#8FA9C9', 0.5),
      2,
    ),
    box(-6, -128, 12, 12, STONE, 1),
    path('M-7,-128L0,-138L7,-128Z', '#8FA9C9'),
    box(-92, -58, 184, 58, STONE),
    box(52, -58, 40, 58, darker(STONE, 0.08)),
    box(-96, -62, 192, 6, lighter(STONE, 0.5), 1),
    path('M-30,-62H30L0,-78Z', lighter(STONE, 0.3)),
    each([-80, -58, -36, 36, 58, 80], (x) => arch(x, 0, 12, 34, colours.slate)),
    arch(0, 0, 18, 42, colours.wine),
    each([-92, -69, -47, -24, -14, 14, 24, 47, 69, 92], (x) =>
      box(x - 2.5, -56, 5, 56, lighter(STONE, 0.45)),
    ),
    box(-104, -3, 208, 5, darker(STONE, 0.1), 1),
  );

/** 280 wide, 110 high: a wooden bridge with a roof, full of flowers, and a tower that stands in the river. */
export const coveredBridge = () => {
  const wood = '#A8693C';
  return draw(
    each(range(8), (i) => box(-128 + i * 36, -14, 5, 18, darker(wood, 0.4))),
    box(30, -72, 44, 76, '#D8C7AE'),
    box(56, -72, 18, 76, darker('#D8C7AE', 0.12)),
    path('M24,-72L52,-112L80,-72Z', '#C2563F'),
    path('M52,-112L80,-72H58Z', darker('#C2563F', 0.16)),
    each([42, 60], (x) => arch(x, -50, 6, 12, colours.dusk)),
    box(-140, -32, 280, 20, wood),
    each(range(17), (i) => line(`M${-132 + i * 16.5},-32V-14`, darker(wood, 0.3), 2.2)),
    path('M-146,-30L-132,-46H132L146,-30Z', '#C2563F'),
    line('M-139,-38H139', darker('#C2563F', 0.18), 1.6),
    each(range(28), (i) =>
      circle(-135 + i * 10, -13 + (i % 2), 4.4, [colours.coral, '#FF8BA0', colours.green][i % 3] ?? ''),
    ),
  );
};

/** 210 wide, 160 high: water that falls into a green pool. */
export const waterfall = () =>
  draw(
    path('M-92,-8C-96,-70 -76,-128 -44,-146C-16,-160 20,-158 46,-144C78,-126 96,-70 92,-8Z', '#8E8FA3'),
    path('M20,-154C62,-150 98,-80 92,-8H44C60,-60 48,-120 20,-154Z', darker('#8E8FA3', 0.16)),
    path(
      'M-50,-142C-30,-164 30,-164 52,-140C36,-132 26,-142 10,-136C-6,-144 -32,-132 -50,-142Z',
      colours.greenDark,
    ),
    path('M-24,-140C-8,-146 10,-146 24,-140L34,-10H-34Z', '#D5F4F8'),
    line('M-14,-136L-18,-24M-2,-138L-3,-20M11,-136L14,-26', colours.white, 4.4),
    ellipse(0, -12, 104, 22, '#BDEBDD'),
    ellipse(0, -12, 94, 17, '#2BC4A8'),
    each([-26, -12, 2, 16, 28], (x, i) => circle(x, -20 + (i % 2) * 3, 8, colours.white)),
    line('M-66,-8h22M36,-4h30M-14,0h20', faded(colours.white, 0.7), 2.4),
    each([-86, 88], (x) =>
      draw(ellipse(x, -16, 22, 17, colours.greenDark), ellipse(x + 10, -9, 17, 12, colours.green)),
    ),
  );
