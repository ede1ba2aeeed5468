/*
 * Draws the pictures for a membership scheme: a card background, a mountain trail with a flag for
 * each level, a list of benefits, and two coin pictures. Small helpers build the repeated parts
 * around a point or a top edge, and the table sets them at fixed places on each canvas. What is
 * drawn later covers what came before, so the order of the arguments decides what stands in front.
 */
import { cast } from '#art/kit/cast';
import { colours, faded } from '#art/kit/colours';
import { hills, mountain, pine, stars } from '#art/kit/landscape';
import { coin, gift, globe, phone, suitcase } from '#art/kit/objects';
import { person, poses } from '#art/kit/person';
import { dashed, sparkle, star } from '#art/kit/shapes';
import { box, circle, draw, each, gradient, line, path, place, type Drawing } from '#art/kit/svg';
import { text } from '#art/kit/text';
import { paperPlane } from '#art/kit/vehicles';
import { shownAt, type PictureTable } from '#art/picture';

/**
 * Shared by the phone screen in the benefits picture and by the separate coin picture, so a change
 * to the star shows in both.
 */
const starCoin = () => coin(path(star(21), '#C77C00'));

/**
 * The point x, y is the foot of the pole, which rises 46 units from it. With toLeft the cloth and
 * both texts go to the left of the pole, which keeps a flag near the right edge from running its
 * words off the card.
 */
const campFlag = (x: number, y: number, name: string, note: string, colour: string, toLeft = false) => {
  // Multiplying by the side mirrors the x values: the cloth reaches 26 or -26, and the words begin
  // at 34 or end at -34. The text anchor has to switch along with it, or the words would run back
  // across the pole.
  const side = toLeft ? -1 : 1;
  return place(
    draw(
      line('M0,0 V-46', colours.white, 3),
      path(`M0,-46 H${side * 26} L${side * 19},-37 L${side * 26},-28 H0 Z`, colour),
      circle(0, 0, 5, colours.white),
      text(name, side * 34, -32, 18, colours.white, { weight: 700, anchor: toLeft ? 'end' : 'start' }),
      text(note, side * 34, -17, 11.5, colours.mint, { weight: 400, anchor: toLeft ? 'end' : 'start' }),
    ),
    { x, y },
  );
};

/**
 * The panel is 88 high and y is its top edge, so callers stepping by 100 leave a gap of 12 between
 * panels. Lines of text are 16 apart: for y = 72 they sit at 121 and 137. Text isn't wrapped here,
 * so callers split it into lines short enough for the panel.
 */
const benefit = (y: number, picture: Drawing, title: string, lines: readonly string[]) =>
  draw(
    box(18, y, 292, 88, faded(colours.white, 0.08), 14),
    circle(62, y + 44, 30, faded(colours.mint, 0.18)),
    place(picture, { x: 62, y: y + 44 }),
    text(title, 106, y + 30, 16, colours.white, { weight: 700, anchor: 'start' }),
    each(lines, (content, i) =>
      text(content, 106, y + 49 + i * 16, 12.5, colours.mint, { weight: 400, anchor: 'start' }),
    ),
  );

/**
 * On the trail picture the dashed path is written out by hand to pass close to the feet of the
 * flags, at 92,398, then 236,304, then 188,136. Moving a flag means changing the path too. The
 * hills come after the mountains and hide their feet, and the flags come after the path so that
 * they stand on top of it.
 */
export const pictures: PictureTable = {
  'membership-green-bg.png': shownAt(328, 200, 3, () =>
    draw(
      circle(270, 50, 96, faded(colours.white, 0.07)),
      circle(270, 50, 62, faded(colours.white, 0.08)),
      path('M120,200 C180,150 220,190 264,150 S320,130 328,118 V200 Z', faded(colours.white, 0.08)),
      // Cards of other shapes cut this one, and only here no words stand on any of them.
      dashed('M204,72 C214,78 220,54 230,60 S236,76 248,68', faded(colours.white, 0.6), 2, '1 6'),
      place(paperPlane(), { x: 267, y: 60, scale: 0.46 }),
    ),
  ),
  'membership.png': shownAt(328, 448, 3, () =>
    draw(
      box(0, 0, 328, 448, gradient('#0B3F5C', '#0A6B52')),
      place(stars(328, 110, 26, 4), { y: 84 }),
      text('Every trip takes you higher', 164, 44, 21, colours.white, { weight: 700 }),
      text('Your level rises with what you book', 164, 66, 13.5, colours.mint, { weight: 400 }),
      place(mountain(420, 300, '#2F7F86'), { x: 190, y: 420 }),
      place(mountain(260, 150, '#276E78', false), { x: 40, y: 420 }),
      hills(328, 380, 448, '#0F5A45', 5),
      each([14, 40, 290, 314], (x, i) => place(pine(64 + (i % 2) * 18, '#0A4A39'), { x, y: 412 })),
      dashed(
        'M96,400 C150,422 222,410 236,374 S244,330 236,308 M240,298 C262,276 262,246 232,222 S192,180 188,138',
        colours.straw,
        3,
        '1 8',
      ),
      campFlag(92, 398, 'Silver', 'from your first trip', colours.steel),
      campFlag(236, 304, 'Gold', 'for frequent flyers', colours.yellow, true),
      campFlag(188, 136, 'Platinum', 'at the very top', colours.lilac),
      place(person({ ...cast.zoya, backpack: colours.yellow, pose: poses.walk, turn: 1 }), {
        x: 60,
        y: 428,
        scale: 0.34,
      }),
    ),
  ),
  'membership-benefits.png': shownAt(328, 499, 3, () =>
    draw(
      box(0, 0, 328, 499, gradient('#0A6B52', '#084A3B')),
      text('What your coins do for you', 164, 46, 21, colours.white, { weight: 700 }),
      benefit(72, place(suitcase(), { scale: 0.44 }), 'Book and earn', [
        'Every booking brings new QLM Coins,',
        'up to ₹4000 worth',
      ]),
      benefit(172, place(gift(), { scale: 0.5 }), 'Invite and earn', [
        'Coins for every friend who joins',
        'with your link',
      ]),
      benefit(272, place(globe(), { scale: 0.5 }), 'Spend them abroad', [
        'International coins lower the price',
        'of trips to other countries',
      ]),
      benefit(372, place(phone(starCoin(), colours.mint), { scale: 0.48 }), 'Spend them at home', [
        'Domestic coins do the same',
        'for holidays in India',
      ]),
      sparkle(30, 36, 7),
      sparkle(300, 52, 5),
    ),
  ),
  'qlm-coin.png': shownAt(140, 37, 3, () =>
    draw(
      place(coin(), { x: 18, y: 18, scale: 0.4 }),
      text('QLM Coins', 42, 25.5, 21, colours.white, { weight: 700, anchor: 'start' }),
    ),
  ),
  'star-coin.png': {
    width: 48,
    height: 48,
    densities: [1, 2, 3],
    // The origin sits one unit above and left of the middle of the 48 square, so at half scale
    // there is room for 46 units of drawing towards the top and left edges.
    draw: () => place(starCoin(), { x: 23, y: 23, scale: 0.5 }),
  },
};
