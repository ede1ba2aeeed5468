import { colours, darker, faded, lighter } from '#art/kit/colours';
import { parasol } from '#art/kit/landscape';
import type { Drawing } from '#art/kit/svg';
import { box, circle, clip, draw, each, ellipse, line, path, place, roundedBox } from '#art/kit/svg';

/** Paints what one sees out of a window of this size. */
export type View = (width: number, height: number) => Drawing;

const WOOD = '#945819';

// All furniture stands on (0, 0) and is centred on it.

const window = (width: number, height: number, view: View, bars = 1) =>
  draw(
    box(-width / 2 - 6, -height - 6, width + 12, height + 12, colours.white, 4),
    place(clip(roundedBox(0, 0, width, height, 2), view(width, height)), { x: -width / 2, y: -height }),
    each(
      Array.from({ length: bars }, (_, i) => -width / 2 + ((i + 1) * width) / (bars + 1)),
      (x) => line(`M${x},${-height}V0`, colours.white, 4),
    ),
  );

const bed = (cloth: string, width = 220) =>
  draw(
    box(-width / 2, -130, width, 84, WOOD, 10),
    box(-width / 2 + 6, -66, width - 12, 46, colours.white, 8),
    each([-1, 1], (side) => box((side * width) / 4 - 40, -92, 80, 34, colours.snow, 12)),
    box(-width / 2 + 4, -52, width - 8, 42, cloth, 6),
    box(-width / 2 + 4, -52, width - 8, 9, lighter(cloth, 0.3), 4),
    each([-width / 2 + 18, width / 2 - 26], (x) => box(x, -14, 8, 14, '#7A4A2C')),
  );

const lamp = draw(
  box(-20, -60, 40, 60, '#B98248', 4),
  line('M0,-60V-82', colours.brown, 4),
  circle(0, -92, 34, faded(colours.straw, 0.35)),
  path('M-12,-106H12L20,-80H-20Z', colours.straw),
);

const plant = draw(
  path(
    'M0,-34C-30,-50 -34,-80 -28,-96C-12,-84 -4,-60 0,-34C2,-64 12,-92 30,-102C34,-80 20,-48 0,-34Z',
    colours.greenDark,
  ),
  path('M0,-34C-4,-70 -4,-100 4,-118C12,-96 10,-60 0,-34Z', colours.green),
  path('M-17,-38H17L12,0H-12Z', colours.white),
  path('M4,-38H17L12,0H4Z', colours.mist),
);

const sofa = (cloth: string) =>
  draw(
    box(-78, -66, 156, 50, darker(cloth, 0.12), 14),
    box(-66, -38, 132, 26, cloth, 8),
    line('M0,-38V-14', darker(cloth, 0.2), 2),
    each([-80, 80], (x) => box(x - 13, -50, 26, 42, cloth, 11)),
    place(box(-15, -15, 30, 30, colours.yellow, 6), { x: -46, y: -46, rotate: -10 }),
    place(box(-14, -14, 28, 28, colours.white, 6), { x: 44, y: -45, rotate: 12 }),
    each([-66, 58], (x) => box(x, -10, 8, 10, '#7A4A2C')),
  );

/** 340 wide, 225 high: a bed beside a small window. */
export const bedroom = (cloth: string, view: View) =>
  draw(
    place(window(112, 58, view), { x: -104, y: -136 }),
    place(lamp, { x: -138 }),
    ellipse(20, 8, 170, 16, lighter(cloth, 0.6)),
    place(bed(cloth), { x: 20, y: 2 }),
  );

/** 380 wide, 200 high: a sofa and a bed before a wall of glass. */
export const suite = (cloth: string, view: View) =>
  draw(
    place(window(330, 158, view, 2), { y: -34 }),
    each([-1, 1], (side) =>
      draw(
        path(
          `M${side * 188},-204H${side * 140}C${side * 142},-130 ${side * 158},-80 ${side * 154},-8H${side * 188}Z`,
          lighter(cloth, 0.5),
        ),
        line(
          `M${side * 172},-200C${side * 172},-130 ${side * 174},-70 ${side * 172},-12`,
          lighter(cloth, 0.3),
          3,
        ),
      ),
    ),
    ellipse(-60, 14, 118, 13, lighter(cloth, 0.72)),
    place(bed(colours.steel, 150), { x: 92, y: 2, scale: 0.92 }),
    place(sofa(cloth), { x: -74, y: 10 }),
    place(
      draw(
        ellipse(0, -22, 34, 6, '#D9A55F'),
        line('M0,-20V0M-12,0H12', WOOD, 4),
        circle(-6, -28, 6, colours.coral),
      ),
      { x: -66, y: 34 },
    ),
  );

/** 380 wide, 200 high: a bed before a wall of glass. */
export const viewRoom = (cloth: string, view: View) =>
  draw(
    place(window(350, 162, view, 2), { y: -32 }),
    ellipse(0, 12, 170, 15, lighter(cloth, 0.6)),
    place(bed(cloth, 210), { x: 24, y: 6, scale: 0.94 }),
    place(lamp, { x: -128, y: 4, scale: 0.9 }),
  );

/** 400 wide, 230 high: a pool and a chair to lie in, above the view. */
export const terrace = (cloth: string, view: View) =>
  draw(
    place(clip('M0,0H600V260H0Z', view(600, 260)), { x: -300, y: -290 }),
    box(-300, -62, 600, 130, '#E3BC86'),
    each([-42, -20, 6, 34], (y) => line(`M-300,${y}H300`, darker('#E3BC86', 0.1), 2)),
    path('M-220,-54H40L74,4H-250Z', colours.white),
    path('M-212,-48H34L60,-2H-236Z', '#45C4DB'),
    line('M-170,-34h40M-90,-18h52M-10,-36h26', faded(colours.white, 0.7), 3),
    line('M86,20V-14H150L186,-66M100,-14V20M160,-26V20', colours.white, 6),
    line('M88,-19H149L183,-68', cloth, 9),
    place(parasol(190, cloth), { x: 196, y: 24 }),
    place(plant, { x: -176, y: 38 }),
  );

/** 380 wide, 220 high: a bed under a net, open to the view. */
export const villa = (cloth: string, view: View) =>
  draw(
    place(clip('M0,0H380V178H0Z', view(380, 178)), { x: -190, y: -206 }),
    path('M-200,-214H200V-196H-200Z', '#B98248'),
    each([-184, 184], (x) => box(x - 8, -200, 16, 200, '#B98248')),
    box(-190, -30, 380, 30, '#E3BC86'),
    each([-118, -40, 40, 118], (x) => line(`M${x},-30V0`, darker('#E3BC86', 0.12), 2)),
    place(plant, { x: -150, y: 4 }),
    place(bed(cloth, 190), { x: 10, y: 8 }),
    line('M-92,8V-178H112V8', '#7A4A2C', 6),
    path('M-92,-180H-34C-40,-130 -62,-84 -84,-66L-74,4H-102Z', faded(colours.white, 0.88)),
    path('M112,-180H54C60,-130 82,-84 104,-66L94,4H122Z', faded(colours.white, 0.88)),
    line('M-74,-174C-72,-130 -82,-96 -88,-70M94,-174C92,-130 102,-96 108,-70', colours.mist, 2),
    path('M-96,-184H116V-170C80,-150 50,-166 10,-158C-30,-166 -60,-150 -96,-170Z', colours.white),
  );

/** 360 wide, 190 high: a tub below a window. */
export const bathroom = (cloth: string, view: View) =>
  draw(
    place(window(150, 84, view), { x: 10, y: -106 }),
    place(plant, { x: -140 }),
    ellipse(10, 6, 150, 12, lighter(cloth, 0.6)),
    line('M106,-62V-100C106,-114 84,-114 84,-100', colours.amber, 6),
    each([-60, 80], (x) => circle(x, -4, 8, colours.amber)),
    path('M-106,-74H126C124,-24 104,-6 76,-6H-56C-84,-6 -104,-24 -106,-74Z', colours.white),
    path('M60,-74H126C124,-24 104,-6 76,-6H30C54,-20 62,-44 60,-74Z', colours.fog),
    each(
      [
        [-70, 15],
        [-46, 20],
        [-18, 16],
        [8, 21],
        [36, 15],
        [58, 12],
      ] as const,
      ([x, r]) => circle(x, -78, r, colours.snow),
    ),
    box(-114, -80, 248, 11, colours.white, 5.5),
    path('M-92,-80H-62V-34H-92Z', cloth),
    line('M-92,-44H-62', lighter(cloth, 0.5), 4),
  );
