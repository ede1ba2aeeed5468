import { atAllDensities } from '#art/atAllDensities';
import { brandMark } from '#art/kit/brand';
import { colours, darker } from '#art/kit/colours';
import { crown } from '#art/kit/objects';
import { solid } from '#art/kit/shading';
import { confetti, heart, sparkle, speechBubble, star } from '#art/kit/shapes';
import { circle, draw, each, ellipse, line, number, path, place, range, roundedBox } from '#art/kit/svg';
import { text } from '#art/kit/text';
import { paperPlane } from '#art/kit/vehicles';
import type { PictureTable } from '#art/picture';

const WHEEL = [colours.coral, colours.cream, colours.violet, colours.yellow, colours.green, colours.cream];

const slice = (r: number, from: number, to: number) => {
  const at = (degrees: number) => {
    const angle = (degrees * Math.PI) / 180;
    return `${number(Math.sin(angle) * r)},${number(-Math.cos(angle) * r)}`;
  };
  return `M0,0L${at(from)}A${r},${r} 0 0 1 ${at(to)}Z`;
};

const spinWheel = () =>
  draw(
    path('M-22,48 L-14,30 H14 L22,48 Z', colours.plum),
    circle(0, -2, 43, colours.amber),
    circle(-1, -3, 41, colours.yellow),
    each(range(6), (i) =>
      path(slice(34, i * 60 - 30, i * 60 + 30), WHEEL[i] ?? '', { transform: 'translate(0 -2)' }),
    ),
    place(
      draw(
        place(path(heart(13), colours.white), { y: -23 }),
        place(place(path(star(8), colours.white), { y: -23 }), { rotate: 120 }),
        place(sparkle(0, -23, 9, colours.crimson), { rotate: 180 }),
        place(place(paperPlane(), { y: -23, scale: 0.22 }), { rotate: 240 }),
        place(place(path(star(8), colours.coral), { y: -23 }), { rotate: 60 }),
        place(place(path(heart(12), colours.violet), { y: -23 }), { rotate: 300 }),
      ),
      { y: -2 },
    ),
    each(range(12), (i) => place(circle(0, -37.5, 1.8, colours.white), { y: -2, rotate: i * 30 })),
    circle(0, -2, 10, colours.white),
    place(brandMark(), { x: -0.4, y: -2.2, scale: 0.13 }),
    path('M-8,-47 H8 L0,-31 Z', colours.crimson, {
      stroke: colours.crimson,
      'stroke-width': 3,
      'stroke-linejoin': 'round',
    }),
  );

const ticket = (colour: string, number_: string) =>
  draw(
    solid('M-24,-14 H24 V-5 A5,5 0 0 0 24,5 V14 H-24 V5 A5,5 0 0 0 -24,-5 Z', colour, { depth: 2 }),
    line('M11,-11 V11', darker(colour, 0.25), 1.6, { 'stroke-dasharray': '0.5 4' }),
    text(number_, -6, 6, 17, colours.white, { weight: 900 }),
  );

export const pictures: PictureTable = {
  'spin-wheel.png': atAllDensities(100, 100, spinWheel),
  'lucky-draw.png': atAllDensities(100, 100, () =>
    draw(
      place(confetti(84, 22, 12, 5), { x: -42, y: -43 }),
      place(ticket(colours.coral, '42'), { x: -18, y: -17, rotate: -24 }),
      place(ticket(colours.green, '7'), { x: 17, y: -20, rotate: 22 }),
      ellipse(0, 2, 36, 9, colours.plum),
      place(ticket(colours.yellow, '18'), { x: 0, y: -6, rotate: -84 }),
      solid('M-36,2 C-36,13 36,13 36,2 L30,42 C28,49 -28,49 -30,42 Z', colours.violet, { depth: 6 }),
      place(path(star(12), colours.yellow), { y: 29 }),
    ),
  ),
  'quiz.png': atAllDensities(100, 100, () =>
    draw(
      place(speechBubble(56, 40, colours.yellow, 'right'), { x: 20, y: -22 }),
      line('M8,-28 H34 M8,-18 H24', colours.white, 5),
      place(
        draw(speechBubble(66, 56, colours.violet), text('?', 0, 17, 50, colours.white, { weight: 900 })),
        { x: -13, y: 5 },
      ),
      solid(roundedBox(12, 18, 32, 27, 8), colours.green, { depth: 3 }),
      line('M20,32 L26,38 L37,26', colours.white, 5),
      sparkle(-36, -36, 7),
    ),
  ),
  'crown.png': atAllDensities(48, 48, () => place(crown(), { y: 1.6, scale: 0.49 })),
};
