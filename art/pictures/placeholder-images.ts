import { hotel } from '#art/kit/buildings';
import { colours, darker, faded } from '#art/kit/colours';
import { bush, cloud, hills, mountain, palm, sky, sun } from '#art/kit/landscape';
import { boardingPass, passport, shield, suitcase, umbrella } from '#art/kit/objects';
import { groundShadow } from '#art/kit/shading';
import { star } from '#art/kit/shapes';
import {
  box,
  circle,
  clip,
  disc,
  draw,
  each,
  ellipse,
  gradient,
  line,
  path,
  place,
  type Drawing,
} from '#art/kit/svg';
import { aeroplane, balloon } from '#art/kit/vehicles';
import type { Picture, PictureTable } from '#art/picture';

/**
 * The function itself becomes draw, so content must not be called here. Scenes have to fill 240 x
 * 240 on their own, since no scaling is applied.
 */
const thumbnail = (content: () => Drawing): Picture => ({ width: 240, height: 240, draw: content });

/**
 * Drawn around 0,0 so that it can be tilted about its middle. The arcs of radius 13 curve inwards
 * and bite a half circle out of each short side, reaching x = 61 and -61. The darker strip starts
 * at 26, below those notches, so its square corners don't fill them in.
 */
const ticketStub = (colour: string) =>
  draw(
    path('M-74,-40 H74 V-13 A13,13 0 0 0 74,13 V40 H-74 V13 A13,13 0 0 0 -74,-13 Z', colour),
    path('M-74,26 H74 V40 H-74 Z', darker(colour, 0.12)),
    line('M34,-32 V32', faded(colours.white, 0.8), 3, { 'stroke-dasharray': '1 8' }),
    path(star(20), colours.white, { transform: 'translate(-24 -4)' }),
    line('M50,-16 V16', colours.white, 5),
  );

/**
 * In the flight picture the clip has the same middle and radius as the pale disc, so clouds and
 * aeroplane end at its rim and the corners stay empty. The hotel stands at 212 while the ground
 * box begins at 210 and is drawn after it, hiding the join; palm and bush follow, to stand in
 * front. The tick and its ring are grouped before placing, so they tilt together. Raindrops
 * alternate in height, starting at y = 36, 58, 36 and 58, each slanting 7 to the left over 18
 * down.
 */
export const pictures: PictureTable = {
  'flight.png': thumbnail(() =>
    draw(
      circle(120, 120, 116, '#DCEEFA'),
      clip(
        disc(120, 120, 116),
        place(cloud(), { x: 64, y: 84, scale: 0.8 }),
        place(cloud(), { x: 178, y: 200, scale: 1 }),
        place(aeroplane(colours.slate), { x: 122, y: 124, scale: 0.94, rotate: -12 }),
      ),
    ),
  ),
  'activity.png': thumbnail(() =>
    draw(
      sky(240, 240, 'dawn'),
      sun(56, 60, 20),
      place(cloud(), { x: 196, y: 60, scale: 0.6 }),
      place(mountain(200, 120, '#9DB7DA'), { x: 178, y: 206 }),
      place(mountain(150, 80, '#B6CAE6'), { x: 60, y: 206 }),
      place(balloon(), { x: 118, y: 104, scale: 1.16 }),
      hills(240, 184, 240, '#7FD6B2', 4),
      hills(240, 212, 240, '#35BE8C', 9),
    ),
  ),
  'hotel.png': thumbnail(() =>
    draw(
      sky(240, 240, 'day'),
      place(cloud(), { x: 46, y: 70, scale: 0.6 }),
      place(cloud(), { x: 200, y: 50, scale: 0.5 }),
      hills(240, 166, 240, '#A9DCC0', 4),
      place(hotel(), { x: 120, y: 212, scale: 1.1 }),
      box(0, 210, 240, 30, '#6CC79B'),
      place(palm(120), { x: 24, y: 216 }),
      place(bush(60, colours.greenDark), { x: 204, y: 214 }),
    ),
  ),
  'pass.png': thumbnail(() =>
    draw(
      box(0, 0, 240, 240, gradient('#EFEAFF', colours.lilac)),
      circle(120, 120, 92, faded(colours.white, 0.5)),
      place(ticketStub(colours.yellow), { x: 128, y: 100, rotate: -14 }),
      place(ticketStub(colours.violet), { x: 116, y: 138, rotate: 6 }),
    ),
  ),
  'visa.png': thumbnail(() =>
    draw(
      box(0, 0, 240, 240, gradient('#DDF5EC', colours.mint)),
      circle(120, 120, 92, faded(colours.white, 0.45)),
      groundShadow(120, 208, 150),
      place(boardingPass(colours.coral), { x: 146, y: 100, scale: 1, rotate: 72 }),
      place(passport(), { x: 106, y: 122, scale: 1.9, rotate: -6 }),
      place(
        draw(
          circle(0, 0, 27, 'none', { stroke: colours.coral, 'stroke-width': 5 }),
          line('M-11,1 L-3,9 L12,-8', colours.coral, 6),
        ),
        { x: 182, y: 182, rotate: -10 },
      ),
    ),
  ),
  'insurance.png': thumbnail(() =>
    draw(
      box(0, 0, 240, 240, gradient('#E1F3FF', '#BFE3F7')),
      circle(120, 120, 92, faded(colours.white, 0.5)),
      ellipse(120, 206, 80, 9, faded(colours.navy, 0.14)),
      each([40, 76, 166, 204], (x, i) => line(`M${x},${36 + (i % 2) * 22} l-7,18`, '#8EC6E6', 5)),
      place(suitcase(), { x: 120, y: 160, scale: 0.96 }),
      place(umbrella(colours.violet), { x: 128, y: 92, scale: 1.66, rotate: 10 }),
      place(shield(), { x: 182, y: 178, scale: 0.6 }),
    ),
  ),
};
