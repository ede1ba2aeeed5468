import { colours, darker, faded, lighter } from '#art/kit/colours';
import { coconutDrink } from '#art/kit/objects';
import { randomFrom } from '#art/kit/shapes';
import type { Drawing } from '#art/kit/svg';
import { box, circle, draw, each, ellipse, line, path, place, range } from '#art/kit/svg';

// Seen from above, around (0, 0), on plates about 220 across.

const plate = (rim: string = colours.white) =>
  draw(
    circle(5, 8, 112, faded(colours.ink, 0.14)),
    circle(0, 0, 110, rim),
    circle(0, 0, 90, darker(rim, 0.05)),
  );

const spots = (count: number, reach: number, seed: number) => {
  const random = randomFrom(seed);
  return range(count).map((i) => {
    const angle = i * 2.4 + random(0, 0.6);
    const distance = reach * Math.sqrt((i + 0.6) / count);
    return { x: Math.cos(angle) * distance, y: Math.sin(angle) * distance, rotate: random(0, 180) };
  });
};

export const curry = (sauce: string): Drawing =>
  draw(
    plate(),
    circle(0, 0, 84, sauce),
    circle(-6, -8, 72, lighter(sauce, 0.18)),
    each(spots(16, 62, 5), (spot, i) =>
      place(
        [
          circle(0, 0, 9, colours.coral),
          ellipse(0, 0, 13, 6, colours.green),
          ellipse(0, 0, 11, 8, colours.cream),
        ][i % 3] ?? '',
        spot,
      ),
    ),
    place(coconutDrink(), { x: 128, y: -70 }),
  );

export const pizza = (): Drawing =>
  draw(
    circle(5, 8, 118, faded(colours.ink, 0.14)),
    circle(0, 0, 116, '#B98248'),
    circle(0, 0, 104, '#E3A653'),
    circle(0, 0, 90, colours.coral),
    circle(0, 0, 86, '#FBD56F'),
    each(spots(15, 72, 8), (spot, i) =>
      place(
        [
          draw(circle(0, 0, 13, '#D8442F'), circle(-3, -3, 4, '#E97A5F')),
          ellipse(0, 0, 12, 6, colours.greenDark),
          circle(0, 0, 9, colours.white),
        ][i % 3] ?? '',
        spot,
      ),
    ),
    each([0, 45, 90, 135], (angle) =>
      place(line('M-104,0H104', darker('#E3A653', 0.18), 2.4), { rotate: angle + 12 }),
    ),
  );

export const noodles = (): Drawing =>
  draw(
    circle(5, 8, 112, faded(colours.ink, 0.14)),
    circle(0, 0, 110, colours.indigo),
    circle(0, 0, 98, colours.white),
    circle(0, 0, 90, '#E8A040'),
    each(range(9), (i) =>
      line(
        `M-66,${-44 + i * 9}c22,${i % 2 ? 14 : -14} 44,${i % 2 ? -14 : 14} 66,0s44,${i % 2 ? 14 : -14} 60,2`,
        '#FCE7A6',
        5.4,
      ),
    ),
    place(draw(ellipse(0, 0, 25, 20, colours.white), circle(2, 0, 11, colours.amber)), {
      x: -34,
      y: 34,
      rotate: -20,
    }),
    place(draw(ellipse(0, 0, 25, 20, colours.white), circle(2, 0, 11, colours.amber)), {
      x: -2,
      y: 48,
      rotate: 14,
    }),
    each(spots(9, 30, 3), (spot) =>
      place(circle(0, 0, 6, 'none', { stroke: colours.greenDark, 'stroke-width': 3.4 }), {
        ...spot,
        x: spot.x + 40,
        y: spot.y - 34,
      }),
    ),
    line('M70,-130L-30,118M92,-124L-6,126', '#7A4A2C', 8),
  );

export const thali = (): Drawing => {
  const bowl = (x: number, y: number, content: string) =>
    draw(circle(x, y, 27, colours.amber), circle(x, y, 23, colours.straw), circle(x, y, 20, content));
  return draw(
    path('M-168,6C-120,-98 80,-112 172,-30C150,84 -90,112 -168,6Z', faded(colours.ink, 0.14), {
      transform: 'translate(5 8)',
    }),
    path('M-168,6C-120,-98 80,-112 172,-30C150,84 -90,112 -168,6Z', colours.greenDark),
    path('M-168,6C-120,-98 80,-112 172,-30C60,-34 -80,-14 -168,6Z', colours.green),
    each(range(9), (i) =>
      line(
        `M${-110 + i * 30},${-2 - i * 3}l18,-44M${-110 + i * 30},${-2 - i * 3}l26,40`,
        faded(colours.pine, 0.22),
        2,
      ),
    ),
    line('M-164,6C-80,-14 60,-34 168,-30', lighter(colours.green, 0.4), 3.4),
    ellipse(-2, 8, 48, 36, colours.white),
    ellipse(-8, 0, 34, 23, colours.snow),
    bowl(-78, -28, '#E8892B'),
    bowl(-14, -58, colours.coral),
    bowl(54, -56, '#7BB661'),
    bowl(88, 4, colours.yellow),
    circle(-76, 36, 24, '#E3B26A'),
    circle(-78, 34, 15, '#EDC687'),
    path('M46,34L84,40L58,64Z', '#D9914A'),
  );
};

export const breakfast = (): Drawing => {
  const croissant = draw(
    path(
      'M-62,34C-70,-20 -30,-46 0,-46C30,-46 70,-20 62,34C54,30 46,18 36,8C20,-6 -20,-6 -36,8C-46,18 -54,30 -62,34Z',
      '#D98E3F',
    ),
    path('M-62,34C-70,-20 -30,-46 0,-46C22,-46 48,-34 58,-8C30,-32 -34,-30 -62,34Z', '#EFB262'),
    line('M-46,-12L-32,8M-24,-34L-16,-2M6,-42L6,-3M34,-30L24,2M54,-4L42,14', '#B56E2B', 4),
  );
  return draw(
    place(draw(plate(), place(croissant, { y: 6, scale: 1.06 })), { x: -64 }),
    place(
      draw(
        circle(4, 6, 62, faded(colours.ink, 0.14)),
        circle(0, 0, 60, colours.white),
        line('M34,-28L58,-50', colours.steel, 12),
        circle(0, 0, 44, colours.steel),
        circle(0, 0, 39, colours.white),
        circle(0, 0, 34, '#8A5633'),
        path('M0,20C-26,2 -14,-16 0,-5C14,-16 26,2 0,20Z', '#F0D3AC'),
      ),
      { x: 106, y: -30 },
    ),
    place(draw(circle(0, 0, 24, colours.coral), circle(0, 0, 17, '#F7788A'), circle(-4, -4, 5, '#FBB3BE')), {
      x: 92,
      y: 66,
    }),
  );
};

export const chocolates = (): Drawing => {
  const praline = (paint: string, icing: string) =>
    draw(
      circle(2, 3, 19, faded(colours.ink, 0.2)),
      circle(0, 0, 19, paint),
      line('M-11,-5q5,-7 10,0t11,0M-10,5q5,-7 10,0t10,0', icing, 3),
    );
  return draw(
    plate(),
    place(
      draw(
        box(-56, -42, 112, 62, '#6B3A1F', 5),
        each(range(8), (i) =>
          draw(
            box(-51 + (i % 4) * 26, -37 + (i >> 2) * 27, 23, 24, '#7F4A2A', 3),
            line(`M${-48 + (i % 4) * 26},${-34 + (i >> 2) * 27}h14`, '#A06A45', 2.6),
          ),
        ),
      ),
      { x: -8, y: -18, rotate: -14 },
    ),
    each(
      [
        [-50, 44],
        [-4, 54],
        [42, 38],
        [62, -4],
      ] as const,
      ([x, y], i) =>
        place(praline(i % 2 ? '#F3DFC2' : '#5A2F19', i % 2 ? '#8A5633' : colours.cream), { x, y }),
    ),
    each(
      [
        [-66, -6],
        [50, -52],
        [20, 74],
      ] as const,
      ([x, y]) => place(ellipse(0, 0, 8, 6, '#C98F55'), { x, y, rotate: 30 }),
    ),
  );
};

export const skewers = (): Drawing =>
  draw(
    plate('#FFF1DA'),
    place(
      draw(
        ellipse(0, 0, 58, 42, '#E8BE83'),
        each(spots(8, 40, 4), (spot) => place(ellipse(0, 0, 7, 4, '#C78F4D'), { ...spot, y: spot.y * 0.7 })),
      ),
      { x: -26, y: -34, rotate: -16 },
    ),
    each([-4, 28, 58], (y) =>
      place(
        draw(
          line('M-98,0H98', '#B98248', 4),
          each(range(6), (i) =>
            box(
              -62 + i * 21,
              -12,
              19,
              24,
              ['#9A5430', colours.coral, '#9A5430', colours.green][i % 4] ?? '',
              6,
            ),
          ),
        ),
        { x: 6, y, rotate: -12 },
      ),
    ),
    draw(circle(62, -48, 26, colours.white), circle(62, -48, 20, colours.straw)),
  );

/** A dish on a striped cloth. */
export const served = (dish: Drawing, cloth: string, width: number, height: number) =>
  draw(
    box(0, 0, width, height, cloth),
    each(range(Math.ceil(width / 40)), (i) => box(i * 40, 0, 14, height, faded(colours.white, 0.35))),
    place(dish, {
      x: width / 2,
      y: height / 2,
      scale: Math.min(width / 330, height / 290),
    }),
  );
