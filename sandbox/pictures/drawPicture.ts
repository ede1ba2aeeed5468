import { ferrisWheel, hotel, lighthouse, opera, pagoda, palace, temple } from '#art/kit/buildings';
import { cast } from '#art/kit/cast';
import { colours, darker, faded, lighter } from '#art/kit/colours';
import { doodles } from '#art/kit/doodles';
import type { TimeOfDay } from '#art/kit/landscape';
import { cloud, sea, sky, sun } from '#art/kit/landscape';
import { camera, coconutDrink } from '#art/kit/objects';
import type { Person } from '#art/kit/person';
import { headAndShoulders, person, poses } from '#art/kit/person';
import type { Scene } from '#art/kit/scenes';
import {
  beachScene,
  cityScene,
  flightScene,
  hotelScene,
  lagoonScene,
  mountainScene,
  palaceScene,
  templeScene,
} from '#art/kit/scenes';
import { groundShadow } from '#art/kit/shading';
import { randomFrom } from '#art/kit/shapes';
import type { Drawing } from '#art/kit/svg';
import {
  box,
  circle,
  clip,
  draw,
  each,
  ellipse,
  gradient,
  line,
  path,
  place,
  range,
  roundedBox,
} from '#art/kit/svg';
import { text } from '#art/kit/text';
import { balloon, bus, car, paperPlane, sailboat, ship, train } from '#art/kit/vehicles';
import { hotels } from '#sandbox/world/catalogue/hotels';
import type { PictureKind } from '#sandbox/world/picture';
import { headline } from './headline';
import { arena, glassNeedle, ironTower } from './landmarks';

interface Canvas {
  width: number;
  height: number;
  /** The picture's name, which may say more closely what to draw. */
  name: string;
  random: ReturnType<typeof randomFrom>;
}

type Draw = (canvas: Canvas) => Drawing;

const pick = <T>(random: Canvas['random'], items: readonly T[]) =>
  items[Math.floor(random(0, items.length))] as T;

/** One of the kit's scenes in the light of some hour, as seen from one side or the other. */
const landscape =
  (scene: Scene, times: readonly TimeOfDay[] = ['day', 'dawn', 'sunset']) =>
  ({ width, height, random }: Canvas) => {
    const drawing = scene(width, height, pick(random, times));
    return random() < 0.5 ? drawing : place(drawing, { x: width, flip: true });
  };

/** People or things of the size of a person, in front of a scene. */
const inFront =
  (scene: Scene, ...standing: ((canvas: Canvas) => Drawing)[]) =>
  (canvas: Canvas) => {
    const { width, height } = canvas;
    const scale = Math.min(height / 330, width / (130 * standing.length + 60));
    return draw(
      landscape(scene)(canvas),
      each(standing, (drawOne, index) => {
        const x = width * 0.5 + (index - (standing.length - 1) / 2) * 120 * scale;
        return place(draw(groundShadow(0, 2, 90), drawOne(canvas)), { x, y: height * 0.93, scale });
      }),
    );
  };

/** Whether the picture belongs to a hotel too far north for palms and beaches. */
const isNorthern = (name: string) =>
  hotels.some(({ slug, latitude }) => name.startsWith(slug) && latitude > 35);

/** The kit's hotel has one colour, so a building in another stands in its place. */
const paintedHotel = ({ width, height, name, random }: Canvas) => {
  const time = pick(random, ['day', 'dawn', 'sunset'] as const);
  const paint = pick(random, [colours.coral, colours.amber, colours.sea, colours.indigo, colours.violet]);
  return draw(
    (isNorthern(name) ? cityScene : hotelScene)(width, height, time),
    place(hotel(paint), { x: width / 2, y: height * 0.78, scale: (height / 400) * 1.6 }),
  );
};

const landmarks: readonly (readonly [words: RegExp, draw: () => Drawing])[] = [
  [/paris|france|louvre|versailles|seine|eiffel/, ironTower],
  [/rome|italy|colosseum|vatican|vespa/, arena],
  [/dubai|tower|marina/, glassNeedle],
  [/bangkok|chao/, pagoda],
  [/goa/, lighthouse],
];

/** Every city has a landmark of its own; the famous ones have the right one. */
const city = ({ width, height, name, random }: Canvas) => {
  const others = pick(random, [ferrisWheel, palace, opera, lighthouse, temple]);
  const landmark = landmarks.find(([words]) => words.test(name))?.[1] ?? others;
  const scale = Math.min(height / 270, width / 240);
  return draw(
    cityScene(width, height, pick(random, ['day', 'dawn', 'sunset', 'dusk'] as const)),
    place(landmark(), { x: width * random(0.3, 0.7), y: height * 0.86, scale }),
  );
};

const women: readonly Person[] = [cast.meera, cast.lakshmi, cast.zoya, cast.kavya, cast.agentNisha];
const men: readonly Person[] = [cast.arjun, cast.gopal, cast.harpreet, cast.joseph, cast.agentVikram];

const portrait =
  (people: readonly Person[]) =>
  ({ width, height, random }: Canvas) => {
    const backdrop = pick(random, [
      colours.mint,
      colours.straw,
      colours.rose,
      colours.lilac,
      colours.sky,
      colours.sand,
    ]);
    const scale = Math.min(width, height) / 92;
    return draw(
      box(0, 0, width, height, gradient(lighter(backdrop, 0.5), backdrop)),
      place(headAndShoulders(pick(random, people)), { x: width / 2, y: height - 56 * scale, scale }),
    );
  };

const companies: Record<string, readonly Person[]> = {
  couple: [cast.arjun, cast.meera],
  family: [cast.gopal, cast.tara, cast.kabir, cast.kavya],
  friends: [cast.zoya, cast.harpreet, cast.joseph],
  solo: [cast.joseph],
};

const travellers = ({ width, height, name }: Canvas) => {
  const company = companies[name.toLowerCase()] ?? women.slice(0, 1);
  const scale = Math.min(height / 230, width / (70 * company.length + 30));
  return each(company, (one, index) =>
    place(person({ ...one, pose: index ? poses.stand : poses.wave }), {
      x: width / 2 + (index - (company.length - 1) / 2) * 66 * scale,
      y: height - 8 * scale,
      scale,
    }),
  );
};

const room = ({ width, height, name, random }: Canvas) => {
  const wall = pick(random, [colours.cream, colours.mintPale, colours.lilacPale, colours.blush]);
  const cloth = pick(random, [colours.greenDark, colours.coral, colours.indigo, colours.amber]);
  const scale = Math.min(width / 380, height / 270);
  const floor = height * 0.76;
  const outside = isNorthern(name) ? cityScene : pick(random, [beachScene, mountainScene, cityScene]);
  const view = draw(
    box(-58, -66, 116, 84, colours.white, 4),
    place(clip(roundedBox(0, 0, 104, 72, 2), outside(104, 72)), {
      x: -52,
      y: -60,
    }),
    line('M0,-60 V12', colours.white, 4),
  );
  const bed = draw(
    box(-110, -104, 220, 80, '#945819', 10),
    box(-104, -40, 208, 46, colours.white, 8),
    each([-56, 56], (x) => box(x - 40, -66, 80, 34, colours.snow, 12)),
    box(-106, -26, 212, 40, cloth, 6),
    box(-106, -26, 212, 9, lighter(cloth, 0.3), 4),
    each([-92, 84], (x) => box(x, 12, 8, 14, '#7A4A2C')),
  );
  const lamp = draw(
    box(-20, -34, 40, 60, '#B98248', 4),
    line('M0,-34 V-56', colours.brown, 4),
    circle(0, -66, 34, faded(colours.straw, 0.35)),
    path('M-12,-80 H12 L20,-54 H-20 Z', colours.straw),
  );
  return draw(
    box(0, 0, width, height, gradient(lighter(wall, 0.4), darker(wall, 0.06))),
    box(0, floor, width, height - floor, '#D9A873'),
    box(0, floor - 5, width, 5, colours.white),
    place(view, { x: width * 0.5 - 96 * scale, y: floor - 126 * scale, scale }),
    place(lamp, { x: width * 0.5 - 138 * scale, y: floor + 8 * scale, scale }),
    ellipse(width * 0.5 + 20 * scale, floor + 34 * scale, 170 * scale, 20 * scale, lighter(cloth, 0.6)),
    place(bed, { x: width * 0.5 + 20 * scale, y: floor + 10 * scale, scale }),
  );
};

const food = ({ width, height, random }: Canvas) => {
  const cloth = pick(random, [colours.mint, colours.straw, colours.rose, colours.sky]);
  const sauce = pick(random, ['#E8892B', colours.coral, '#7BB661', colours.yellow]);
  const scale = Math.min(width, height) / 300;
  const bits = range(16).map(() => {
    const angle = random(0, Math.PI * 2);
    const reach = random(8, 62);
    return { x: Math.cos(angle) * reach, y: Math.sin(angle) * reach, rotate: random(0, 180) };
  });
  const topping = (index: number) =>
    [
      circle(0, 0, 9, colours.coral),
      ellipse(0, 0, 13, 6, colours.green),
      ellipse(0, 0, 11, 8, colours.cream),
    ][index % 3] ?? '';
  return draw(
    box(0, 0, width, height, cloth),
    each(range(Math.ceil(width / 40)), (i) => box(i * 40, 0, 14, height, faded(colours.white, 0.35))),
    place(
      draw(
        circle(5, 8, 112, faded(colours.ink, 0.14)),
        circle(0, 0, 110, colours.white),
        circle(0, 0, 92, colours.fog),
        circle(0, 0, 84, sauce),
        circle(-6, -8, 72, lighter(sauce, 0.18)),
        each(bits, (spot, index) => place(topping(index), spot)),
      ),
      { x: width / 2, y: height / 2, scale },
    ),
    place(coconutDrink(), { x: width / 2 + 128 * scale, y: height / 2 - 70 * scale, scale }),
  );
};

/** A house front with an awning, and above it what the shop sells. */
const shopFront =
  (sign: Drawing): Draw =>
  ({ width, height, random }) => {
    const cloth = pick(random, [colours.coral, colours.indigo, colours.greenDark, colours.amber]);
    const wall = pick(random, [colours.cream, colours.mintPale, colours.lilacPale, colours.blush]);
    const scale = Math.max(width / 300, height / 260);
    const front = draw(
      box(-90, -96, 76, 96, colours.sky, 4),
      box(-6, -96, 96, 96, colours.sky, 4),
      line('M-52,-96 V0 M42,-96 V0', colours.white, 5),
      each(range(11), (i) => box(-110 + i * 20, -126, 20, 40, i % 2 ? colours.white : cloth, 6)),
      circle(0, -172, 34, colours.white),
      place(sign, { y: -172 }),
    );
    return draw(
      box(0, 0, width, height, gradient(lighter(wall, 0.3), darker(wall, 0.08))),
      box(0, height * 0.86, width, height * 0.14, colours.fog),
      place(front, { x: width / 2, y: height * 0.86, scale }),
    );
  };

const cross = draw(box(-7, -22, 14, 44, colours.green, 3), box(-22, -7, 44, 14, colours.green, 3));
const bankNote = draw(box(-24, -14, 48, 28, colours.greenDark, 4), circle(0, 0, 8, colours.white));
const bag = draw(
  line('M-9,-6 V-14 A9,9 0 0 1 9,-14 V-6', colours.brown, 4),
  box(-17, -8, 34, 28, colours.amber, 4),
);

const onWater =
  (boat: Drawing) =>
  ({ width, height, random }: Canvas) =>
    draw(
      sky(width, height, pick(random, ['day', 'dawn', 'sunset'] as const)),
      sun(width * 0.78, height * 0.24, height * 0.07),
      place(cloud(), { x: width * 0.24, y: height * 0.26, scale: height / 330 }),
      sea(width, height * 0.56, height),
      place(boat, { x: width / 2, y: height * 0.76, scale: Math.min(width / 220, height / 150) }),
    );

const onRoad =
  (vehicle: Drawing, scene: Scene) =>
  ({ width, height }: Canvas) =>
    draw(
      scene(width, height),
      box(0, height * 0.8, width, height * 0.2, colours.dusk),
      line(`M0,${height * 0.92} H${width}`, colours.straw, height * 0.012, { 'stroke-dasharray': '22 20' }),
      place(vehicle, { x: width / 2, y: height * 0.88, scale: Math.min(width / 240, height / 130) }),
    );

const inTheAir = ({ width, height, random }: Canvas) =>
  draw(
    mountainScene(width, height, pick(random, ['dawn', 'sunset'] as const)),
    place(balloon(), { x: width * 0.4, y: height * 0.42, scale: height / 260 }),
    place(balloon(colours.violet, colours.mint), { x: width * 0.76, y: height * 0.3, scale: height / 480 }),
  );

/** The first entry whose words stand in the name. */
const byName =
  (table: readonly (readonly [words: RegExp, draw: Draw])[], others: readonly Draw[]): Draw =>
  (canvas) => {
    const named = table.find(([words]) => words.test(canvas.name));
    return (named?.[1] ?? pick(canvas.random, others))(canvas);
  };

const guide: Draw = () => person({ ...cast.kavya, pose: poses.present, backpack: colours.coral });
const photographer: Draw = () =>
  person({ ...cast.arjun, pose: poses.holdBoth, inRightHand: place(camera(), { scale: 0.34 }) });
const walker: Draw = () => person({ ...cast.joseph, pose: poses.walk, backpack: colours.amber });
const jumper: Draw = () => person({ ...cast.zoya, pose: poses.jump });

const sightseeing = inFront(cityScene, guide, photographer);
const hiking = inFront(mountainScene, walker, jumper);

const logo =
  (sign: (colour: string) => Drawing): Draw =>
  ({ width, height, name, random }) => {
    const colour = pick(random, [
      colours.coral,
      colours.indigo,
      colours.greenDark,
      colours.purple,
      colours.sea,
      colours.amber,
    ]);
    const scale = Math.min(width, height) / 100;
    return draw(
      box(0, 0, width, height, colours.white),
      place(
        draw(
          box(-44, -44, 88, 88, colour, 20),
          sign(colour),
          text(name.slice(0, 4).toUpperCase(), 0, 30, name.length > 3 ? 25 : 32, colours.white, {
            weight: 900,
          }),
        ),
        { x: width / 2, y: height / 2, scale },
      ),
    );
  };

const advertised = byName(
  [
    [/island|lagoon|maldives/, landscape(lagoonScene)],
    [/beach|sea|rain|barefoot|goa/, landscape(beachScene)],
    [/snow|mountain|alps|train|switzerland/, landscape(mountainScene, ['day', 'dawn'])],
    [/light|palace|draw/, landscape(palaceScene)],
    [/temple|food|thailand/, landscape(templeScene, ['sunset', 'dawn'])],
  ],
  [city],
);

const byKind: Record<PictureKind, Draw> = {
  activity: byName(
    [
      [/balloon|flight|sky/, inTheAir],
      [/boat|cruise|sail|ferry|island/, onWater(sailboat())],
      [/hik|trek|mountain|safari|walk/, hiking],
      [/temple|shrine/, inFront(templeScene, guide)],
      [/beach|snorkel|div|surf|swim/, inFront(beachScene, jumper, walker)],
      [/food|cook|dinner|tasting|market/, food],
    ],
    [sightseeing, hiking, inTheAir, onWater(sailboat()), inFront(beachScene, jumper)],
  ),
  'airline-logo': logo(() => place(paperPlane(), { y: -14, scale: 0.5 })),
  'bank-logo': logo((colour) =>
    draw(
      path('M-24,-12 L0,-28 L24,-12 Z', colours.white),
      each([-16, -4, 8], (x) => box(x, -10, 7, 14, lighter(colour, 0.7))),
    ),
  ),
  beach: (canvas) => landscape(isNorthern(canvas.name) ? cityScene : beachScene)(canvas),
  city,
  doodle: ({ width, height, name }) =>
    place(new Map(Object.entries(doodles)).get(name)?.(colours.ink) ?? '', {
      x: width / 2,
      y: height / 2,
      scale: height / 48,
    }),
  flight: landscape(flightScene),
  food,
  hotel: paintedHotel,
  island: landscape(lagoonScene),
  man: portrait(men),
  mountains: landscape(mountainScene, ['day', 'dawn']),
  palace: landscape(palaceScene),
  poster: (canvas) => draw(advertised(canvas), headline(canvas.name, canvas.width, canvas.height)),
  room,
  shop: byName(
    [
      [/pharmac/, shopFront(cross)],
      [/bank|cash/, shopFront(bankNote)],
    ],
    [shopFront(bag)],
  ),
  // Its words stand above the place of a story's button.
  story: (canvas) =>
    draw(advertised(canvas), headline(canvas.name, canvas.width, canvas.height, canvas.height * 0.14)),
  temple: landscape(templeScene, ['sunset', 'dawn', 'day']),
  travellers,
  vehicle: byName(
    [
      [/train/, onRoad(train(), mountainScene)],
      [/bus|shuttle/, onRoad(bus(), cityScene)],
      [/ferry|ship|cruise/, onWater(ship())],
      [/boat/, onWater(sailboat())],
      [/flight|plane/, landscape(flightScene)],
    ],
    [onRoad(car(), cityScene)],
  ),
  woman: portrait(women),
};

const seedOf = (name: string) => {
  let seed = 7;
  for (const character of name) seed = (seed * 31 + character.charCodeAt(0)) >>> 0;
  return seed;
};

export const drawPicture = (kind: PictureKind, name: string, width: number, height: number) =>
  byKind[kind]({ width, height, name: name.toLowerCase(), random: randomFrom(seedOf(name)) });

export const isPictureKind = (kind: string): kind is PictureKind => kind in byKind;
