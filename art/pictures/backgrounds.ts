/*
 * Composes still pictures for screens, banners and cards out of the shared drawing kit, and lists
 * them by file name. Helpers build the larger scenes and the pieces that several pictures reuse;
 * the table calls them inside its `draw` functions, so work is done only when a picture is asked
 * for. Within a picture the order of the arguments is the order of painting: sky first, then
 * distant land, then figures, each covering what came before. Coordinates are points of the place
 * where the picture is shown, whatever the density of the file.
 */
import { brandMark, logo } from '#art/kit/brand';
import { hotel, house, lighthouse, opera, pagoda, palace, temple } from '#art/kit/buildings';
import { cast } from '#art/kit/cast';
import { colours, darker, faded } from '#art/kit/colours';
import { doodles } from '#art/kit/doodles';
import {
  birds,
  bush,
  cloud,
  hills,
  moon,
  mountain,
  palm,
  pine,
  sea,
  sky,
  skyline,
  stars,
  sun,
  tree,
} from '#art/kit/landscape';
import { mascot, mascotHead } from '#art/kit/mascot';
import {
  backpack,
  bankCard,
  calendar,
  coin,
  coinStack,
  gift,
  map,
  phone,
  suitcase,
  wallet,
} from '#art/kit/objects';
import { passportDataPage } from '#art/kit/papers';
import { headAndShoulders, person, poses } from '#art/kit/person';
import { duotone, groundShadow, solid } from '#art/kit/shading';
import { blob, confetti, dashed, dotGrid, randomFrom, sparkle, speechBubble, star } from '#art/kit/shapes';
import {
  box,
  circle,
  clip,
  disc,
  draw,
  each,
  ellipse,
  glow,
  gradient,
  line,
  path,
  place,
  range,
  roundedBox,
  type Drawing,
} from '#art/kit/svg';
import { text } from '#art/kit/text';
import { aeroplane, balloon, paperPlane, sailboat, vapour } from '#art/kit/vehicles';
import { shownAt, type PictureTable } from '#art/picture';

/**
 * Shared by three pictures: it is the second colour of the gradients in `revised-itinerary.jpg`
 * and `side-menu-bg.png`, and the colour of the blob behind the folder in `no-uploads.png`. A
 * change here shows in each of them.
 */
const MINT_PAGE = '#E5F9F3';

/** Clouds along a line that fill everything below it. */
const cloudBank = (width: number, y: number, bottom: number, colour: string, size: number, seed: number) => {
  // Made anew from the seed in each call, so a bank does not depend on how many numbers another
  // bank has drawn. Every circle takes three numbers in the order x, y, radius. Adding a call or
  // swapping two of them shifts the shape of all the circles that follow, and with it the look of
  // each picture that has a cloud bank.
  const random = randomFrom(seed);
  // Distance between the centres of two neighbouring puffs. It has to stay well below two radii:
  // the shift of up to 5 either way can stretch 54 to 64, while the two smallest radii add up to
  // 68, so neighbours still overlap and no gap opens between them. With a size of 0.9 the step is
  // 48.6 and the radii run from 30.6 to 43.2.
  const step = 54 * size;
  // The box fills the bank from a little below the line of the puffs, and its lower edge ends 10 *
  // size past `bottom`, so that should be the edge of the picture or be covered later. The two
  // extra circles carry the row beyond both sides: for a width of 360 and a size of 0.9 there are
  // 8 + 2 circles, with centres from about -24 to 413 before the random shift.
  return draw(
    box(0, y + 10 * size, width, bottom - y, colour),
    each(range(Math.ceil(width / step) + 2), (i) =>
      circle(
        (i - 0.5) * step + random(-5, 5) * size,
        y + random(0, 10) * size,
        random(34, 48) * size,
        colour,
      ),
    ),
  );
};

/** Sights of the world side by side on a ground line, 380 wide and 76 high. */
const sights = () =>
  draw(
    place(tree(60), { x: 12, y: 0, scale: 0.5 }),
    place(opera(), { x: 48, scale: 0.46 }),
    place(palm(120), { x: 88, scale: 0.46 }),
    place(temple(), { x: 122, scale: 0.5 }),
    place(pine(80), { x: 154, scale: 0.4 }),
    place(palace('#F1F3FB'), { x: 196, scale: 0.56 }),
    place(tree(80, colours.green), { x: 246, scale: 0.42 }),
    place(pagoda(), { x: 272, scale: 0.5 }),
    place(lighthouse(), { x: 306, scale: 0.46 }),
    place(hotel(colours.violet), { x: 340, scale: 0.42 }),
    place(palm(110, colours.green), { x: 372, scale: 0.42, flip: true }),
  );

/** Portrait landscapes behind whole screens; the upper half stays calm for what stands on it. */
const valley = (width: number, height: number) =>
  draw(
    sky(width, height, 'day'),
    sun(width * 0.78, height * 0.1, 24),
    place(cloud(), { x: width * 0.2, y: height * 0.2, scale: 0.9, opacity: 0.9 }),
    place(cloud(), { x: width * 0.86, y: height * 0.32, scale: 0.7, opacity: 0.8 }),
    place(mountain(300, 190, '#A9C4E2'), { x: width * 0.24, y: height * 0.78 }),
    place(mountain(340, 240, '#8FA6D0'), { x: width * 0.74, y: height * 0.8 }),
    hills(width, height * 0.74, height * 0.9, '#8FDDBB', 2),
    place(balloon(), { x: width * 0.24, y: height * 0.55, scale: 0.62 }),
    place(balloon(colours.violet, colours.lilac), { x: width * 0.6, y: height * 0.47, scale: 0.34 }),
    hills(width, height * 0.8, height, '#35BE8C', 9),
    each([0.05, 0.14, 0.86, 0.95], (x, i) =>
      place(pine(84 + (i % 2) * 22), { x: width * x, y: height * (0.88 + (i % 2) * 0.03), scale: 0.8 }),
    ),
    hills(width, height * 0.9, height, colours.greenDark, 7),
    place(person({ ...cast.arjun, backpack: colours.yellow, pose: poses.wave }), {
      x: width * 0.44,
      y: height * 0.955,
      scale: 0.46,
    }),
    place(person({ ...cast.zoya, backpack: colours.violet, pose: poses.handsOnHips }), {
      x: width * 0.57,
      y: height * 0.958,
      scale: 0.44,
    }),
  );

/**
 * Positions are shares of the width and height, so one drawing serves both 375 by 812 and 360 by
 * 720; the scales of the objects are fixed and do not grow with the canvas. The sun's lower edge
 * stays just above the water: at 812 high it ends at 527 and the sea begins at about 536. The
 * beach is painted after the sea and starts at 0.84 of the height or above, while the sea goes on
 * to 0.86, so no strip of sky shows between them.
 */
const shore = (width: number, height: number) =>
  draw(
    sky(width, height, 'dawn'),
    sun(width * 0.5, height * 0.6, 40),
    place(cloud(), { x: width * 0.18, y: height * 0.16, scale: 0.8, opacity: 0.8 }),
    place(cloud(), { x: width * 0.84, y: height * 0.24, scale: 0.6, opacity: 0.7 }),
    birds(width * 0.3, height * 0.5),
    sea(width, height * 0.66, height * 0.86, '#2CB7C2'),
    place(sailboat(), { x: width * 0.7, y: height * 0.7, scale: 0.6 }),
    path(
      `M0,${height * 0.84}C${width * 0.3},${height * 0.8} ${width * 0.6},${height * 0.87} ${width},${height * 0.82}V${height}H0Z`,
      '#FBE3B5',
    ),
    place(palm(260), { x: width * 0.04, y: height * 0.93 }),
    place(palm(190, colours.green), { x: width * 0.98, y: height * 0.95, flip: true }),
    place(suitcase(), { x: width * 0.44, y: height * 0.9, scale: 0.6 }),
    place(backpack(colours.violet), { x: width * 0.56, y: height * 0.91, scale: 0.5 }),
  );

/**
 * The paler skyline is the taller one and comes first, so its roofs look out over the darker row
 * in front. Both rows stand lower than the line where the hills begin, and the hills are painted
 * after them to hide their feet: at 720 high the rows stand at 619 and 634 and the hills start
 * from 612. The dotted route ends at 0.68 of the width, just short of the paper plane at 0.76, so
 * moving one means moving the other.
 */
const nightTown = (width: number, height: number) =>
  draw(
    sky(width, height, 'night'),
    stars(width, height * 0.6, 60),
    moon(width * 0.76, height * 0.14, 22),
    dashed(
      `M${width * 0.04},${height * 0.44}C${width * 0.3},${height * 0.26} ${width * 0.5},${height * 0.46} ${width * 0.68},${height * 0.34}`,
      faded(colours.white, 0.6),
      2,
      '1 8',
    ),
    place(paperPlane(), { x: width * 0.76, y: height * 0.32, scale: 0.6 }),
    skyline(width, height * 0.86, height * 0.26, '#39479F', 4),
    skyline(width, height * 0.88, height * 0.18, '#27307A', 9),
    hills(width, height * 0.85, height, '#12503F', 3),
    hills(width, height * 0.92, height, colours.pine, 6),
  );

/**
 * Drawn upwards from its foot at the origin, 150 high, so a caller gives the point on the ground
 * where the post stands. At a scale of 0.92 with the foot at 292, as in the welcome picture, its
 * top comes to 154.
 */
const signpost = () => {
  // Only the plate is flipped; the sign is placed outside that flip, so its drawing is never
  // mirrored. The sign moves to the other side by itself, to -16 instead of 16, which keeps it
  // near the middle of the plate's straight part, from -14 to 44. The second path is a darker
  // strip along the lower edge, and its corner at 51,6 follows the slant of the arrow's tip, so it
  // has to change along with the plate.
  const board = (y: number, colour: string, sign: Drawing, toLeft = false) =>
    place(
      draw(
        place(
          draw(
            path('M-14,-13 H44 L58,0 L44,13 H-14 Z', colour),
            path('M-14,6 H51 L44,13 H-14 Z', darker(colour)),
          ),
          {
            flip: toLeft,
          },
        ),
        place(sign, { x: toLeft ? -16 : 16, scale: 0.5 }),
      ),
      { y },
    );
  // The post goes first because the boards hang in front of it. Its second, darker box covers just
  // the right 4 of the 10 units and gives it a shaded side. The boards are 34 apart and 26 high,
  // which leaves 8 of bare post between them; a taller plate needs wider steps here.
  return draw(
    box(-5, -150, 10, 150, '#945819', 3),
    box(1, -150, 4, 150, '#7A4A2C', 2),
    board(-128, colours.coral, doodles.palm(colours.white)),
    board(-94, colours.violet, doodles.mountain(colours.white), true),
    board(-60, colours.sea, doodles.waves(colours.white)),
  );
};

/**
 * A white card 42 wide and 32 high with a glyph in its middle: `x` is the centre of the card, and
 * 40 lies halfway between its top at 24 and its foot at 56. The glyph therefore has to be drawn
 * round its own origin and fit the card, since nothing cuts it off. The payment picture sets its
 * chips 48 apart, which leaves 6 between two cards, and puts the third at 147, the middle of its
 * 294.
 */
const chip = (x: number, glyph: Drawing) =>
  draw(box(x - 21, 24, 42, 32, colours.white, 7), place(glyph, { x, y: 40 }));

/**
 * Drawn round the origin, 24 wide and from -11 to 10.5 high, so it fits a chip without scaling. It
 * has a single colour, so the parts are told apart by the gaps alone: 2 below the roof and 1.5
 * above the base, where the white of the card shows through. The three columns are 3 wide and lie
 * evenly about the centre, at -8, -1.5 and 5.
 */
const bankHouse = (colour: string) =>
  draw(
    path('M-12,-4 L0,-11 L12,-4 Z', colour),
    each([-8, -1.5, 5], (x) => box(x, -2, 3, 8, colour)),
    box(-12, 7.5, 24, 3, colour),
  );

/** Colleagues of the travel team, cut off by the disc they stand in. */
const team = () =>
  draw(
    place(headAndShoulders({ ...cast.agentVikram, turn: 1 }, 120), { x: 34, y: 62, scale: 1.08 }),
    place(
      headAndShoulders(
        { ...cast.harpreet, top: 'blazer', topColour: colours.greenDark, trim: colours.white, turn: -1 },
        120,
      ),
      { x: 116, y: 64, scale: 1.08 },
    ),
    place(headAndShoulders({ ...cast.agentNisha, hair: 'bun', mood: 'laugh' }, 90), {
      x: 75,
      y: 92,
      scale: 1.2,
    }),
  );

/**
 * Names of doodles for `chat-bg.png`, one inner list for each row. `as const` keeps them as exact
 * names, so they can be used as keys of `doodles`. No name comes twice in a row or in a column,
 * which keeps equal doodles apart. Odd rows move 30 to the right and odd columns 20 down: `pin` in
 * row 1, column 2 lands at 248,120, turned by 222 % 50 - 25 = -3 degrees. The last row reaches
 * down to 452 of 482, so a seventh would begin below the picture.
 */
const wallpaper = [
  ['plane', 'palm', 'camera', 'sun'],
  ['suitcase', 'waves', 'pin', 'balloon'],
  ['mountain', 'compass', 'plane', 'palm'],
  ['sun', 'camera', 'suitcase', 'waves'],
  ['pin', 'balloon', 'mountain', 'compass'],
  ['waves', 'plane', 'sun', 'camera'],
] as const;

/**
 * `shownAt` multiplies the size and the drawing by the density and makes one file:
 * `lucky-draw.png` is drawn on 178 by 159 points and kept at 534 by 477 pixels. Changing a density
 * therefore needs no change to the coordinates, but changing a width or height does, because most
 * drawings hold fixed numbers. Keys are file names, and their endings choose the format unless an
 * entry names one. Options such as `quality` come as the last argument and are spread over the
 * finished entry, so they win over the computed values.
 */
export const pictures: PictureTable = {
  'lucky-draw.png': shownAt(178, 159, 3, () =>
    draw(
      place(path(blob(160, 132, 4), '#FFF3D1'), { x: 88, y: 82 }),
      groundShadow(86, 149, 140),
      path('M30,146 L44,118 H94 L108,146 Z', colours.purple),
      path('M84,118 H94 L108,146 H90 Z', colours.plum),
      box(24, 142, 90, 8, colours.plum, 4),
      circle(69, 74, 50, colours.yellow),
      circle(69, 74, 45, '#E6F8FF'),
      clip(
        disc(69, 74, 45),
        each(range(20), (i) => {
          // Twenty tickets lie in rows of six, 14 apart, and each higher row starts 3 further
          // right so that the heap looks loose. Ticket 13 is in row 2, column 1: 34 + 14 + 6 = 54.
          // The rows are wider than the round glass at that height; ticket 0 at 34,112 even has
          // its centre outside the disc of radius 45, and the surrounding `clip` cuts such tickets
          // off at the glass.
          const x = 34 + (i % 6) * 14 + Math.floor(i / 6) * 3;
          // Five colours against rows of six: the ticket directly above another is always one
          // colour further on, as tickets 0, 6, 12 and 18 are coral, green, violet and yellow. `i
          // % 5` stays between 0 and 4, so the value after `??` is not reached; with a shorter
          // list it would be.
          const paint =
            [colours.coral, colours.green, colours.violet, colours.yellow, colours.blue][i % 5] ?? '';
          // The ticket is drawn round its own origin so that it turns about its centre and not
          // about a corner of the picture. Rows rise by 11 and columns by 14, both less than the
          // 18 by 12 of a ticket, so the tickets overlap into a heap and later ones lie on top.
          // Steps of 47 degrees give each of the twenty a different slant: ticket 8 has 376, which
          // is the same as 16.
          return place(draw(box(-9, -6, 18, 12, paint, 2), line('M-4,0 h8', colours.white, 1.8)), {
            x,
            y: 112 - Math.floor(i / 6) * 11,
            rotate: i * 47,
          });
        }),
        path('M30,62 C32,44 46,34 62,32 C48,42 40,52 38,68 Z', faded(colours.white, 0.9)),
      ),
      line('M19,74 H8 V62', colours.amber, 4),
      circle(8, 60, 5, colours.coral),
      place(
        mascot({
          mood: 'excited',
          holds: place(draw(box(-17, -10, 34, 20, colours.coral, 3), path(star(7), colours.white)), {
            y: -12,
            rotate: 10,
          }),
        }),
        { x: 132, y: 148, scale: 0.58 },
      ),
      confetti(170, 40, 12, 8),
    ),
  ),
  'package_bg.png': shownAt(328, 100, 3, () =>
    draw(
      box(0, 0, 328, 100, gradient('#F1FBF8', '#DDF5EC')),
      circle(268, 34, 17, '#FFF6DB'),
      place(cloud(colours.white), { x: 58, y: 34, scale: 0.5 }),
      place(cloud(colours.white), { x: 206, y: 24, scale: 0.36 }),
      duotone(
        '#A9DECB',
        '#F4FCF9',
        draw(place(mountain(150, 62), { x: 240, y: 92 }), place(mountain(120, 44), { x: 176, y: 92 })),
      ),
      hills(328, 80, 100, '#C3EBDC', 5),
      hills(328, 90, 100, '#B2E4D1', 2),
    ),
  ),
  'coin.png': {
    width: 24,
    height: 24,
    densities: [1, 2, 3],
    // This entry gives its size directly and lists densities, because `shownAt` is meant for a
    // single file. The drawing stays in the 24 by 24 points of density 1, and the three files
    // measure 24, 48 and 72 pixels. The star is handed to the coin as its face and shrinks with
    // it: a size of 21 at a scale of 0.25 ends up as 5.25.
    draw: () => place(coin(path(star(21), '#C77C00')), { x: 11.4, y: 11.4, scale: 0.25 }),
  },
  'scratch_card.png': shownAt(250, 250, 3, () =>
    clip(
      roundedBox(0, 0, 250, 250, 12),
      box(0, 0, 250, 250, colours.white),
      each(range(12), (i) =>
        place(path('M0,0 L-26,-220 H26 Z', '#FFFAEB'), { x: 125, y: 128, rotate: i * 30 + 15 }),
      ),
      circle(125, 128, 150, glow(colours.white, faded(colours.white, 0))),
      circle(125, 128, 74, glow(colours.white, faded(colours.white, 0))),
      confetti(250, 62, 24, 6),
      place(gift(colours.green), { x: 125, y: 46, scale: 0.62 }),
      place(confetti(250, 40, 14, 9), { y: 200 }),
      place(coinStack(3), { x: 34, y: 228, scale: 0.8 }),
      place(coin(), { x: 70, y: 228, scale: 0.34 }),
      place(suitcase(), { x: 214, y: 222, scale: 0.5, rotate: 6 }),
    ),
  ),
  'stories.png': shownAt(360, 74, 3, () =>
    duotone(
      '#86D8BC',
      '#DDF6EE',
      draw(
        hills(360, 46, 74, '#DDDDDD', 6),
        place(sights(), { x: 8, y: 68, scale: 0.7 }),
        place(sights(), { x: 262, y: 69, scale: 0.56 }),
        hills(360, 66, 74, '#888888', 3),
      ),
    ),
  ),
  'revised-itinerary.jpg': shownAt(328, 160, 3, () =>
    draw(
      box(0, 0, 328, 160, gradient('#D9F5FF', MINT_PAGE)),
      place(cloud(), { x: 46, y: 46, scale: 0.6 }),
      place(cloud(), { x: 292, y: 64, scale: 0.7 }),
      groundShadow(164, 142, 240),
      place(map(), { x: 168, y: 78, scale: 1.7 }),
      place(calendar(), { x: 64, y: 106, scale: 0.82, rotate: -6 }),
      place(
        draw(
          circle(0, 0, 25, colours.white),
          circle(0, 0, 21, colours.green),
          line('M-10,-3 A11,11 0 0 1 9,-6 M10,3 A11,11 0 0 1 -9,6', colours.white, 3.6),
          path('M4,-5 L13,-12 V-1.6 Z M-4,5 L-13,12 V1.6 Z', colours.white),
        ),
        { x: 270, y: 114 },
      ),
    ),
  ),
  'support_banner.png': shownAt(360, 270, 3, () =>
    draw(
      circle(180, 142, 118, faded(colours.white, 0.6)),
      circle(180, 142, 92, faded(colours.white, 0.7)),
      groundShadow(180, 254, 270, colours.pine, 0.12),
      place(palm(190), { x: 24, y: 254, scale: 0.8 }),
      place(bush(70, colours.greenDark), { x: 326, y: 254 }),
      place(
        phone(
          place(headAndShoulders({ ...cast.agentNisha, mood: 'laugh' }, 60), { y: -3, scale: 0.8 }),
          colours.mint,
        ),
        { x: 180, y: 150, scale: 2.02 },
      ),
      place(
        draw(
          speechBubble(74, 44, colours.green),
          each([-14, 0, 14], (x) => circle(x, 0, 4.4, colours.white)),
        ),
        {
          x: 262,
          y: 74,
        },
      ),
      place(
        draw(
          speechBubble(70, 42, colours.yellow, 'right'),
          line('M-20,-5 H20 M-20,6 H8', colours.white, 4.4),
        ),
        { x: 92, y: 84 },
      ),
      place(
        person({
          ...cast.arjun,
          pose: poses.holdPhone,
          turn: 1,
          inRightHand: place(phone(), { y: -8, scale: 0.2 }),
        }),
        {
          x: 84,
          y: 252,
          scale: 0.68,
        },
      ),
      place(person({ ...cast.meera, pose: { leftArm: [-118, -168] }, turn: -1 }), {
        x: 276,
        y: 252,
        scale: 0.68,
      }),
      place(suitcase(), { x: 314, y: 232, scale: 0.46 }),
    ),
  ),
  'loyalty_coin.png': shownAt(100, 100, 3, () =>
    draw(
      place(coin(), { x: 48, y: 50, scale: 0.94 }),
      sparkle(88, 16, 9, colours.white),
      sparkle(12, 86, 7, colours.white),
      sparkle(92, 84, 5, colours.white),
    ),
  ),
  'splashImage.webp': shownAt(375, 812, 2, () => valley(375, 812), { quality: 70 }),
  'splashImageAndroid.webp': shownAt(360, 720, 2, () => valley(360, 720), { quality: 70 }),
  'starterScreenBackground.jpg': shownAt(375, 812, 2, () => shore(375, 812), { quality: 62 }),
  'starterScreenBackgroundAndroid.jpg': shownAt(360, 720, 2, () => shore(360, 720), { quality: 62 }),
  'starter_screen_top.jpg': shownAt(
    360,
    400,
    3,
    () =>
      draw(
        box(0, 0, 360, 400, gradient('#8FE0F5', '#EFFBFF')),
        sun(286, 118, 26),
        place(cloud(), { x: 60, y: 110, scale: 0.7, opacity: 0.9 }),
        place(cloud(), { x: 220, y: 92, scale: 0.45, opacity: 0.8 }),
        place(balloon(), { x: 318, y: 234, scale: 0.5 }),
        place(balloon(colours.violet, colours.lilac), { x: 52, y: 250, scale: 0.36 }),
        place(draw(place(vapour(170), { x: -100, y: -4 }), aeroplane()), {
          x: 176,
          y: 190,
          scale: 1.12,
          rotate: -9,
        }),
        cloudBank(360, 306, 400, '#E6F6FC', 0.9, 3),
        cloudBank(360, 330, 400, '#F4FBFE', 0.8, 8),
        cloudBank(360, 350, 400, colours.white, 0.7, 5),
      ),
    { quality: 78 },
  ),
  'starter_screen_bottom.jpg': shownAt(
    360,
    240,
    2,
    () =>
      draw(
        box(0, 0, 360, 240, colours.white),
        place(mountain(240, 130, '#C7D8EE', '#EBF1FA'), { x: 90, y: 190 }),
        place(mountain(260, 160, '#B1C5E4', '#E6EEF9'), { x: 270, y: 190 }),
        hills(360, 150, 240, '#8FDDBB', 4),
        place(sights(), { x: 0, y: 196, scale: 0.94 }),
        hills(360, 194, 240, colours.green, 2),
        hills(360, 216, 240, colours.greenDark, 5),
      ),
    { quality: 70 },
  ),
  'starterImage.jpg': shownAt(
    360,
    200,
    3,
    () =>
      draw(
        sky(360, 200, 'dusk'),
        stars(360, 70, 24),
        sun(236, 112, 26, '#FFD98A'),
        place(cloud('#F7B3B9'), { x: 196, y: 52, scale: 0.5, opacity: 0.4 }),
        place(mountain(200, 74, '#8E5AA8', false), { x: 96, y: 130 }),
        place(mountain(150, 50, '#9D62AB', false), { x: 320, y: 130 }),
        box(0, 128, 360, 72, gradient('#B5638F', '#3C2A86')),
        each([134, 141, 149, 158], (y, i) =>
          line(`M${218 - i * 5},${y} h${36 + i * 10}`, faded('#FFD98A', 0.8), 2.6),
        ),
        place(sailboat('#F98C7B'), { x: 164, y: 140, scale: 0.42 }),
        path('M0,160 C80,150 150,176 230,182 S330,172 360,176 V200 H0 Z', '#231555'),
        duotone(
          '#1B0F4A',
          '#4A2F96',
          draw(place(palm(150), { x: 298, y: 188 }), place(palm(110), { x: 342, y: 190, flip: true })),
        ),
      ),
    { quality: 74 },
  ),
  'flightVoucherHeader.jpg': shownAt(
    360,
    244,
    3,
    () =>
      draw(
        box(0, 0, 360, 244, gradient('#2B4FA8', '#F3A58F')),
        stars(360, 80, 20, 3),
        circle(280, 168, 60, faded('#FFE2A6', 0.35)),
        circle(280, 168, 30, '#FFE2A6'),
        // The aeroplane stays clear of the white text that the voucher shows in the middle.
        place(draw(place(vapour(90), { x: -100, y: -4 }), aeroplane()), {
          x: 306,
          y: 156,
          scale: 0.34,
          rotate: -8,
        }),
        cloudBank(360, 206, 244, '#E98F93', 0.9, 4),
        cloudBank(360, 226, 244, '#C86F8E', 0.7, 9),
      ),
    { quality: 74 },
  ),
  'side-menu-bg.png': shownAt(280, 640, 2, () =>
    draw(
      box(0, 0, 280, 640, gradient(colours.white, MINT_PAGE)),
      place(brandMark('#D5F4EA', '#C5EFE1'), { x: 236, y: 70, scale: 1.6 }),
      place(cloud(colours.white), { x: 60, y: 470, scale: 0.6 }),
      place(mountain(220, 120, '#CDEFE3', '#F1FBF8'), { x: 200, y: 610 }),
      hills(280, 560, 640, '#BDEBDA', 4),
      duotone('#7BD3B5', '#BDEBDA', place(palm(120), { x: 34, y: 604 })),
      hills(280, 600, 640, '#A5E3CD', 7),
    ),
  ),
  'agent-into-bg-pattern.png': shownAt(205, 108, 3, () =>
    draw(
      path('M0,0 H205 C196,36 150,30 122,52 S60,112 0,104 Z', faded(colours.mint, 0.35)),
      path('M0,0 H150 C142,26 104,22 84,40 S40,78 0,74 Z', faded(colours.mint, 0.6)),
      dashed('M14,62 C40,16 70,70 112,26', colours.green, 2, '1 6'),
      place(paperPlane(colours.yellow), { x: 126, y: 22, scale: 0.32 }),
      place(dotGrid(4, 3, 8, colours.white, 1.6), { x: 16, y: 16 }),
    ),
  ),
  'travelprofileWelcome.png': shownAt(296, 313, 3, () =>
    draw(
      sky(296, 313, 'day'),
      sun(230, 60, 22),
      place(cloud(), { x: 66, y: 64, scale: 0.7 }),
      place(cloud(), { x: 170, y: 44, scale: 0.4, opacity: 0.8 }),
      place(balloon(), { x: 28, y: 118, scale: 0.36 }),
      place(mountain(210, 130, '#9DB7DA'), { x: 220, y: 214 }),
      place(mountain(170, 96, colours.slate), { x: 130, y: 214 }),
      hills(296, 196, 313, '#7FD6B2', 3),
      sea(296, 214, 260, '#2CB7C2'),
      place(sailboat(), { x: 164, y: 230, scale: 0.3 }),
      path('M0,262 C60,240 150,262 296,244 V313 H0 Z', '#35BE8C'),
      path('M0,290 C90,272 200,296 296,280 V313 H0 Z', colours.greenDark),
      place(signpost(), { x: 226, y: 292, scale: 0.92 }),
      place(person({ ...cast.joseph, backpack: colours.yellow, pose: poses.point, turn: 1 }), {
        x: 128,
        y: 296,
        scale: 0.74,
      }),
      place(person({ ...cast.meera, hat: 'sunhat', hatColour: colours.cream, turn: 1 }), {
        x: 74,
        y: 298,
        scale: 0.72,
      }),
      place(suitcase(colours.violet), { x: 34, y: 280, scale: 0.46 }),
    ),
  ),
  'loginBackground.jpg': shownAt(360, 720, 2, () => nightTown(360, 720), { quality: 60 }),
  'flag-bg.png': shownAt(100, 100, 3, () =>
    draw(
      // The foot of the mountains fades out above the card's text.
      path(
        'M23,78 L52,34 L74,64 L84,52 L102,78 Z',
        gradient(faded(colours.white, 0.3), faded(colours.white, 0)),
      ),
      path('M52,34 L66,53 L58,58 L52,52 L45,59 L38,55 Z', faded(colours.white, 0.4)),
      line('M52,36 V6', faded(colours.white, 0.9), 2.4),
      path('M53,6 C62,1 70,12 82,6 V24 C70,30 62,19 53,24 Z', colours.yellow),
      path('M53,18 C62,13 70,24 82,18 V24 C70,30 62,19 53,24 Z', colours.amber),
      place(path(star(4.4), colours.white), { x: 67, y: 14 }),
    ),
  ),
  'referral.png': {
    width: 108,
    height: 92,
    densities: [1, 2, 3],
    // Coordinates are those of the 108 by 92 canvas, and the listed densities make files up to 324
    // by 276 pixels. The two friends stand 26 to either side of the middle at 54, with feet on the
    // same line, and turn towards each other; gift and coin share that middle, so the three belong
    // together when something moves. The values of `cast` are spread first, so the pose, turn and
    // mood written after them win. The shadow comes first to lie under the feet, and the gift
    // after the people to lie in front of them.
    draw: () =>
      draw(
        groundShadow(54, 89, 100, colours.pine, 0.14),
        place(
          person({
            ...cast.kavya,
            pose: { rightArm: [122, 150], leftArm: [-14, 10] },
            turn: 1,
            mood: 'laugh',
          }),
          {
            x: 28,
            y: 88,
            scale: 0.39,
          },
        ),
        place(person({ ...cast.harpreet, pose: { leftArm: [-122, -150] }, turn: -1 }), {
          x: 80,
          y: 88,
          scale: 0.39,
        }),
        place(gift(), { x: 54, y: 78, scale: 0.24 }),
        place(coin(), { x: 54, y: 17, scale: 0.2 }),
        sparkle(40, 5, 4),
        sparkle(67, 4, 3, colours.coral),
      ),
  },
  'chat-bg.png': shownAt(360, 482, 2, () =>
    each(wallpaper, (row, y) =>
      each(row, (name, x) =>
        place(doodles[name](colours.mintDeep), {
          x: 38 + x * 90 + (y % 2) * 30,
          y: 42 + y * 78 + (x % 2) * 20,
          rotate: (((x + y * 4) * 37) % 50) - 25,
          scale: 0.86,
        }),
      ),
    ),
  ),
  'login-image.png': shownAt(385, 79, 3, () =>
    draw(
      place(cloud(), { x: 56, y: 24, scale: 0.3 }),
      place(cloud(), { x: 232, y: 18, scale: 0.34 }),
      place(aeroplane(), { x: 166, y: 11, scale: 0.17, rotate: -8 }),
      place(sights(), { x: 2, y: 79 }),
    ),
  ),
  'splash.png': shownAt(360, 720, 2, () =>
    draw(
      place(logo(), { x: 70, y: 300, scale: 0.5 }),
      dashed('M60,470 C120,380 220,480 296,396', colours.mintDeep, 3, '1 9'),
      place(paperPlane(colours.yellow), { x: 312, y: 384, scale: 0.5 }),
      place(
        draw(
          ellipse(0, 4, 164, 16, '#DDF5EC'),
          path('M-150,4 C-120,-34 -50,-30 -10,-26 S110,-40 150,4 Z', '#8FDDBB'),
          path('M-150,4 C-90,-14 60,-20 150,4 Z', colours.green),
          place(house(), { x: 46, y: -18, scale: 0.7 }),
          place(palm(150), { x: -70, y: -10, scale: 0.9 }),
          place(tree(80), { x: 96, y: -10, scale: 0.8 }),
          place(suitcase(), { x: -14, y: -22, scale: 0.44 }),
        ),
        { x: 180, y: 650 },
      ),
    ),
  ),
  'no-uploads.png': shownAt(200, 150, 3, () =>
    draw(
      place(path(blob(180, 124, 5), MINT_PAGE), { x: 100, y: 78 }),
      groundShadow(100, 134, 150),
      path('M44,54 Q44,46 52,46 H84 L94,56 H150 Q156,56 156,62 V128 H44 Z', colours.amber),
      place(mascotHead('happy'), { x: 100, y: 60, scale: 0.56 }),
      solid(
        'M36,74 H164 Q170,74 169,80 L160,126 Q159,132 152,132 H48 Q41,132 40,126 L31,80 Q30,74 36,74 Z',
        colours.yellow,
        {
          depth: 5,
          shade: '#F2B81E',
        },
      ),
      line('M100,114 V92 M90,101 L100,91 L110,101', colours.white, 5),
      sparkle(28, 40, 6),
      sparkle(172, 44, 8, colours.violet),
    ),
  ),
  'passport-sample.png': shownAt(360, 154, 3, () =>
    clip(
      `M0,0H360V137${range(18)
        .map((i) => `L${350 - i * 20},${i % 2 ? 137 : 142}`)
        .join('')}L0,137Z`,
      place(
        passportDataPage(
          each([58, 103], (y) =>
            box(164, y, 288, 42, faded(colours.yellow, 0.45), 8, {
              stroke: colours.amber,
              'stroke-width': 2.4,
            }),
          ),
        ),
        { scale: 0.75 },
      ),
    ),
  ),
  'agent-mask.png': shownAt(150, 150, 3, () =>
    draw(
      circle(75, 75, 75, colours.mint),
      clip(disc(75, 75, 75), circle(75, 60, 56, faded(colours.white, 0.5)), team()),
    ),
  ),
  'payment-icons.png': shownAt(294, 61, 3, () =>
    draw(
      path('M77,9 V6 A5,5 0 0 1 87,6 V9', 'none', { stroke: colours.greenDark, 'stroke-width': 2 }),
      box(74.5, 8, 15, 11, colours.greenDark, 2.4),
      text('Safe and secure payments', 96, 17, 13, colours.forest, { anchor: 'start' }),
      chip(51, place(bankCard(), { scale: 0.3 })),
      chip(99, place(phone(place(line('M-10,0 L-2,8 L12,-8', colours.green, 6), {})), { scale: 0.26 })),
      chip(147, bankHouse(colours.indigo)),
      chip(195, place(wallet(), { scale: 0.3 })),
      chip(243, place(coin(), { scale: 0.26 })),
    ),
  ),
};
