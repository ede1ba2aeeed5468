import { hotel, waterVilla } from '#art/kit/buildings';
import { colours, darker, faded, lighter } from '#art/kit/colours';
import { palm, parasol } from '#art/kit/landscape';
import type { Drawing } from '#art/kit/svg';
import { box, circle, draw, each, ellipse, line, path, place, range } from '#art/kit/svg';
import { text } from '#art/kit/text';

import { oldHouse } from './inTown';

// All lodgings stand on (0, 0), are centred on it and about 150 high.

const LIT = '#FFE9AE';

/** 130 wide: floor upon floor. */
export const tower = (paint: string) => hotel(paint);

/** 150 wide: shutters, balconies and a slate roof with dormers. */
export const townhouse = (paint: string) => {
  const wall = lighter(paint, 0.72);
  const window = (x: number, y: number) =>
    draw(
      box(x - 11, y, 5, 21, paint, 1),
      box(x + 6, y, 5, 21, paint, 1),
      box(x - 6, y, 12, 21, LIT, 1),
      line(`M${x},${y}v21`, colours.white, 1.4),
      line(`M${x - 11},${y + 22}h22`, colours.dusk, 2.6),
    );
  return draw(
    path('M-76,-108L-64,-146H64L76,-108Z', colours.slate),
    path('M38,-146H64L76,-108H42Z', darker(colours.slate, 0.14)),
    each([-44, 0, 44], (x) =>
      draw(
        path(`M${x - 12},-112V-130Q${x},-144 ${x + 12},-130V-112Z`, lighter(wall, 0.5)),
        box(x - 6, -130, 12, 17, LIT, 1),
      ),
    ),
    each([-58, 56], (x) => box(x - 5, -158, 10, 16, '#B5654A', 1)),
    box(-72, -110, 144, 110, wall),
    box(44, -110, 28, 110, faded(colours.ink, 0.06)),
    box(-77, -112, 154, 6, lighter(wall, 0.6), 2),
    each([-52, -18, 18, 52], (x) => draw(window(x, -100), window(x, -68))),
    box(-72, -38, 144, 38, darker(paint, 0.12)),
    each([-48, 48], (x) => draw(box(x - 18, -28, 36, 28, LIT, 1), line(`M${x},-28V0`, colours.white, 2))),
    box(-12, -30, 24, 30, colours.navy, 1),
    line('M0,-30V0', lighter(colours.navy, 0.4), 1.4),
    each([-48, 48], (x) =>
      draw(
        path(`M${x - 20},-38H${x + 20}L${x + 25},-26H${x - 25}Z`, colours.white),
        each([-15, -1, 13], (at) => path(`M${x + at},-38h7l${at / 8},12h-7Z`, paint)),
      ),
    ),
    each([-20, 20], (x) => draw(circle(x, -12, 7, colours.greenDark), box(x - 5, -8, 10, 8, '#B5654A', 1))),
  );
};

/** 190 wide: three old houses that have become one. */
export const guesthouse = (paint: string) =>
  draw(
    place(oldHouse(lighter(paint, 0.55), 100), { x: -62 }),
    place(oldHouse(lighter(paint, 0.3), 128), {}),
    place(oldHouse(lighter(paint, 0.7), 108), { x: 62 }),
    box(-92, -40, 184, 12, darker(paint, 0.2), 2),
    text('HOTEL', 0, -30.4, 11, colours.cream, { weight: 700, spacing: 3 }),
  );

/** 220 wide: a grand house with columns, a dome and flags. */
export const grand = (paint: string) => {
  const wall = lighter(paint, 0.86);
  return draw(
    each([-88, 88], (x) =>
      draw(
        line(`M${x},-112V-136`, colours.dusk, 2),
        path(`M${x},-136h18l-5,5.5l5,5.5h-18Z`, paint),
        path(`M${x - 22},-98L${x - 14},-116H${x + 14}L${x + 22},-98Z`, paint),
      ),
    ),
    box(-108, -98, 216, 98, wall),
    box(34, -98, 74, 98, faded(colours.ink, 0.05)),
    path('M-34,-112C-34,-152 34,-152 34,-112Z', paint),
    path('M10,-141C26,-138 34,-128 34,-112H18C18,-124 16,-134 10,-141Z', darker(paint, 0.16)),
    line('M0,-142V-158', colours.amber, 3),
    circle(0, -158, 3.6, colours.yellow),
    box(-40, -114, 80, 114, lighter(wall, 0.5)),
    box(-112, -101, 224, 6, colours.white, 2),
    box(-44, -117, 88, 7, colours.white, 2),
    each([-96, -78, -60, 60, 78, 96], (x) =>
      each([-88, -62, -36], (y) => box(x - 5, y, 10, 17, y < -80 ? LIT : colours.slate, 5)),
    ),
    each([-24, 0, 24], (x) => box(x - 6, -102, 12, 22, LIT, 6)),
    box(-38, -74, 76, 6, paint, 2),
    box(-32, -68, 64, 68, darker(wall, 0.3)),
    each([-34, -13, 13, 34], (x) =>
      draw(box(x - 4, -68, 8, 68, colours.white), box(x + 1, -68, 3, 68, colours.mist)),
    ),
    box(-8, -36, 16, 36, paint, 1),
    path('M-8,0H8L16,8H-16Z', colours.coral),
  );
};

/** 190 wide: a mountain house with a wide roof and geraniums. */
export const chalet = (paint: string) => {
  const wood = '#B5733F';
  return draw(
    box(-70, -40, 140, 40, '#F6EBD9'),
    box(36, -40, 34, 40, faded(colours.ink, 0.06)),
    path('M-70,-40V-84L0,-132L70,-84V-40Z', wood),
    path('M0,-132L70,-84V-40H34V-108Z', darker(wood, 0.1)),
    each(range(7), (i) => line(`M-70,${-46 - i * 7}H70`, faded(colours.bark, 0.12), 1.2)),
    each([-44, -14, 16, 46], (x) =>
      draw(
        box(x - 12, -76, 4.5, 18, paint),
        box(x + 6, -76, 4.5, 18, paint),
        box(x - 7.5, -76, 13.5, 18, LIT, 1),
        line(`M${x - 0.7},-76v18`, colours.white, 1.4),
      ),
    ),
    box(-9, -106, 18, 18, LIT, 1),
    line('M0,-106V-88M-9,-97H9', colours.white, 1.6),
    box(-76, -52, 152, 12, darker(wood, 0.28), 1),
    each(range(15), (i) => circle(-70 + i * 10, -53, 4.6, i % 3 ? colours.coral : colours.green)),
    path('M-98,-70L0,-146L98,-70L90,-62L0,-130L-90,-62Z', '#7A4A2C'),
    path('M-84,-81L0,-146L84,-81L80,-86L0,-150L-80,-86Z', colours.white),
    each([-46, 46], (x) => draw(box(x - 14, -30, 28, 20, LIT, 1), line(`M${x},-30v20`, colours.white, 2))),
    box(-11, -30, 22, 30, darker(wood, 0.35), 1),
  );
};

const lounger = (x: number, colour: string) =>
  place(draw(line('M-14,0V-5H8L18,-15', colours.white, 4), line('M-13,-7H7L16,-16', colour, 4)), { x });

/** 250 wide: low houses under thatch round a pool. */
export const resort = (paint: string) => {
  const thatch = '#CB9650';
  const house = (x: number, width: number, height: number) =>
    draw(
      box(x - width / 2, -height, width, height, '#FFF3DD'),
      box(x + width * 0.2, -height, width * 0.3, height, faded(colours.ink, 0.06)),
      each([-0.27, 0.27], (at) => box(x + at * width - 9, -height + 10, 18, height - 10, colours.aqua, 1)),
      box(x - 7, -height + 12, 14, height - 12, paint, 1),
      path(
        `M${x - width * 0.62},${-height + 5}Q${x - width * 0.3},${-height - 20} ${x - width * 0.16},${-height - 44}H${x + width * 0.16}Q${x + width * 0.3},${-height - 20} ${x + width * 0.62},${-height + 5}Z`,
        thatch,
      ),
      path(
        `M${x + width * 0.05},${-height - 44}H${x + width * 0.16}Q${x + width * 0.3},${-height - 20} ${x + width * 0.62},${-height + 5}H${x + width * 0.2}Z`,
        darker(thatch, 0.12),
      ),
      line(`M${x - width * 0.17},${-height - 44}H${x + width * 0.17}`, darker(thatch, 0.35), 5),
    );
  return draw(
    place(palm(150), { x: -112, y: -6 }),
    place(palm(140, colours.green), { x: 104, y: -6, flip: true }),
    house(-64, 84, 44),
    house(68, 84, 44),
    house(0, 100, 70),
    ellipse(0, 14, 128, 17, '#FFF3DD'),
    ellipse(0, 13, 112, 12, '#45C4DB'),
    line('M-60,11h26M10,16h34M46,9h18', faded(colours.white, 0.7), 2.4),
    place(parasol(52, paint), { x: -98, y: 12 }),
    lounger(-74, paint),
    lounger(92, paint),
  );
};

/** 300 wide, 130 high: an island of palms with a jetty, and houses on stilts at its end. */
export const palmIsland = () =>
  draw(
    ellipse(-30, 2, 132, 17, '#A9EDE4'),
    ellipse(-30, -1, 112, 11, '#FBE7C0'),
    each([-104, -74, -40, -8, 24] as const, (x, i) =>
      place(palm(90 + (i % 3) * 18, i % 2 ? colours.green : colours.greenDark), {
        x,
        y: -4,
        flip: i % 2 === 0,
      }),
    ),
    each([-88, -54, -18, 12], (x) => ellipse(x, -8, 20, 11, colours.greenDark)),
    box(56, -6, 100, 5, '#945819'),
    each([66, 88, 110, 132], (x) => line(`M${x},-4V7`, '#7A4A2C', 3)),
    place(waterVilla(), { x: 122, y: 2, scale: 0.72 }),
  );

/** 240 wide, 130 high: a thatched house on the sand, and a hammock. */
export const beachHouse = (paint: string = colours.coral) =>
  draw(
    place(palm(160), { x: 54, y: 2 }),
    place(palm(150, colours.green), { x: 122, y: 4, flip: true }),
    place(waterVilla(), { x: -46, y: 3, scale: 1.4 }),
    path('M60,-44C74,-14 96,-14 112,-46C98,-26 76,-26 60,-44Z', paint),
    line('M56,-50L62,-44M118,-54L111,-46', colours.dusk, 2),
  );

/** 200 wide, 130 high: a villa with a deck above the water. */
export const stiltHouse = (paint: string = colours.coral) =>
  draw(
    ellipse(0, 8, 128, 9, faded(colours.white, 0.3)),
    each([-96, -60, 62, 98], (x) => line(`M${x},-22V8`, '#7A4A2C', 5)),
    box(-110, -28, 220, 8, '#945819', 2),
    place(waterVilla(), { x: -18, y: 0, scale: 1.6 }),
    place(parasol(54, paint), { x: 86, y: -28 }),
    place(draw(line('M-14,0V-5H8L18,-15', colours.white, 4), line('M-13,-7H7L16,-16', paint, 4)), {
      x: 70,
      y: -28,
      scale: 1.1,
    }),
    line('M-96,-28V14M-82,-28V14M-96,-14H-82M-96,-2H-82M-96,9H-82', colours.cream, 2.6),
  );

export type Lodging = (paint: string) => Drawing;
