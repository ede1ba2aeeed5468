/*
 * Draws the icons of the travel tools, each a few bold shapes around 0,0 that toolIcon scales by
 * 0.32, from 100 units down to 32. Content is passed as a function and runs only when the icon is
 * drawn. Coordinates should stay between -50 and 50 to fit. The corner sign shows how tight this
 * is: its white disc of radius 24 sits at 26 and so ends exactly at 50, while the coloured disc of
 * radius 19 leaves a white rim of 5 that separates the sign from the object beneath.
 */
import { atAllDensities } from '#art/atAllDensities';
import { colours, darker, lighter } from '#art/kit/colours';
import { cloud } from '#art/kit/landscape';
import { backpack, bankCard, clipboard, coin, globeEmblem, pin, rupee, suitcase } from '#art/kit/objects';
import { solid } from '#art/kit/shading';
import { check, cross, heart, plus, speechBubble } from '#art/kit/shapes';
import { box, circle, draw, each, line, path, place, range, roundedBox, type Drawing } from '#art/kit/svg';
import { text } from '#art/kit/text';
import type { PictureTable } from '#art/picture';

/** Drawn within 100 x 100 and shown 32 points high: few, large shapes. */
const toolIcon = (content: () => Drawing) => atAllDensities(32, 32, () => place(content(), { scale: 0.32 }));

/** A sign in the lower right corner, cut free from what lies below it. */
const cornerSign = (colour: string, sign: Drawing) =>
  place(draw(circle(0, 0, 24, colours.white), circle(0, 0, 19, colour), sign), { x: 26, y: 26 });

/**
 * The nine keys come from one index: the remainder by 3 is the column, 20 apart, and the quotient
 * is the row, 15.5 apart. Key 8 lands at x 13 and y 29, so its right edge is 27, in line with the
 * display above. It must be tested for yellow first, because 8 % 3 is 2 as well and it would
 * otherwise turn lilac like keys 2 and 5. The rupee sign and the short line lie on the display, so
 * they have to follow it.
 */
const calculator = () =>
  draw(
    solid(roundedBox(-37, -48, 74, 96, 12), colours.violet, { depth: 6 }),
    box(-27, -38, 54, 27, colours.mintPale, 5),
    place(rupee(19, colours.forest), { x: 15, y: -24.5 }),
    line('M-19,-19 h12', colours.mintDeep, 4),
    each(range(9), (i) =>
      box(
        -27 + (i % 3) * 20,
        -2 + Math.floor(i / 3) * 15.5,
        14,
        11,
        i === 8 ? colours.yellow : i % 3 === 2 ? colours.lilac : colours.white,
        3,
      ),
    ),
  );

/**
 * A telephone receiver as a single outline. It is white and has no edge of its own, so it needs a
 * coloured ground; the emergency icon shrinks it to 0.68 on a coral tile to leave room for the
 * plus at the upper right.
 */
const handset = () =>
  path(
    'M-38,-30 C-30,-42 -20,-42 -14,-32 L-7,-18 C-4,-11 -8,-7 -14,-2 C-10,10 0,20 12,25 C17,19 21,15 28,18 L42,25 C52,31 51,40 40,47 C10,60 -58,0 -38,-30 Z',
    colours.white,
  );

/**
 * The keys are the names of the written files, so changing a letter here renames an image. Within
 * an icon, later shapes cover earlier ones, and several icons rely on it. The sun's rays turn
 * around the sun's own centre at -7,-8 in steps of 45 degrees and start 32 from it, clear of the
 * disc of radius 24, before the cloud covers part of them. In the passport, back cover, pages and
 * front end at x 40, 36 and 32, so a strip of each shows on the right. The Devanagari letter names
 * its font family, as its script needs a font that contains it.
 */
export const pictures: PictureTable = {
  'weather-forcast.png': toolIcon(() =>
    draw(
      each(range(8), (i) => place(line('M0,-32 V-37', colours.amber, 6), { x: -7, y: -8, rotate: i * 45 })),
      circle(-7, -8, 24, colours.yellow),
      place(cloud('#BFD9F5'), { x: 10, y: 30, scale: 0.78 }),
      line('M-8,38 l-3,8 M10,38 l-3,8 M28,38 l-3,8', colours.blue, 6),
    ),
  ),
  'cancel-trip.png': toolIcon(() =>
    draw(
      place(suitcase(colours.yellow), { x: -6, y: 1, scale: 0.95 }),
      cornerSign(colours.coral, cross(22, colours.white, 6)),
    ),
  ),
  'common-phrases.png': toolIcon(() =>
    draw(
      place(
        draw(
          speechBubble(62, 46, colours.yellow, 'right'),
          text('A', 0, 13, 38, colours.bark, { weight: 900 }),
        ),
        { x: 17, y: -24 },
      ),
      place(
        draw(
          speechBubble(66, 48, colours.violet),
          text('अ', 0, 13, 36, colours.white, { weight: 700, family: 'Noto Sans Devanagari' }),
        ),
        { x: -14, y: 12 },
      ),
    ),
  ),
  'complete-payment.png': toolIcon(() =>
    draw(place(bankCard(colours.indigo), { y: -6 }), cornerSign(colours.green, check(21, colours.white, 6))),
  ),
  'currency-calculator.png': toolIcon(calculator),
  'forex.png': toolIcon(() =>
    draw(
      place(coin(rupee(40, '#C77C00')), { x: -19, y: -17, scale: 0.66 }),
      place(
        draw(
          circle(3, 3, 42, colours.forest),
          circle(0, 0, 42, colours.green),
          circle(0, 0, 33, lighter(colours.green, 0.2)),
          text('$', 0, 20, 58, colours.pine, { weight: 700 }),
        ),
        { x: 19, y: 18, scale: 0.66 },
      ),
      line('M18,-38 C34,-38 40,-30 40,-18 M33,-22 L40,-15 L46,-23', colours.dusk, 5),
      line('M-18,40 C-34,40 -40,32 -40,20 M-33,24 L-40,17 L-46,25', colours.dusk, 5),
    ),
  ),
  'document-visa.png': toolIcon(() =>
    draw(
      solid('M-36,-46 H14 L36,-24 V40 Q36,47 29,47 H-29 Q-36,47 -36,40 Z', colours.sky, {
        depth: 5,
        shade: colours.aqua,
      }),
      path('M14,-46 L36,-24 H20 Q14,-24 14,-30 Z', colours.sea),
      line('M-22,-28 H0 M-22,-13 H20', colours.sea, 6),
      place(
        draw(
          circle(0, 0, 21, 'none', { stroke: colours.coral, 'stroke-width': 5 }),
          place(check(24, colours.coral, 6), {}),
        ),
        { x: 6, y: 20, rotate: -12 },
      ),
    ),
  ),
  'emergency-contacts.png': toolIcon(() =>
    draw(
      solid(roundedBox(-46, -46, 92, 92, 24), colours.coral, { depth: 6 }),
      place(handset(), { x: -3, y: 3, scale: 0.68 }),
      place(plus(27, colours.white, 9), { x: 21, y: -20 }),
    ),
  ),
  'faq.png': toolIcon(() =>
    draw(
      place(speechBubble(56, 40, colours.mintDeep, 'right'), { x: 18, y: 14 }),
      place(
        draw(speechBubble(74, 62, colours.greenDark), text('?', 0, 19, 56, colours.white, { weight: 900 })),
        { x: -9, y: -13 },
      ),
    ),
  ),
  'invite-co-passanger-240px.png': toolIcon(() =>
    draw(
      circle(18, -22, 15, colours.mintDeep),
      path('M-6,30 C-6,-16 44,-14 46,14 V30 Z', colours.mintDeep),
      circle(-14, -20, 19, '#E3AC7C'),
      path('M-33,-20 C-36,-46 8,-46 5,-20 C-2,-24 -6,-30 -8,-32 C-16,-26 -26,-24 -33,-20 Z', colours.ink),
      path('M-48,42 C-48,-2 20,-2 20,42 Q20,46 16,46 H-44 Q-48,46 -48,42 Z', colours.greenDark),
      place(
        draw(circle(0, 0, 22, colours.white), circle(0, 0, 17, colours.yellow), plus(17, colours.bark, 5.4)),
        {
          x: 28,
          y: 27,
        },
      ),
    ),
  ),
  'medical-care.png': toolIcon(() =>
    draw(
      line('M-16,-26 V-38 Q-16,-44 -10,-44 H10 Q16,-44 16,-38 V-26', colours.crimson, 8),
      solid(roundedBox(-46, -28, 92, 70, 13), colours.coral, { depth: 6 }),
      circle(0, 7, 25, colours.white),
      place(plus(28, colours.coral, 10), { y: 7 }),
    ),
  ),
  'packing-checklist-480.png': toolIcon(() =>
    draw(place(clipboard(2), { x: -10 }), place(backpack(colours.coral), { x: 25, y: 21, scale: 0.58 })),
  ),
  'passport-details.png': toolIcon(() =>
    draw(
      box(-30, -44, 70, 92, darker(colours.navy, 0.4), 9),
      box(-33, -45, 69, 90, colours.cream, 8),
      solid(roundedBox(-38, -48, 70, 96, 9), colours.indigo, { depth: 5 }),
      place(globeEmblem(18, colours.yellow), { x: -3, y: -12 }),
      line('M-18,24 H12', colours.yellow, 6),
    ),
  ),
  'your-picks.png': toolIcon(() =>
    draw(
      place(
        draw(pin(), circle(0, -14, 19, colours.white), place(path(heart(25), colours.coral), { y: -12 })),
        {
          y: 1,
          scale: 1.02,
        },
      ),
    ),
  ),
};
