import { atAllDensities } from '#art/atAllDensities';
import { brandMark, logo, wordmark } from '#art/kit/brand';
import { house } from '#art/kit/buildings';
import { colours, darker, faded } from '#art/kit/colours';
import { thumbLine } from '#art/kit/hand';
import { beach, cloud, mountain, parasol, sea, sky, sun } from '#art/kit/landscape';
import { mascot, mascotHead } from '#art/kit/mascot';
import { coin, globe, map, rupee } from '#art/kit/objects';
import { taxCard } from '#art/kit/papers';
import { solid } from '#art/kit/shading';
import { cross, plus, speechBubble } from '#art/kit/shapes';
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
  type Drawing,
} from '#art/kit/svg';
import { text } from '#art/kit/text';
import type { Picture, PictureTable } from '#art/picture';

const icon = (size: number, content: () => Drawing, height = size) => atAllDensities(size, height, content);

const logoPicture = (...paints: Parameters<typeof logo>): Picture => ({
  width: 450,
  height: 108,
  draw: () => place(logo(...paints), { x: 3, y: 50 }),
});

const stackedLogo = (ink: string) =>
  draw(place(brandMark(), { y: -34, scale: 1.18 }), place(wordmark(ink), { x: -94, y: 74, scale: 0.576 }));

const badge = (colour: string, glyph: Drawing) => draw(circle(0, 0, 20, colour), glyph);

const thumbDown = (drawing: Drawing) => place(drawing, { rotate: 180, flip: true });

const placeholder = () =>
  draw(
    sky(240, 240, 'dawn'),
    sun(170, 74, 22),
    place(cloud(), { x: 70, y: 80, scale: 0.7 }),
    place(mountain(170, 110, colours.aqua), { x: 70, y: 160 }),
    place(mountain(150, 84, '#79B4BE'), { x: 170, y: 160 }),
    sea(240, 156, 240),
    beach(240, 204, 240),
  );

export const pictures: PictureTable = {
  'logo_new.png': logoPicture(),
  'logo-dev.png': {
    width: 540,
    height: 108,
    draw: () =>
      draw(
        place(logo(), { x: 3, y: 50 }),
        box(458, 24, 78, 38, colours.violet, 10),
        text('DEV', 497, 51, 25, colours.white, { weight: 900, spacing: 1 }),
      ),
  },
  'quilmora-white-logo.png': logoPicture(colours.white, colours.white, colours.white),
  'quilmora-black-logo.png': logoPicture(colours.night, colours.night, colours.night),
  'splash-icon.png': {
    width: 300,
    height: 300,
    draw: () => place(brandMark(), { x: 144, y: 146, scale: 2.6 }),
  },
  'login-logo.png': {
    width: 420,
    height: 400,
    draw: () => place(stackedLogo(colours.pine), { x: 210, y: 186, scale: 2 }),
  },
  'wordmark.png': {
    width: 240,
    height: 240,
    draw: () =>
      draw(
        box(0, 0, 240, 240, colours.mintPale),
        place(stackedLogo(colours.pine), { x: 120, y: 112, scale: 1.15 }),
      ),
  },
  'notification.png': icon(24, () =>
    place(brandMark(colours.white, colours.white), { x: -0.6, y: -0.6, scale: 0.21 }),
  ),
  'default-user.png': {
    width: 150,
    height: 150,
    draw: () =>
      draw(
        circle(75, 75, 75, colours.mint),
        clip(
          disc(75, 75, 75),
          ellipse(75, 146, 48, 46, colours.greenDark),
          box(64, 80, 22, 30, darker('#E3AC7C', 0.12), 9),
          ellipse(75, 64, 24, 28, '#E3AC7C'),
          path(
            'M49,66 C42,22 108,22 101,66 C98,52 92,46 84,44 C74,52 58,50 53,52 C50,56 50,60 49,66 Z',
            colours.ink,
          ),
        ),
      ),
  },
  'forex-partner.png': {
    width: 138,
    height: 138,
    draw: () =>
      draw(
        box(0, 0, 138, 138, colours.navy),
        line('M30,58 A42,42 0 0 1 104,46 M108,80 A42,42 0 0 1 34,92', colours.mintDeep, 7),
        path('M110,28 L108,54 L86,42 Z M28,110 L30,84 L52,96 Z', colours.mintDeep),
        place(coin(rupee(40, '#C77C00')), { x: 69, y: 69, scale: 0.56 }),
      ),
  },
  'left-arrow.png': icon(30, () => line('M9,0 H-9 M-2,-7.5 L-9.5,0 L-2,7.5', colours.ink, 2.4), 24),
  'drop-down-arrow.png': icon(16, () => line('M-5,-2.5 L0,2.5 L5,-2.5', colours.ink, 2.2)),
  'right-vector.png': icon(16, () => line('M-2.5,-5 L2.5,0 L-2.5,5', colours.ink, 2.2)),
  'cancel.png': icon(24, () => cross(21, colours.dusk, 2.4)),
  'close.png': icon(24, () =>
    draw(circle(0, 0, 11.5, faded(colours.ink, 0.12)), cross(14, colours.ink, 2.2)),
  ),
  'info.png': icon(24, () =>
    draw(
      circle(0, 0, 10.5, colours.indigo),
      circle(0, -4.6, 1.5, colours.white),
      line('M0,-0.6 V5.2', colours.white, 2.6),
    ),
  ),
  'plus.png': icon(32, () => draw(circle(0, 0, 15, colours.mintPale), plus(14, colours.green, 2.8))),
  'chat-send.png': icon(24, () =>
    place(
      path('M-40,2 L40,-32 L20,30 L-2,17 L-12,34 L-16,12 Z M-10,11 L22,-16 L0,14 Z', colours.white, {
        'fill-rule': 'evenodd',
      }),
      { x: 0.4, scale: 0.25 },
    ),
  ),
  'pelmar-chat-send.png': icon(24, () =>
    path('M-8.4,-8.6 L10,0 L-8.4,8.6 L-6,1.3 L2,0 L-6,-1.3 Z', colours.white, {
      stroke: colours.white,
      'stroke-width': 1.6,
      'stroke-linejoin': 'round',
    }),
  ),
  'leisure.png': icon(48, () =>
    draw(
      circle(0, 0, 23, '#E3F7FF'),
      clip(
        disc(0, 0, 23),
        box(-24, 8, 48, 18, '#FBE3B5'),
        place(parasol(34), { x: -2, y: 15 }),
        line('M0,13 L8,17 H18 M8,17 L6,21 M16,17 V21', colours.violet, 2.4),
      ),
      sun(14, -12, 3.6),
    ),
  ),
  'chat.png': icon(48, () =>
    draw(
      place(speechBubble(76, 54, colours.yellow, 'right'), { x: 7, y: -9, scale: 0.4 }),
      place(
        draw(
          speechBubble(86, 60, colours.green),
          each([-20, 0, 20], (x) => circle(x, 0, 5.6, colours.white)),
        ),
        { x: -4, y: 4, scale: 0.4 },
      ),
    ),
  ),
  'map.png': icon(48, () => place(map(), { y: 1, scale: 0.46 })),
  'global.png': icon(32, () => place(globe(), { scale: 0.35 })),
  'home.png': icon(32, () => place(house(), { y: 14, scale: 0.31 })),
  'zuppo.png': {
    width: 330,
    height: 470,
    draw: () =>
      draw(
        ellipse(165, 458, 96, 9, faded(colours.navy, 0.14)),
        place(mascot(), { x: 163, y: 458, scale: 2.58 }),
      ),
  },
  'zuppo-the-bot.png': {
    width: 201,
    height: 201,
    draw: () =>
      draw(
        circle(100.5, 100.5, 100, colours.mint),
        clip(
          disc(100.5, 100.5, 100),
          circle(100.5, 210, 66, colours.white),
          place(mascotHead(), { x: 100.5, y: 122, scale: 1.38 }),
        ),
      ),
  },
  'spin-center.png': {
    width: 234,
    height: 210,
    draw: () =>
      draw(
        path('M230,105 L162,136 V74 Z', colours.coral, {
          stroke: colours.coral,
          'stroke-width': 6,
          'stroke-linejoin': 'round',
        }),
        path('M230,105 L162,136 V105 Z', colours.crimson),
        solid(disc(100, 105, 96), colours.yellow, { depth: 9, shade: colours.amber }),
        circle(100, 105, 74, colours.white),
        place(brandMark(), { x: 97, y: 103, scale: 1.08 }),
        each(range(12), (i) =>
          circle(
            100 + Math.cos((i * Math.PI) / 6) * 85,
            105 + Math.sin((i * Math.PI) / 6) * 85,
            4,
            colours.cream,
          ),
        ),
      ),
  },
  'twitter.png': icon(40, () =>
    badge(
      colours.blue,
      draw(
        path('M-10,-3 L5,-9.5 V8 L-10,2 Q-12.4,-0.5 -10,-3 Z', colours.white),
        line('M-5,4 L-3.4,9.4', colours.white, 3),
        line('M9,-5 q3,4.4 0,8.6', colours.white, 2.2),
      ),
    ),
  ),
  'whatsapp.png': icon(40, () =>
    badge(
      colours.green,
      draw(
        path(
          'M-11,-8 H11 Q13,-8 13,-6 V5 Q13,7 11,7 H-2 L-8,12 V7 H-11 Q-13,7 -13,5 V-6 Q-13,-8 -11,-8 Z',
          colours.white,
        ),
        line('M-7,-2.8 H7 M-7,2 H2', colours.green, 2.2),
      ),
    ),
  ),
  'pancard-sample.png': { width: 480, height: 300, draw: taxCard },
  'like-icon.png': icon(30, () => place(thumbLine('#999999', 5), { x: 0.8, y: -0.8, scale: 0.36 })),
  'unlike-icon.png': icon(30, () =>
    thumbDown(place(thumbLine('#999999', 5), { x: 0.8, y: -0.8, scale: 0.36 })),
  ),
  'like-icon-fill.png': icon(30, () =>
    place(thumbLine('#00B277', 5, '#00B277'), { x: 0.8, y: -0.8, scale: 0.36 }),
  ),
  'unlike-icon-fill.png': icon(30, () =>
    thumbDown(place(thumbLine(colours.coral, 5, colours.coral), { x: 0.8, y: -0.8, scale: 0.36 })),
  ),
  'placeholder.png': { width: 240, height: 240, draw: placeholder },
};
