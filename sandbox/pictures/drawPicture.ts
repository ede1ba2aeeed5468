import { colours, faded, lighter } from '#art/kit/colours';
import { doodles } from '#art/kit/doodles';
import { cloud, sun } from '#art/kit/landscape';
import { book, gift, map, suitcase } from '#art/kit/objects';
import type { Scene } from '#art/kit/scenes';
import { cityScene, flightScene, mountainScene } from '#art/kit/scenes';
import { randomFrom, speechBubble } from '#art/kit/shapes';
import type { Drawing } from '#art/kit/svg';
import { box, circle, draw, each, gradient, line, path, place } from '#art/kit/svg';
import { text } from '#art/kit/text';
import { bus, car, paperPlane } from '#art/kit/vehicles';
import type { PictureKind } from '#sandbox/world/picture';

import type { Canvas, Draw } from './canvas';
import { next, pick, standing, timeOf } from './canvas';
import { breakfast, chocolates, curry, noodles, pizza, served, skewers, thali } from './dishes';
import { headline } from './headline';
import { restaurant, shopFront } from './inTown';
import { jeep } from './onLand';
import { ferry } from './onTheWater';
import { men, portrait, travellers, women } from './people';
import { anyPastime, anyTown, cityScenery, coast, lagoon, namedScene, peaks, shrine } from './scenery';
import { landscape, marblePalace } from './scenes';
import { oldQuarter, openSea } from './settings';
import { hotelFront, isHotel, outlook, resortView, room } from './stays';

/** Alternately a restaurant and what is eaten there, where one follows another in a list. */
const food: Draw = (canvas) => {
  const { width, height, name, random, turn } = canvas;
  const street = /tuk|market-/.test(name) && !isHotel(name) && namedScene(name);
  if (street) return street(canvas);

  const isListed = /-\d+$/.test(name);
  if (isListed ? turn % 2 === 0 : /walk|nearby|restaurants-/.test(name)) {
    const other = { ...canvas, turn: Math.floor(turn / 2) };
    const paint = next(other, [colours.coral, colours.sea, colours.greenDark, colours.indigo, colours.amber]);
    const sign = name.includes('cafe') ? 'CAFÉ' : next(other, ['BISTRO', 'LA TABLE', 'KITCHEN', 'TERRACE']);
    return draw(
      oldQuarter(width, height, timeOf(canvas)),
      standing(restaurant(paint, sign), [280, 166], canvas, { ground: 0.88, fill: 0.8 }),
    );
  }
  const cloth = pick(random, [colours.mint, colours.straw, colours.rose, colours.sky, colours.lilac]);
  const soup = curry(pick(random, ['#E8892B', colours.coral, '#7BB661', colours.yellow]));
  const regional = dishes.find(([words]) => words.test(name))?.[1] ?? breakfast;
  return served(isListed && turn % 4 === 1 ? soup : regional(), cloth, width, height);
};

const dishes: readonly (readonly [words: RegExp, draw: () => Drawing])[] = [
  [/vegetarian/, () => curry('#7BB661')],
  [/chocolate|lucerne/, chocolates],
  [/pasta|pizza|rome/, pizza],
  [/thai|tuk|bangkok|krabi|noodle/, noodles],
  [/spice|goa/, thali],
  [/dubai|desert/, skewers],
  [/paris|montmartre|cafe/, breakfast],
];

const cross = draw(box(-7, -22, 14, 44, colours.green, 3), box(-22, -7, 44, 14, colours.green, 3));
const bankNote = draw(box(-24, -14, 48, 28, colours.greenDark, 4), circle(0, 0, 8, colours.white));
const apple = draw(
  path('M0,-8C-22,-20 -24,20 -6,20C-2,20 2,20 6,20C24,20 22,-20 0,-8Z', colours.coral),
  line('M0,-8C0,-14 2,-18 5,-20', colours.brown, 3),
  path('M3,-14C8,-22 16,-20 18,-18C14,-12 8,-11 3,-14Z', colours.green),
);
const present = place(gift(), { y: -3, scale: 0.5 });
const novel = place(book(colours.sea), { scale: 0.48 });
const shirt = path(
  'M-9,-16L-22,-8L-17,3L-11,0V18H11V0L17,3L22,-8L9,-16C6,-10 -6,-10 -9,-16Z',
  colours.violet,
);

const shop: Draw = (canvas) => {
  const { width, height, name, random } = canvas;
  const cloth = next(canvas, [colours.coral, colours.indigo, colours.greenDark, colours.amber, colours.sea]);
  const wall = pick(random, [colours.cream, colours.mintPale, colours.lilacPale, colours.blush]);
  const signs = [
    [/pharmac/, cross],
    [/bank|cash/, bankNote],
    [/market/, apple],
  ] as const;
  const sign = signs.find(([words]) => words.test(name))?.[1] ?? next(canvas, [shirt, present, novel]);
  return draw(
    oldQuarter(width, height, timeOf(canvas, ['day', 'dawn'])),
    standing(shopFront(cloth, wall, sign), [204, 186], canvas, { ground: 0.92, fill: 0.86 }),
  );
};

const weather = draw(
  sun(16, -14, 26),
  place(cloud(), { x: -6, y: 22, scale: 0.92 }),
  each([-34, -12, 10], (x) => line(`M${x},32l-4,12`, colours.blue, 5)),
);

const things: Readonly<Record<string, Drawing>> = {
  cash: draw(
    place(bankNote, { scale: 1.8, rotate: -24, x: -8, y: -22, opacity: 0.6 }),
    place(bankNote, { scale: 1.8, rotate: 8, y: 14 }),
  ),
  map: map(),
  phrases: draw(
    place(speechBubble(72, 40, colours.violet, 'right'), { x: 16, y: -22 }),
    text('Bonjour', 16, -17, 15, colours.white),
    place(speechBubble(62, 38, colours.white), { x: -18, y: 24 }),
    text('Hello', -18, 29, 15, colours.purple),
  ),
  suitcase: suitcase(),
  weather,
};

const thing: Draw = ({ width, height, name }) => {
  const [light, dark] = {
    cash: [colours.cream, colours.straw],
    phrases: [colours.blush, colours.rose],
    suitcase: [colours.cream, '#FFDF9C'],
    weather: ['#E8FAFF', '#9FDDF5'],
  }[name] ?? [colours.mintPale, colours.mint];
  const size = Math.min(width, height);
  return draw(
    box(0, 0, width, height, gradient(light ?? '', dark ?? '')),
    circle(width / 2, height / 2, size * 0.42, faded(colours.white, 0.45)),
    place(things[name] ?? '', { x: width / 2, y: height / 2, scale: size / 150 }),
  );
};

const onRoad =
  (vehicle: Drawing, scene: Scene) =>
  ({ width, height }: Canvas) =>
    draw(
      scene(width, height),
      box(0, height * 0.8, width, height * 0.2, colours.dusk),
      line(`M0,${height * 0.92} H${width}`, colours.straw, height * 0.012, { 'stroke-dasharray': '22 20' }),
      place(vehicle, { x: width / 2, y: height * 0.88, scale: Math.min(width / 240, height / 160) }),
    );

const vehicles: readonly (readonly [words: RegExp, draw: Draw])[] = [
  [/bus|shuttle/, onRoad(bus(), cityScene)],
  [
    /ferry|ship|cruise/,
    (canvas) =>
      draw(
        openSea(canvas.width, canvas.height, timeOf(canvas)),
        standing(ferry(), [224, 108], canvas, { ground: 0.82 }),
      ),
  ],
  [/flight|plane/, landscape(flightScene)],
  [/suv/, onRoad(jeep(colours.coral), mountainScene)],
];

const vehicle: Draw = (canvas) => {
  const known = vehicles.find(([words]) => words.test(canvas.name))?.[1];
  const named = /train|boat/.test(canvas.name) ? namedScene(canvas.name) : undefined;
  return (known ?? named ?? onRoad(car(), cityScene))(canvas);
};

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

const promises: readonly (readonly [words: RegExp, draw: Draw])[] = [
  [/island|lagoon|maldives/, lagoon],
  [/beach|sea|rain|barefoot|monsoon/, coast],
  [/mountain|alps/, peaks],
  [/next-holiday|reward/, (canvas) => (namedScene('balloon') ?? anyTown)(canvas)],
  [/city/, (canvas) => (cityScenery('paris') ?? anyTown)(canvas)],
  [/light|palace|draw|lamps/, marblePalace],
  [/food/, (canvas) => (namedScene('market') ?? anyTown)(canvas)],
];

/** What a poster or a story speaks of. */
const advertised: Draw = (canvas) => {
  const { name } = canvas;
  const promise = promises.find(([words]) => words.test(name))?.[1];
  return (promise ?? cityScenery(name) ?? namedScene(name) ?? anyTown)(canvas);
};

/** What the name speaks of, wherever that is; otherwise the scene. */
const scenic =
  (otherwise: Draw): Draw =>
  (canvas) => {
    if (isHotel(canvas.name)) return outlook(canvas);
    return (namedScene(canvas.name) ?? otherwise)(canvas);
  };

const byKind: Record<PictureKind, Draw> = {
  activity: scenic(anyPastime),
  'airline-logo': logo(() => place(paperPlane(), { y: -14, scale: 0.5 })),
  'bank-logo': logo((colour) =>
    draw(
      path('M-24,-12 L0,-28 L24,-12 Z', colours.white),
      each([-16, -4, 8], (x) => box(x, -10, 7, 14, lighter(colour, 0.7))),
    ),
  ),
  beach: scenic(coast),
  city: scenic((canvas) => (cityScenery(canvas.name) ?? anyTown)(canvas)),
  doodle: ({ width, height, name }) =>
    place(new Map(Object.entries(doodles)).get(name)?.(colours.ink) ?? '', {
      x: width / 2,
      y: height / 2,
      scale: height / 48,
    }),
  flight: landscape(flightScene),
  food,
  hotel: hotelFront,
  island: (canvas) => (isHotel(canvas.name) ? resortView : scenic(lagoon))(canvas),
  man: portrait(men),
  mountains: scenic(peaks),
  palace: scenic(marblePalace),
  poster: (canvas) => draw(advertised(canvas), headline(canvas.name, canvas.width, canvas.height)),
  room,
  shop,
  // Its words stand above the place of a story's button.
  story: (canvas) =>
    draw(advertised(canvas), headline(canvas.name, canvas.width, canvas.height, canvas.height * 0.14)),
  temple: scenic(shrine),
  thing,
  travellers,
  vehicle,
  woman: portrait(women),
};

const seedOf = (name: string) => {
  let seed = 7;
  for (const character of name) seed = (seed * 31 + character.charCodeAt(0)) >>> 0;
  return seed;
};

/** Names that differ in their last number are neighbours in a list. */
const turnOf = (name: string) => {
  const number = /-(\d+)$/.exec(name)?.[1] ?? '';
  return seedOf(name.slice(0, name.length - number.length)) + Number(number);
};

export const drawPicture = (kind: PictureKind, name: string, width: number, height: number) =>
  byKind[kind]({
    width,
    height,
    name: name.toLowerCase(),
    random: randomFrom(seedOf(name)),
    turn: turnOf(name),
  });

export const isPictureKind = (kind: string): kind is PictureKind => kind in byKind;
