import { cast } from '#art/kit/cast';
import { colours, darker, faded, lighter } from '#art/kit/colours';
import { headAndShoulders } from '#art/kit/person';
import type { Drawing } from '#art/kit/svg';
import { box, circle, draw, each, ellipse, line, path, place, range } from '#art/kit/svg';
import { text } from '#art/kit/text';

// Everything stands on (0, 0) and is centred on it.

const LIT = '#FFE9AE';

/** Stripes of cloth over a shop or a stall, hanging down from a height. */
const awning = (width: number, top: number, drop: number, cloth: string) => {
  const stripes = Math.round(width / 15 / 2) * 2 + 1;
  const step = width / stripes;
  return each(range(stripes), (i) => {
    const x = -width / 2 + i * step;
    const lean = ((i - (stripes - 1) / 2) / stripes) * 14;
    return path(
      `M${x},${top}h${step}l${lean + 1},${drop}a${step / 2},${step / 2} 0 0 1 ${-step - 1.4},0Z`,
      i % 2 ? colours.white : cloth,
    );
  });
};

/** 62 wide and as high as asked for, with a gable and shutters. */
export const oldHouse = (paint: string, height = 130) => {
  const roof = '#C2563F';
  const rows = Math.floor((height - 44) / 30);
  return draw(
    path(`M-34,${-height}L0,${-height - 36}L34,${-height}Z`, roof),
    path(`M0,${-height - 36}L34,${-height}H10Z`, darker(roof, 0.14)),
    box(-31, -height, 62, height, paint),
    box(16, -height, 15, height, faded(colours.ink, 0.07)),
    path(`M-27,${-height}L0,${-height - 27}L27,${-height}Z`, paint),
    circle(0, -height - 9, 5, colours.dusk),
    each(range(rows), (row) =>
      each([-14, 14], (x) => {
        const y = -height + 10 + row * 30;
        return draw(
          box(x - 10, y, 4, 17, darker(paint, 0.4)),
          box(x + 6, y, 4, 17, darker(paint, 0.4)),
          box(x - 6, y, 12, 17, (row + x) % 3 ? colours.cream : LIT, 1),
          line(`M${x - 7},${y + 19}h14`, row % 2 ? colours.coral : colours.green, 3.6),
        );
      }),
    ),
    box(-20, -26, 16, 26, darker(paint, 0.5), 2),
    box(4, -24, 20, 14, LIT, 1),
  );
};

/** 40 wide, 104 high. */
export const streetLamp = () =>
  draw(
    line('M0,0V-84', colours.dusk, 3.6),
    circle(0, -92, 20, faded(colours.straw, 0.3)),
    path('M-6,-84H6L9,-100H-9Z', colours.straw),
    path('M-10,-100L0,-108L10,-100Z', colours.dusk),
  );

/** 116 wide, 124 high: fruit in crates below an awning, and who sells it. */
export const stall = (cloth: string, goods: readonly string[]) =>
  draw(
    line('M-50,0V-96M50,0V-96', colours.brown, 4),
    place(headAndShoulders(cloth === colours.coral ? cast.lakshmi : cast.gopal, 66), { y: -68, scale: 0.62 }),
    each([-36, -12, 12, 36], (x, crate) =>
      each(range(7), (i) =>
        circle(
          x - 9 + (i % 4) * 6 + (i > 3 ? 3 : 0),
          -40 - (i > 3 ? 6 : 0),
          4.6,
          goods[crate % goods.length] ?? '',
        ),
      ),
    ),
    each([-36, -12, 12, 36], (x) =>
      draw(box(x - 12, -38, 23, 13, '#D9A55F', 1), line(`M${x - 11},-32h21`, '#B98248', 1.6)),
    ),
    box(-54, -26, 108, 26, '#B98248', 2),
    each(range(8), (i) => line(`M${-47 + i * 13.4},-23V-2`, '#945819', 1.8)),
    awning(124, -118, 30, cloth),
    box(-62, -122, 124, 6, darker(cloth, 0.2), 2),
  );

/** 96 wide, 74 high: a laid table for two. */
const cafeTable = (cloth: string) =>
  draw(
    each([-1, 1], (side) =>
      draw(
        line(`M${side * 34},0V-26H${side * 52}V0M${side * 52},-26L${side * 57},-58`, '#7A4A2C', 4),
        box(side * 43 - 11, -30, 22, 5, colours.coral, 2),
      ),
    ),
    line('M0,0V-40M-12,0H12', colours.dusk, 4),
    path('M-30,-46H30L35,-22C22,-16 8,-26 0,-20C-8,-26 -22,-16 -35,-22Z', cloth),
    ellipse(0, -46, 31, 5, lighter(cloth, 0.5)),
    each([-17, 17], (x) =>
      draw(
        line(`M${x},-47V-55`, colours.white, 1.8),
        path(`M${x - 4},-66H${x + 4}C${x + 5},-54 ${x - 5},-54 ${x - 4},-66Z`, colours.crimson),
      ),
    ),
    box(-3, -62, 6, 15, colours.cream, 1),
    path('M0,-70C4,-65 3,-62 0,-62C-3,-62 -4,-65 0,-70Z', colours.yellow),
  );

/** 250 wide, 150 high: tables in front of a restaurant. */
export const restaurant = (cloth: string, sign = 'BISTRO') =>
  draw(
    box(-112, -150, 224, 150, lighter(cloth, 0.82)),
    box(-112, -150, 224, 32, darker(cloth, 0.28)),
    text(sign, 0, -126, 24, colours.cream, { weight: 700, spacing: 5 }),
    each([-66, 66], (x) =>
      draw(box(x - 36, -92, 72, 78, LIT, 2), line(`M${x},-92V-14M${x - 36},-58h72`, colours.white, 3)),
    ),
    box(-18, -90, 36, 90, darker(cloth, 0.36), 2),
    box(-12, -82, 24, 46, LIT, 1),
    awning(232, -118, 26, cloth),
    each([-74, 74], (x) => place(cafeTable(colours.white), { x, y: 14, scale: 1.12 })),
    each([-124, 124], (x) =>
      draw(
        circle(x, -32, 15, colours.greenDark),
        circle(x, -50, 10, colours.green),
        box(x - 10, -18, 20, 22, '#B5654A', 2),
      ),
    ),
  );

/** 190 wide, 190 high: what is sold here hangs above the door. */
export const shopFront = (cloth: string, wall: string, sign: Drawing) =>
  draw(
    path('M-96,-158L-86,-182H86L96,-158Z', colours.slate),
    path('M40,-182H86L96,-158H44Z', darker(colours.slate, 0.14)),
    box(-90, -160, 180, 160, wall),
    box(-96, -162, 192, 7, lighter(wall, 0.6), 2),
    each([-60, 60], (x) =>
      draw(box(x - 15, -146, 30, 28, colours.aqua, 2), line(`M${x},-146v28`, colours.white, 2.6)),
    ),
    box(-80, -74, 100, 64, '#D9F4FB', 2),
    box(32, -78, 42, 78, darker(cloth, 0.3), 2),
    box(38, -70, 30, 44, '#D9F4FB', 1),
    each([-58, -30, -2], (x, i) =>
      draw(
        box(x - 9, -36 - i * 4, 18, 24 + i * 4, [colours.coral, colours.violet, colours.amber][i] ?? '', 3),
        line(`M${x - 4},${-36 - i * 4}q4,-9 8,0`, colours.dusk, 2),
      ),
    ),
    box(-84, -12, 108, 12, darker(cloth, 0.16), 1),
    awning(186, -112, 32, cloth),
    circle(0, -138, 31, darker(cloth, 0.2)),
    circle(0, -138, 27, colours.white),
    place(sign, { y: -138 }),
  );
