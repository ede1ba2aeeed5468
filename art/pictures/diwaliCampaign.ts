import { colours, darker, faded, lighter } from '#art/kit/colours';
import { stars } from '#art/kit/landscape';
import { trophy } from '#art/kit/objects';
import { solid } from '#art/kit/shading';
import { sparkle } from '#art/kit/shapes';
import {
  box,
  circle,
  draw,
  each,
  glow,
  gradient,
  line,
  path,
  place,
  range,
  type Drawing,
} from '#art/kit/svg';
import { text } from '#art/kit/text';
import { shownAt, type PictureTable } from '#art/picture';

const MARIGOLDS = ['#FF9A2E', colours.yellow] as const;

/** A clay lamp, 60 wide, standing on (0, 0). */
const lamp = () =>
  draw(
    circle(0, -34, 34, glow('#FFD76AAA', '#FFD76A00')),
    path('M0,-52 C9,-38 9,-26 0,-22 C-9,-26 -9,-38 0,-52 Z', '#FF9A2E'),
    path('M0,-42 C5,-34 5,-27 0,-24 C-5,-27 -5,-34 0,-42 Z', colours.cream),
    solid('M-30,-22 C-26,-2 -14,0 0,0 C14,0 26,-2 30,-22 C14,-17 -14,-17 -30,-22 Z', '#C4532F', { depth: 4 }),
    line('M-20,-12 Q0,-6 20,-12', colours.yellow, 2.4, { 'stroke-dasharray': '0.5 5' }),
  );

const marigold = (x: number, y: number, r: number, colour: string) =>
  draw(
    circle(x, y, r, colour),
    each(range(8), (i) =>
      circle(
        x + Math.cos(i * 0.785) * r * 0.72,
        y + Math.sin(i * 0.785) * r * 0.72,
        r * 0.36,
        lighter(colour, 0.16),
      ),
    ),
    circle(x, y, r * 0.42, darker(colour, 0.12)),
  );

/** Blossoms on a string that sags between two nails. */
const garland = (from: number, to: number, sag: number) => {
  const count = Math.round((to - from) / 8);
  return each(range(count + 1), (i) => {
    const share = i / count;
    return marigold(from + (to - from) * share, 4 + 4 * sag * share * (1 - share), 5, MARIGOLDS[i % 2] ?? '');
  });
};

const lantern = (x: number, drop: number, colour: string) =>
  place(
    draw(
      line(`M0,${-drop} V-16`, faded(colours.straw, 0.7), 1.4),
      circle(0, 0, 32, glow(faded(colour, 0.5), faded(colour, 0))),
      path('M-9,-16 H9 L16,0 L9,14 H-9 L-16,0 Z', colour),
      path('M-3,-16 H3 L6,0 L3,14 H-3 L-6,0 Z', lighter(colour, 0.5)),
      box(-10, -19, 20, 4, colours.yellow, 2),
      box(-10, 13, 20, 4, colours.yellow, 2),
      line('M-6,18 v10 M0,18 v13 M6,18 v10', colours.yellow, 1.8),
    ),
    { x, y: drop },
  );

const firework = (x: number, y: number, r: number, colour: string) =>
  each(range(12), (i) =>
    place(
      draw(line(`M0,${-r * 0.35} V${-r * 0.78}`, colour, 1.8), circle(0, -r, 1.6, lighter(colour, 0.4))),
      {
        x,
        y,
        rotate: i * 30,
      },
    ),
  );

/** Half a floor pattern of coloured powder around (0, 0). */
const rangoli = () =>
  each(
    [
      [64, '#F3205F', 16],
      [46, colours.yellow, 12],
      [28, colours.green, 8],
    ] as const,
    ([r, colour, petals]) =>
      each(range(petals), (i) =>
        place(
          path(
            `M0,0 C${r * 0.24},${-r * 0.5} ${r * 0.16},${-r * 0.86} 0,${-r} C${-r * 0.16},${-r * 0.86} ${-r * 0.24},${-r * 0.5} 0,0 Z`,
            colour,
          ),
          {
            rotate: (i * 360) / petals,
          },
        ),
      ),
  );

const ribbon = (title: string) =>
  place(
    draw(
      path('M-98,8 H-70 V32 H-98 L-89,20 Z M98,8 H70 V32 H98 L89,20 Z', '#B01450'),
      path('M-80,26 V32 L-70,26 Z M80,26 V32 L70,26 Z', '#6E0A36'),
      box(-80, 0, 160, 26, '#F3205F', 3),
      text(title, 0, 19, 18, colours.white, { weight: 900, spacing: 1.6 }),
    ),
    { x: 180, y: 156 },
  );

const leaderboard = (): Drawing =>
  draw(
    box(0, 0, 360, 210, gradient('#2A0849', '#88109B')),
    stars(360, 130, 32, 4),
    firework(70, 92, 26, colours.yellow),
    firework(276, 72, 26, '#FF7FB0'),
    firework(112, 56, 15, colours.mintDeep),
    circle(180, 108, 110, glow('#FFC93366', '#FFC93300')),
    each(range(16), (i) =>
      place(
        path(
          'M-6,-44 L-11,-118 H11 L6,-44 Z',
          gradient(faded(colours.yellow, 0), faded(colours.yellow, 0.26)),
        ),
        {
          x: 180,
          y: 112,
          rotate: i * 22.5,
        },
      ),
    ),
    path('M0,178 Q180,150 360,178 V210 H0 Z', '#520F95'),
    place(rangoli(), { x: 180, y: 172, scale: 1.16 }),
    place(trophy(), { x: 180, y: 104, scale: 1.2 }),
    ribbon('LEADERBOARD'),
    garland(-6, 90, 26),
    garland(90, 270, 16),
    garland(270, 366, 26),
    lantern(36, 62, '#F3205F'),
    lantern(324, 62, '#F3205F'),
    each([28, 68, 292, 332], (x, i) => place(lamp(), { x, y: i % 3 ? 198 : 205, scale: 0.66 })),
    sparkle(140, 84, 6, colours.cream),
    sparkle(224, 98, 5, colours.cream),
  );

/** The face of the timer, in whose middle the app writes the number of coins found. */
const timerFace = () =>
  draw(
    circle(42, 42, 42, gradient('#A3189F', '#450880')),
    each(range(17), (i) =>
      place(path('M0,-26 C3,-29 3,-32 0,-35 C-3,-32 -3,-29 0,-26 Z', i % 2 ? colours.yellow : '#FF9A2E'), {
        x: 42,
        y: 42,
        rotate: i * 18 - 144,
      }),
    ),
    circle(42, 42, 24.5, '#380F60'),
    place(lamp(), { x: 42, y: 75, scale: 0.32 }),
  );

export const pictures: PictureTable = {
  'leaderboard.png': shownAt(360, 210, 2, leaderboard),
  'timerBg.png': shownAt(84, 84, 3, timerFace),
};
