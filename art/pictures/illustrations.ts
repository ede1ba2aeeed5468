import { brandMark } from '#art/kit/brand';
import { hotel, temple } from '#art/kit/buildings';
import { cast } from '#art/kit/cast';
import { colours, darker, faded } from '#art/kit/colours';
import { thumb } from '#art/kit/hand';
import { bush, cloud, island, palm, tree } from '#art/kit/landscape';
import { mascot } from '#art/kit/mascot';
import {
  backpack,
  bankCard,
  bell,
  book,
  camera,
  clipboard,
  coconutDrink,
  coinStack,
  magnifier,
  map,
  phone,
  photo,
  suitcase,
} from '#art/kit/objects';
import { headAndShoulders, person, poses } from '#art/kit/person';
import {
  beachScene,
  flightScene,
  hotelScene,
  lagoonScene,
  mountainScene,
  templeScene,
  type Scene,
} from '#art/kit/scenes';
import { groundShadow, solid } from '#art/kit/shading';
import {
  blob,
  check,
  confetti,
  cross,
  dashed,
  dotGrid,
  exclamation,
  heart,
  signBadge,
  sparkle,
  speechBubble,
  star,
} from '#art/kit/shapes';
import { box, circle, clip, disc, draw, each, ellipse, line, path, place, type Drawing } from '#art/kit/svg';
import { text } from '#art/kit/text';
import { aeroplane, balloon, paperPlane } from '#art/kit/vehicles';
import type { Picture, PictureTable } from '#art/picture';

/** Most illustrations stand on the same stage: a pale pebble with a few glints, transparent around it. */
const spot = (backdrop: string, seed: number, content: () => Drawing): Picture => ({
  width: 600,
  height: 450,
  draw: () =>
    draw(
      place(path(blob(510, 370, seed), backdrop), { x: 300, y: 225 }),
      place(dotGrid(4, 3, 13, faded(colours.white, 0.9), 2.4), { x: 132, y: 122 }),
      content(),
    ),
});

/** States that dialogs show at any size: one big sign, little around it. */
const alert = (backdrop: string, sign: Drawing, around: Drawing): Picture => ({
  width: 480,
  height: 360,
  draw: () =>
    draw(
      place(path(blob(400, 300, 6), backdrop), { x: 240, y: 184 }),
      around,
      place(sign, { x: 240, y: 180 }),
    ),
});

const thoughtBubble = (x: number, y: number, content: Drawing) =>
  place(
    draw(
      path(
        'M-66,46 C-104,46 -108,0 -74,-6 C-76,-48 -26,-62 -4,-40 C16,-70 76,-58 70,-16 C106,-14 104,46 66,46 Z',
        colours.white,
      ),
      circle(-66, 64, 9, colours.white),
      circle(-82, 82, 5, colours.white),
      content,
    ),
    { x, y },
  );

const printOf = (scene: Scene) => photo(place(scene(200, 190), { x: -29, y: -28, scale: 0.3 }));

/** Translucent swells that run out of a lower left corner at (0, 0), to lie on any dark colour. */
const cornerWaves = (width: number, height: number) =>
  each([1, 0.76, 0.5], (size) =>
    place(
      path(
        `M0,0V${-height * 0.86}C${width * 0.16},${-height * 1.12} ${width * 0.3},${-height * 0.66} ${width * 0.46},${-height * 0.62}` +
          `S${width * 0.72},${-height * 0.1} ${width},0Z`,
        faded(colours.white, 0.1),
      ),
      { scale: size },
    ),
  );

/** A scene that fills the pebble behind a spot illustration. */
const framed = (scene: Scene, seed: number) =>
  place(clip(blob(500, 360, seed), place(scene(580, 400), { x: -290, y: -200 })), { x: 300, y: 225 });

const priceTag = (label: string, colour: string) =>
  draw(
    solid('M-34,-18 H22 L40,0 L22,18 H-34 Q-40,18 -40,12 V-12 Q-40,-18 -34,-18 Z', colour, { depth: 4 }),
    circle(26, 0, 4.5, colours.white),
    text(label, -8, 7.5, 21, colours.white, { weight: 900 }),
  );

const desk = (x: number, y: number, width: number) =>
  draw(
    box(x, y, width, 12, '#B98248', 5),
    box(x + 18, y + 12, 10, 70, '#945819'),
    box(x + width - 28, y + 12, 10, 70, '#945819'),
  );

const stranded: Picture = spot(colours.mint, 4, () =>
  draw(
    groundShadow(300, 388, 420),
    place(bush(90, colours.greenDark), { x: 120, y: 388 }),
    thoughtBubble(
      392,
      160,
      draw(
        place(island(110), { y: 32 }),
        place(palm(70), { x: -12, y: 30 }),
        circle(34, -20, 10, colours.yellow),
      ),
    ),
    place(person({ ...cast.meera, hat: 'sunhat', hatColour: colours.cream, turn: 1, pose: poses.think }), {
      x: 262,
      y: 386,
      scale: 1.42,
    }),
    place(suitcase(colours.violet), { x: 368, y: 330, scale: 1.2 }),
    place(backpack(colours.coral), { x: 446, y: 352, scale: 0.8 }),
  ),
);

export const pictures: PictureTable = {
  'no-bookings-image.png': stranded,
  'saved-itineraries-empty.png': spot(colours.lilacPale, 7, () =>
    draw(
      groundShadow(300, 386, 440),
      place(map(), { x: 230, y: 250, scale: 2.8, rotate: -4 }),
      place(mascot({ holds: place(magnifier(colours.coral), { x: 16, y: -16, scale: 0.7, flip: true }) }), {
        x: 424,
        y: 386,
        scale: 1.5,
      }),
      sparkle(112, 110, 14),
      sparkle(350, 72, 10, colours.violet),
    ),
  ),
  'wishlist-empty.png': spot('#E3F7FF', 3, () =>
    draw(
      place(cloud(), { x: 150, y: 206, scale: 1 }),
      place(cloud(), { x: 440, y: 304, scale: 1.2 }),
      place(
        draw(
          line('M-62,20 L-20,152 M62,20 L20,152 M0,80 V150', colours.brown, 2.4),
          place(solid(heart(190), colours.coral, { depth: 16 }), {}),
          clip(
            heart(190),
            ellipse(-46, -50, 18, 28, faded(colours.white, 0.3), { transform: 'rotate(38 -46 -50)' }),
          ),
          place(suitcase(colours.yellow), { y: 196, scale: 0.95 }),
        ),
        { x: 300, y: 136 },
      ),
      each(
        [
          [120, 90, 26],
          [468, 130, 34],
          [420, 70, 18],
          [176, 320, 20],
        ] as const,
        ([x, y, size], i) =>
          place(path(heart(size), [colours.rose, colours.coral, colours.violet, colours.yellow][i] ?? ''), {
            x,
            y,
            rotate: i * 14 - 18,
          }),
      ),
    ),
  ),
  'banner-block-cards.png': {
    width: 700,
    height: 300,
    draw: () =>
      draw(
        place(path(blob(640, 250, 5), colours.mintPale), { x: 350, y: 152 }),
        dashed('M60,210 C140,60 250,260 350,120 S560,40 640,110', colours.green, 4, '1 11'),
        place(printOf(mountainScene), { x: 180, y: 150, scale: 1.9, rotate: -9 }),
        place(printOf(templeScene), { x: 510, y: 156, scale: 1.9, rotate: 8 }),
        place(printOf(beachScene), { x: 345, y: 138, scale: 2.2, rotate: -1 }),
        place(paperPlane(colours.yellow), { x: 620, y: 70, scale: 0.8 }),
      ),
  },
  'leisure-illustration.png': {
    width: 750,
    height: 430,
    quality: 80,
    draw: () =>
      draw(
        beachScene(750, 430, 'sunset'),
        groundShadow(360, 398, 300, colours.brown, 0.2),
        line('M250,396 L286,330 M436,396 L420,350', '#945819', 8),
        line('M224,262 L300,346 L470,346', colours.white, 14),
        line('M224,262 L300,346 L470,346', colours.coral, 14, { 'stroke-dasharray': '10 22' }),
        place(
          person({
            ...cast.joseph,
            bottomColour: colours.indigo,
            inRightHand: place(coconutDrink(), { y: -10, scale: 0.4, rotate: 40 }),
            glasses: 'sun',
            hat: 'sunhat',
            hatColour: colours.straw,
            turn: 1,
            pose: {
              lean: -42,
              leftLeg: [98, 82],
              rightLeg: [92, 86],
              leftArm: [-150, 100],
              rightArm: [70, 132],
            },
          }),
          { x: 316, y: 436, scale: 1.1 },
        ),
        place(suitcase(colours.violet), { x: 540, y: 358, scale: 0.7 }),
      ),
  },
  'pre-chat-support.png': spot(colours.mintPale, 8, () =>
    draw(
      place(headAndShoulders({ ...cast.agentNisha, mood: 'laugh' }, 70), { x: 300, y: 176, scale: 2.6 }),
      desk(110, 354, 380),
      place(
        draw(
          box(-54, -66, 108, 70, colours.ink, 8),
          place(brandMark(colours.mint, colours.white), { y: -32, scale: 0.3 }),
          box(-70, 2, 140, 7, colours.steel, 3.5),
        ),
        { x: 300, y: 346 },
      ),
      place(
        draw(
          speechBubble(118, 66, colours.green),
          each([-24, 0, 24], (x) => circle(x, 0, 7, colours.white)),
        ),
        { x: 462, y: 118 },
      ),
      place(
        draw(speechBubble(96, 58, colours.yellow, 'right'), line('M-28,-8 H28 M-28,8 H10', colours.white, 6)),
        { x: 140, y: 156 },
      ),
      place(bush(54), { x: 436, y: 355 }),
      place(clipboard(), { x: 172, y: 314, scale: 0.8 }),
    ),
  ),
  'no-stories-illustration.jpg': {
    width: 750,
    height: 750,
    quality: 72,
    draw: () =>
      draw(
        mountainScene(750, 750, 'dawn'),
        line('M-10,70 Q375,170 760,60', colours.brown, 4),
        each(
          [
            [130, 190, -5, beachScene],
            [370, 212, 3, templeScene],
            [610, 186, -3, lagoonScene],
          ] as const,
          ([x, y, rotate, scene]) =>
            place(draw(place(printOf(scene), { scale: 2 }), box(-6, -82, 12, 30, colours.straw, 3)), {
              x,
              y,
              rotate,
            }),
        ),
        groundShadow(350, 708, 300, colours.pine, 0.3),
        place(
          person({
            ...cast.zoya,
            pose: { leftArm: [-30, 128], rightArm: [30, -128] },
            backpack: colours.yellow,
          }),
          { x: 300, y: 706, scale: 1.6 },
        ),
        place(camera(), { x: 300, y: 440, scale: 0.62 }),
        place(person({ ...cast.harpreet, pose: poses.cheer, mood: 'laugh' }), { x: 470, y: 706, scale: 1.6 }),
      ),
  },
  'on-chat-no-internet.png': spot(colours.fog, 9, () =>
    draw(
      groundShadow(290, 388, 380),
      place(cloud(), { x: 410, y: 176, scale: 1.7 }),
      place(signBadge(24, colours.coral, cross(28)), { x: 470, y: 170 }),
      line('M60,392 C130,392 150,330 196,336', colours.dusk, 7),
      place(draw(box(-4, -15, 30, 30, colours.dusk, 7), line('M26,-7 h13 M26,7 h13', colours.steel, 5)), {
        x: 196,
        y: 336,
        rotate: 8,
      }),
      place(
        draw(
          box(-26, -15, 26, 30, colours.dusk, 7),
          line('M0,0 C60,20 60,80 130,58 S220,50 260,52', colours.dusk, 7),
        ),
        { x: 398, y: 334, rotate: 2 },
      ),
      place(mascot({ mood: 'sad', wave: false }), { x: 306, y: 388, scale: 1.65 }),
      line('M240,336 l-10,-10 M244,320 l-4,-14 M364,322 l8,-12 M372,336 l12,-6', colours.yellow, 5),
    ),
  ),
  'help-and-support-image.png': spot('#FFF3D1', 2, () =>
    draw(
      place(headAndShoulders(cast.agentVikram, 80), { x: 216, y: 196, scale: 2.2 }),
      place(headAndShoulders({ ...cast.agentNisha, mood: 'laugh' }, 80), { x: 376, y: 206, scale: 2.2 }),
      path('M76,352 H524 L500,428 Q498,434 490,434 H110 Q102,434 100,428 Z', colours.greenDark),
      box(60, 342, 480, 16, colours.pine, 8),
      place(brandMark(colours.white, colours.yellow), { x: 300, y: 396, scale: 0.5 }),
      place(
        draw(
          speechBubble(90, 66, colours.violet, 'right'),
          text('?', 0, 17, 50, colours.white, { weight: 900 }),
        ),
        { x: 108, y: 126 },
      ),
      place(draw(speechBubble(90, 66, colours.coral), path(heart(36), colours.white)), { x: 500, y: 124 }),
      place(bell(), { x: 488, y: 320, scale: 0.5 }),
    ),
  ),
  'payment-complete.png': spot(colours.mint, 5, () =>
    draw(
      place(confetti(440, 200, 34), { x: 80, y: 34 }),
      groundShadow(300, 398, 420),
      place(
        phone(
          draw(
            circle(0, -8, 14, colours.green),
            place(check(15), { y: -8 }),
            line('M-11,16 H11 M-7,24 H7', colours.steel, 2.6),
          ),
          colours.white,
        ),
        { x: 300, y: 246, scale: 3 },
      ),
      place(person({ ...cast.arjun, pose: poses.cheer, mood: 'laugh' }), { x: 160, y: 396, scale: 1.3 }),
      place(person({ ...cast.meera, pose: poses.cheer, mood: 'laugh' }), { x: 440, y: 396, scale: 1.3 }),
      place(suitcase(colours.coral), { x: 224, y: 362, scale: 0.72 }),
    ),
  ),
  'payment-success.png': spot(colours.mintPale, 11, () =>
    draw(
      place(confetti(400, 120, 20, 8), { x: 100, y: 50 }),
      groundShadow(300, 372, 360),
      place(bankCard(colours.violet), { x: 320, y: 196, scale: 2.9, rotate: 7 }),
      place(bankCard(colours.greenDark), { x: 290, y: 238, scale: 2.9, rotate: -7 }),
      place(coinStack(5), { x: 146, y: 364, scale: 1.2 }),
      place(coinStack(3), { x: 206, y: 368, scale: 1.2 }),
      place(signBadge(44, colours.green, check(46)), { x: 430, y: 316 }),
    ),
  ),
  'payment-failure.png': spot(colours.blush, 12, () =>
    draw(
      groundShadow(300, 372, 360),
      place(clip('M-60,-50 H8 L-6,-22 L10,-4 L-8,16 L4,50 H-60 Z', bankCard(colours.indigo)), {
        x: 268,
        y: 222,
        scale: 3,
        rotate: -8,
      }),
      place(clip('M60,-50 H8 L-6,-22 L10,-4 L-8,16 L4,50 H60 Z', bankCard(colours.indigo)), {
        x: 322,
        y: 230,
        scale: 3,
        rotate: 9,
      }),
      line('M286,96 l-8,-28 M316,92 l6,-30 M250,110 l-20,-20', colours.yellow, 8),
      place(signBadge(44, colours.coral, cross(46)), { x: 430, y: 322 }),
    ),
  ),
  'Alert-icons-success.png': alert(
    colours.mintPale,
    signBadge(78, colours.green, check(86)),
    draw(
      place(confetti(380, 270, 26, 12), { x: 50, y: 36 }),
      dashed('M60,280 C110,330 380,330 410,120', colours.mintDeep, 4),
      place(paperPlane(colours.yellow), { x: 414, y: 86, scale: 0.9, rotate: -24 }),
    ),
  ),
  'Alert-icons-failure.png': alert(
    colours.blush,
    draw(
      path(
        'M-10,-84 C60,-90 92,-40 88,6 C84,60 40,88 -6,84 C-60,82 -90,40 -86,-8 C-82,-54 -50,-82 -10,-84 Z',
        colours.coral,
      ),
      cross(84),
    ),
    draw(
      place(cloud(), { x: 118, y: 136, scale: 0.9 }),
      place(cloud(), { x: 352, y: 290, scale: 0.9 }),
      dashed('M40,240 C80,200 110,240 140,220', colours.rose, 4),
      place(paperPlane(colours.white), { x: 396, y: 92, scale: 0.8, rotate: 62 }),
      line('M92,276 l-12,16 M116,290 l-4,20 M72,256 l-18,6', colours.yellow, 6),
    ),
  ),
  'Alert-icons-info.png': alert(
    colours.lilacPale,
    signBadge(
      78,
      colours.violet,
      draw(circle(0, -34, 10, colours.white), line('M-10,-8 H2 V36 M-14,38 H18', colours.white, 14)),
    ),
    draw(
      place(map(), { x: 98, y: 272, scale: 0.95, rotate: -8 }),
      place(draw(speechBubble(84, 52, colours.yellow), line('M-22,-7 H22 M-22,7 H8', colours.white, 5)), {
        x: 392,
        y: 92,
      }),
      sparkle(96, 90, 14),
      sparkle(404, 280, 11, colours.violet),
    ),
  ),
  'Alert-icons.png': alert(
    '#FFF3D1',
    draw(
      path('M-13,-86 Q0,-104 13,-86 L96,62 Q104,80 84,80 H-84 Q-104,80 -96,62 Z', colours.yellow),
      path('M13,-86 L96,62 Q104,80 84,80 H40 Z', darker(colours.yellow, 0.08)),
      place(exclamation(112, colours.ink), { y: 18 }),
    ),
    draw(
      sparkle(90, 110, 13, colours.coral),
      sparkle(398, 96, 15, colours.amber),
      place(cloud(), { x: 128, y: 274, scale: 0.7 }),
      place(cloud(), { x: 372, y: 268, scale: 0.7 }),
    ),
  ),
  'logo-custom-trip-illus.png': spot('#E3F7FF', 13, () =>
    draw(
      groundShadow(300, 376, 420),
      place(map(), { x: 290, y: 226, scale: 3.9 }),
      place(temple(), { x: 176, y: 220, scale: 0.66 }),
      place(palm(96), { x: 270, y: 208 }),
      place(hotel(), { x: 352, y: 330, scale: 0.46 }),
      place(
        draw(
          box(-11, -86, 22, 112, colours.yellow, 2),
          box(2, -86, 9, 112, colours.amber),
          box(-11, -104, 22, 20, colours.coral, 6),
          box(-11, -88, 22, 7, colours.steel),
          path('M-11,26 H11 L0,54 Z', colours.sand),
          path('M-4,44 H4 L0,54 Z', colours.ink),
        ),
        { x: 470, y: 280, rotate: 32 },
      ),
    ),
  ),
  'wave-left.png': { width: 300, height: 160, draw: () => place(cornerWaves(300, 160), { y: 160 }) },
  'wave-right.png': {
    width: 300,
    height: 160,
    draw: () => place(cornerWaves(300, 160), { x: 300, rotate: 180 }),
  },
  'visa-widget-wave.png': {
    width: 216,
    height: 154,
    draw: () => place(cornerWaves(216, 154), { x: 216, y: 154, flip: true }),
  },
  'thumbs-up.png': {
    width: 40,
    height: 40,
    densities: [1, 2, 3],
    draw: () => place(thumb(), { x: 20, y: 17.5, scale: 0.5 }),
  },
  'thumbs-down.png': {
    width: 40,
    height: 40,
    densities: [1, 2, 3],
    draw: () =>
      place(thumb('#F2BE8D', colours.coral), { x: 20, y: 22.5, scale: 0.5, rotate: 180, flip: true }),
  },
  'default-agent-image.png': {
    width: 420,
    height: 420,
    draw: () =>
      draw(
        circle(210, 210, 206, colours.mint),
        clip(
          disc(210, 210, 206),
          place(path(blob(300, 260, 3), colours.mintPale), { x: 210, y: 170 }),
          place(headAndShoulders(cast.agentNisha), { x: 210, y: 196, scale: 4.7 }),
        ),
      ),
  },
  'happy-insignia.png': {
    width: 36,
    height: 60,
    densities: [1, 2, 3],
    draw: () =>
      draw(
        sparkle(18, 5, 5),
        sparkle(6, 10, 2.8, colours.white),
        sparkle(30, 10, 2.8, colours.white),
        place(
          solid('M0,46 C-10,26 -32,10 -32,-14 C-32,-56 32,-56 32,-14 C32,10 10,26 0,46 Z', colours.green, {
            depth: 6,
          }),
          { x: 18, y: 36, scale: 0.5 },
        ),
        place(
          draw(
            circle(0, 0, 10.5, colours.white),
            circle(-3.8, -2, 1.5, colours.pine),
            circle(3.8, -2, 1.5, colours.pine),
            line('M-5,2.4 Q0,8 5,2.4', colours.pine, 1.7),
          ),
          { x: 18, y: 29 },
        ),
      ),
  },
  'deals-signup-promo.png': spot('#FFF3D1', 10, () =>
    draw(
      groundShadow(300, 398, 380),
      place(path(star(150, 14, 0.84), colours.yellow), { x: 330, y: 190, opacity: 0.5 }),
      place(phone(place(flightScene(180, 330), { x: -23, y: -46, scale: 0.28 })), {
        x: 380,
        y: 236,
        scale: 3,
      }),
      place(priceTag('40%', colours.coral), { x: 468, y: 110, scale: 1.5, rotate: -14 }),
      place(priceTag('25%', colours.violet), { x: 484, y: 262, scale: 1.25, rotate: 10 }),
      place(priceTag('SALE', colours.greenDark), { x: 300, y: 92, scale: 1.15, rotate: 8 }),
      place(person({ ...cast.kavya, pose: poses.present, turn: 1, mood: 'laugh' }), {
        x: 190,
        y: 396,
        scale: 1.5,
      }),
    ),
  ),
  'explore-vacation.png': spot('#E3F7FF', 14, () =>
    draw(
      framed(beachScene, 14),
      place(aeroplane(), { x: 250, y: 106, scale: 0.62, rotate: -10 }),
      place(
        person({
          ...cast.arjun,
          top: 'tee',
          topColour: colours.coral,
          bottom: 'shorts',
          backpack: colours.greenDark,
          pose: poses.wave,
        }),
        { x: 250, y: 404, scale: 1.15 },
      ),
      place(person({ ...cast.meera, hat: 'sunhat', hatColour: colours.cream, mood: 'laugh' }), {
        x: 340,
        y: 404,
        scale: 1.1,
      }),
      place(suitcase(colours.violet), { x: 414, y: 370, scale: 0.75 }),
    ),
  ),
  'explore-hotel.png': spot(colours.lilacPale, 15, () =>
    draw(
      framed(hotelScene, 15),
      place(
        draw(
          ...[-44, -22, 0, 22, 44].map((x) =>
            place(path(star(12), colours.yellow), { x, y: -Math.cos(x / 40) * 10 }),
          ),
        ),
        { x: 300, y: 52 },
      ),
      place(person({ ...cast.gopal, pose: poses.stand }), { x: 190, y: 402, scale: 0.95 }),
      place(person({ ...cast.lakshmi, pose: poses.wave }), { x: 250, y: 402, scale: 0.92 }),
      place(suitcase(colours.yellow), { x: 388, y: 372, scale: 0.72 }),
      place(suitcase(colours.sea), { x: 436, y: 380, scale: 0.52 }),
    ),
  ),
  'game-fail.png': {
    width: 66,
    height: 72,
    densities: [1, 2, 3],
    draw: () => place(mascot({ mood: 'sad', wave: false }), { x: 33, y: 71, scale: 0.41 }),
  },
  'coming-soon/travel-memories-coming-soon.png': spot(colours.blush, 16, () =>
    draw(
      groundShadow(300, 392, 440),
      place(temple(), { x: 214, y: 316, scale: 1.15 }),
      place(palm(190), { x: 330, y: 316 }),
      place(tree(100), { x: 140, y: 320 }),
      place(balloon(), { x: 456, y: 130, scale: 0.95 }),
      place(book(colours.violet), { x: 290, y: 336, scale: 3.2 }),
      place(printOf(beachScene), { x: 354, y: 330, scale: 1.15, rotate: 5 }),
      place(path(heart(30), colours.coral), { x: 224, y: 384, rotate: -10 }),
      place(camera(), { x: 478, y: 356, scale: 0.95 }),
      place(printOf(lagoonScene), { x: 110, y: 330, scale: 1.1, rotate: -14 }),
      sparkle(118, 90, 15),
      sparkle(344, 66, 11, colours.coral),
    ),
  ),
};
