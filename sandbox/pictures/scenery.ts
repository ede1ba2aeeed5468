import { clockTower, fourMinarets, harbourArch, riverBridge, royalPalace } from '#art/kit/landmarks';
import { ferrisWheel, lighthouse, opera, palace, temple } from '#art/kit/buildings';
import { cast } from '#art/kit/cast';
import { colours, faded } from '#art/kit/colours';
import { beach, parasol, sea } from '#art/kit/landscape';
import { person, poses } from '#art/kit/person';
import type { Scene } from '#art/kit/scenes';
import { beachScene, cityScene, lagoonScene, mountainScene } from '#art/kit/scenes';
import { groundShadow } from '#art/kit/shading';
import type { Drawing } from '#art/kit/svg';
import { box, circle, draw, each, ellipse, line, path, place } from '#art/kit/svg';
import { balloon, sailboat, scooter } from '#art/kit/vehicles';
import type { Canvas, Draw } from './canvas';
import { next, pick, standing, timeOf } from './canvas';
import { oldHouse, stall, streetLamp } from './inTown';
import { arena, glassNeedle, ironTower } from './landmarks';
import { cableCar, camel, jeep, tukTuk, viaduct } from './onLand';
import {
  diver,
  dolphin,
  kayak,
  longtail,
  manta,
  riverBoat,
  snorkeller,
  speedboat,
  surfer,
  turtle,
} from './onTheWater';
import type { Setting } from './settings';
import {
  dunes,
  heavens,
  mountainLake,
  oldQuarter,
  openSea,
  palmGrove,
  parkland,
  reef,
  rockyBay,
} from './settings';
import {
  basilica,
  cathedral,
  chateau,
  coveredBridge,
  fountain,
  gallery,
  glassPyramid,
  museum,
  royalTemple,
  waterfall,
  whiteChurch,
} from './sights';

type Size = readonly [width: number, height: number];

/** A white palace at the end of its canal; at night with lamps on both sides. */
export const marblePalace: Draw = (canvas) => {
  const { width, height } = canvas;
  const time = timeOf(canvas);
  const isNight = time === 'night';
  const lawn = isNight ? '#2B5E6E' : '#6CC79B';
  return draw(
    parkland(width, height, time),
    box(0, height * 0.7, width, height * 0.3, lawn),
    path(
      `M${width * 0.46},${height * 0.7}H${width * 0.54}L${width * 0.68},${height}H${width * 0.32}Z`,
      isNight ? colours.indigo : colours.sky,
    ),
    standing(palace(), [166, 124], canvas, { ground: 0.73, fill: 0.56 }),
    isNight &&
      each([0, 1, 2, 3], (i) =>
        each([-1, 1], (side) => {
          const x = width * (0.5 + side * (0.07 + i * 0.045));
          const y = height * (0.76 + i * 0.07);
          const r = height * (0.007 + i * 0.004);
          return draw(circle(x, y, r * 3, faded(colours.straw, 0.3)), circle(x, y, r, colours.yellow));
        }),
      ),
  );
};

/** One of the kit's scenes in the light of some hour, as seen from one side or the other. */
export const landscape =
  (scene: Scene, times?: Parameters<typeof timeOf>[1]): Draw =>
  (canvas) => {
    const drawing = scene(canvas.width, canvas.height, timeOf(canvas, times));
    return canvas.random() < 0.5 ? drawing : place(drawing, { x: canvas.width, flip: true });
  };

/** A thing of this size in the middle of its setting. */
const at =
  (
    setting: Setting | Scene,
    subject: Drawing | ((canvas: Canvas) => Drawing),
    size: Size,
    where?: Parameters<typeof standing>[3],
  ): Draw =>
  (canvas) =>
    draw(
      setting(canvas.width, canvas.height, timeOf(canvas)),
      standing(typeof subject === 'string' ? subject : subject(canvas), size, canvas, where),
    );

const onLake = { ground: 0.8, fill: 0.46 };
const inWater = { ground: 0.56, fill: 0.4 };

const royalGarden: Draw = (canvas) => {
  const { width, height } = canvas;
  const unit = Math.min(height / 360, width / 420);
  const cone = (x: number, y: number, scale: number) =>
    place(
      draw(
        path('M-13,0L0,-50L13,0Z', colours.greenDark),
        path('M3,0L0,-50L13,0Z', colours.pine),
        box(-3, 0, 6, 5, colours.brown),
      ),
      { x: width / 2 + x * unit, y, scale: unit * scale },
    );
  return draw(
    heavens(width, height, timeOf(canvas)),
    box(0, height * 0.54, width, height * 0.46, '#7ED3A4'),
    standing(chateau(), [270, 104], canvas, { ground: 0.57, fill: 0.36 }),
    path(
      `M${width * 0.47},${height * 0.57}H${width * 0.53}L${width * 0.76},${height}H${width * 0.24}Z`,
      '#F3E3C0',
    ),
    each([-1, 1], (side) =>
      draw(
        ellipse(width / 2 + side * 165 * unit, height * 0.72, 74 * unit, 17 * unit, '#4DB684'),
        ellipse(width / 2 + side * 165 * unit, height * 0.72, 52 * unit, 10.5 * unit, '#FF9DB0'),
        ellipse(width / 2 + side * 165 * unit, height * 0.72, 26 * unit, 5 * unit, colours.yellow),
        cone(side * 74, height * 0.66, 0.7),
        cone(side * 116, height * 0.83, 1.1),
        cone(side * 180, height * 0.97, 1.6),
      ),
    ),
    place(fountain(), { x: width / 2, y: height * 0.9, scale: unit * 1.5 }),
  );
};

const oldTown: Draw = (canvas) => {
  const { width, height } = canvas;
  const unit = Math.min(height / 360, width / 330);
  const paints = ['#F6C98F', '#F7DFC5', '#EFA08B', '#BFE3D0', '#F9E2A0', '#B9CDEB'];
  const first = Math.floor(canvas.random(0, 6));
  return draw(
    oldQuarter(width, height, timeOf(canvas)),
    each([-200, -134, -68, 70, 136, 202], (x, i) =>
      place(oldHouse(paints[(first + i) % 6] ?? '', 134 + ((i * 2 + first) % 3) * 20), {
        x: width / 2 + x * unit,
        y: height * 0.86,
        scale: unit * 1.08,
      }),
    ),
    place(fountain(), { x: width / 2, y: height * 0.94, scale: unit * 1.15 }),
    each([-112, 112], (x) => place(streetLamp(), { x: width / 2 + x * unit, y: height * 0.94, scale: unit })),
  );
};

/** Houses along a quay. */
const row = draw(
  each(['#EFA08B', '#F9E2A0', '#BFE3D0', '#F6C98F', '#B9CDEB'], (paint, i) =>
    place(oldHouse(paint, 104 + ((i * 2) % 3) * 16), { x: (i - 2) * 64 }),
  ),
  box(-170, -4, 340, 9, '#CFC4B4', 2),
);

const fruit = ['#FFC933', '#EF435D', '#00C684', '#FF8A3C', '#7867E4'];

const market: Draw = (canvas) => {
  const { width, height, random } = canvas;
  const unit = Math.min(height / 360, width / 300);
  const time = timeOf(canvas);
  const cloths = [colours.coral, colours.sea, colours.amber, colours.greenDark];
  const first = Math.floor(random(0, 4));
  const lamps = [0.04, 0.16, 0.28, 0.4, 0.52, 0.64, 0.76, 0.88, 0.98];
  return draw(
    oldQuarter(width, height, time),
    line(`M0,${height * 0.2}Q${width / 2},${height * 0.36} ${width},${height * 0.2}`, colours.dusk, 2),
    each(lamps, (x, i) =>
      circle(
        width * x,
        height * (0.2 + 0.32 * x * (1 - x)) + 8 * unit,
        8 * unit,
        [colours.coral, colours.yellow, colours.mintDeep][i % 3] ?? '',
      ),
    ),
    each([-150, 0, 150], (x, i) =>
      place(stall(cloths[(first + i) % 4] ?? '', [...fruit.slice(i), ...fruit]), {
        x: width / 2 + x * unit,
        y: height * (i === 1 ? 0.94 : 0.9),
        scale: unit * (i === 1 ? 1.28 : 1.1),
      }),
    ),
  );
};

const floatingMarket = longtail(
  each([-44, -30, 26, 40, 54], (x, i) =>
    draw(circle(x, -24, 8, fruit[i] ?? ''), circle(x + 6, -30, 7, fruit[(i + 2) % 5] ?? '')),
  ),
);

const surfing: Draw = (canvas) => {
  const { width: w, height: h } = canvas;
  return draw(
    openSea(w, h, timeOf(canvas)),
    path(
      `M0,${h * 0.72}C${w * 0.3},${h * 0.8} ${w * 0.56},${h * 0.66} ${w * 0.66},${h * 0.36}C${w * 0.7},${h * 0.2} ${w * 0.86},${h * 0.1} ${w},${h * 0.14}V${h}H0Z`,
      '#2FB3C6',
    ),
    path(
      `M${w * 0.3},${h}C${w * 0.6},${h * 0.86} ${w * 0.74},${h * 0.56} ${w * 0.8},${h * 0.3}C${w * 0.84},${h * 0.2} ${w * 0.92},${h * 0.16} ${w},${h * 0.2}V${h}Z`,
      '#1A8FB0',
    ),
    line(
      `M${w * 0.58},${h * 0.5}C${w * 0.64},${h * 0.22} ${w * 0.8},${h * 0.08} ${w},${h * 0.13}`,
      colours.white,
      h * 0.045,
    ),
    each(
      [
        [0.575, 0.51, 0.035],
        [0.62, 0.4, 0.03],
        [0.56, 0.57, 0.022],
        [0.68, 0.28, 0.034],
        [0.77, 0.18, 0.036],
        [0.88, 0.13, 0.036],
      ] as const,
      ([x, y, r]) => circle(w * x, h * y, h * r, colours.white),
    ),
    path(`M0,${h * 0.9}C${w * 0.2},${h * 0.82} ${w * 0.5},${h * 0.98} ${w},${h * 0.88}V${h}H0Z`, '#BDEBF0'),
    place(surfer(), { x: w * 0.4, y: h * 0.8, scale: Math.min(h / 300, w / 230), rotate: -9 }),
  );
};

/** A boat passes the landmark of a city. */
const cruise =
  (landmark: Drawing, size: Size, boat: Drawing, setting: Setting): Draw =>
  (canvas) =>
    draw(
      setting(canvas.width, canvas.height, timeOf(canvas)),
      standing(landmark, size, canvas, { ground: 0.74, x: 0.32, fill: 0.6 }),
      sea(canvas.width, canvas.height * 0.72, canvas.height),
      standing(boat, [236, 58], canvas, { ground: 0.89, fill: 0.3, x: 0.54 }),
    );

const inTheAir: Draw = (canvas) => {
  const { width, height } = canvas;
  return draw(
    mountainScene(width, height, timeOf(canvas, ['dawn', 'sunset'])),
    place(balloon(), { x: width * 0.4, y: height * 0.42, scale: height / 260 }),
    place(balloon(colours.violet, colours.mint), { x: width * 0.76, y: height * 0.3, scale: height / 480 }),
  );
};

const snow: Draw = (canvas) => {
  const { width, height } = canvas;
  const size = Math.min(height / 260, width / 220);
  return draw(
    mountainScene(width, height, 'day'),
    path(
      `M0,${height * 0.72}C${width * 0.3},${height * 0.64} ${width * 0.6},${height * 0.86} ${width},${height * 0.74}V${height}H0Z`,
      colours.white,
    ),
    path(
      `M0,${height * 0.88}C${width * 0.4},${height * 0.8} ${width * 0.7},${height * 0.96} ${width},${height * 0.86}V${height}H0Z`,
      colours.fog,
    ),
    line(`M0,${height * 0.34}L${width},${height * 0.12}`, colours.dusk, 2.4),
    place(cableCar(), { x: width * 0.5, y: height * 0.23, scale: size }),
    place(cableCar(colours.amber), { x: width * 0.9, y: height * 0.142, scale: size * 0.46 }),
  );
};

const walker = (canvas: Canvas) =>
  person({
    ...pick(canvas.random, [cast.joseph, cast.arjun, cast.zoya]),
    pose: poses.walk,
    backpack: colours.amber,
  });

const pond: Draw = (canvas) => {
  const { width, height } = canvas;
  const unit = height / 360;
  return draw(
    parkland(width, height, timeOf(canvas)),
    ellipse(width * 0.5, height * 0.88, Math.min(width * 0.42, 200 * unit), 32 * unit, '#CFEFDB'),
    ellipse(width * 0.5, height * 0.88, Math.min(width * 0.39, 186 * unit), 27 * unit, '#58BEDB'),
    place(sailboat(), { x: width * 0.42, y: height * 0.88, scale: unit * 0.6 }),
    place(sailboat(colours.violet), { x: width * 0.62, y: height * 0.9, scale: unit * 0.44 }),
  );
};

const parks: readonly Draw[] = [
  pond,
  at(parkland, fountain(), [110, 74], { ground: 0.92, fill: 0.4 }),
  at(parkland, ferrisWheel(), [118, 116], { ground: 0.88 }),
  royalGarden,
  at(parkland, (canvas) => draw(groundShadow(0, 0, 70), walker(canvas)), [110, 206], {
    ground: 0.94,
    fill: 0.6,
  }),
];

const museums: readonly Draw[] = [
  at(
    parkland,
    ({ random }) => museum(pick(random, [colours.coral, colours.violet, colours.sea])),
    [222, 112],
  ),
  at(
    cityScene,
    ({ random }) => gallery(pick(random, [colours.violet, colours.coral, colours.greenDark])),
    [200, 104],
  ),
  at(oldQuarter, chateau(), [270, 110]),
  at(oldQuarter, draw(gallery(), place(glassPyramid(), { x: 0, y: 12, scale: 0.7 })), [200, 116]),
  at(parkland, basilica(), [208, 140]),
];

const sandbank: Draw = (canvas) => {
  const { width, height } = canvas;
  const unit = Math.min(height / 360, width / 340);
  return draw(
    openSea(width, height, timeOf(canvas)),
    ellipse(width / 2, height * 0.8, 190 * unit, 34 * unit, '#A9EDE4'),
    ellipse(width / 2, height * 0.79, 160 * unit, 24 * unit, '#FBE7C0'),
    place(parasol(150), { x: width / 2 + 16 * unit, y: height * 0.8, scale: unit }),
    place(
      draw(
        path('M-44,0L-30,-14H44L34,0Z', colours.coral),
        path('M-34,-4L-28,-10H34L29,-4Z', colours.white),
        box(-8, -26, 24, 17, '#B98248', 3),
      ),
      {
        x: width / 2 - 50 * unit,
        y: height * 0.82,
        scale: unit,
      },
    ),
  );
};

const underWater =
  (swimmer: Drawing, size: Size): Draw =>
  (canvas) =>
    draw(reef(canvas.width, canvas.height), standing(swimmer, size, canvas, inWater));

/** The first entry whose words stand in a picture's name tells what to draw: first things, then places. */
const byWords: readonly (readonly [words: RegExp, draw: Draw])[] = [
  [
    /louvre/,
    at(oldQuarter, draw(museum(), place(glassPyramid(), { x: 0, y: 22, scale: 0.9 })), [222, 132], {
      ground: 0.84,
    }),
  ],
  [/versailles|palace-garden/, royalGarden],
  [/vatican/, at(oldQuarter, basilica(), [208, 140])],
  [/cathedral/, at(oldQuarter, cathedral(), [180, 134], { fill: 0.74 })],
  [/museum|visa/, (canvas) => next(canvas, museums)(canvas)],
  [/fountain/, at(oldQuarter, fountain(), [110, 74], { ground: 0.92, fill: 0.56 })],
  [/garden|park(?!ing)/, (canvas) => next(canvas, parks)(canvas)],
  [/chapel-bridge/, at(mountainLake, coveredBridge(), [270, 112], { ground: 0.82, fill: 0.6 })],
  [/church/, at(palmGrove, whiteChurch(), [128, 114], { fill: 0.72 })],
  [
    /vespa|scooter/,
    at(oldQuarter, draw(groundShadow(0, 0, 110), scooter(colours.coral)), [116, 70], {
      ground: 0.92,
      fill: 0.5,
    }),
  ],
  [/seine|paris-evening/, cruise(ironTower(), [110, 200], riverBoat(), oldQuarter)],
  [/floating-market/, at(palmGrove, floatingMarket, [240, 84])],
  [/market|souk|stalls/, market],
  [/old-town|meeting|lanes|coffee/, oldTown],
  [/desert|dune/, at(dunes, draw(groundShadow(0, 0, 120), camel()), [140, 124], { ground: 0.9, fill: 0.6 })],
  [/road|safari|drive/, at(palmGrove, jeep(), [160, 104], { ground: 0.92, fill: 0.5 })],
  [/tuk/, at(palmGrove, tukTuk(), [136, 98])],
  [/mosque/, marblePalace],
  [/emerald-buddha/, at(palmGrove, royalTemple(), [170, 152], { fill: 0.78 })],
  [
    /manta/,
    (canvas) =>
      draw(
        reef(canvas.width, canvas.height),
        standing(manta(), [180, 130], canvas, { ground: 0.62, x: 0.6, fill: 0.56 }),
        standing(snorkeller(), [210, 76], canvas, { ground: 0.28, x: 0.34, fill: 0.2 }),
      ),
  ],
  [/house-reef|turtle/, underWater(turtle(), [170, 110])],
  [/snorkel|reef/, underWater(snorkeller(), [220, 76])],
  [/(^|-)div(e|ing)/, underWater(diver(), [220, 80])],
  [/surf/, surfing],
  [
    /kayak|paddl|mangrove/,
    at(rockyBay, ({ random }) => kayak(pick(random, [colours.yellow, colours.coral])), [190, 80], onLake),
  ],
  [/speedboat|island-boat/, at(rockyBay, speedboat(), [230, 70], onLake)],
  [
    /dolphin/,
    (canvas) =>
      draw(
        openSea(canvas.width, canvas.height, 'sunset'),
        standing(
          draw(place(dolphin(), { x: -40, y: -64 }), place(dolphin(), { x: 58, y: -34, scale: 0.74 })),
          [220, 130],
          canvas,
          { ground: 0.8 },
        ),
      ),
  ],
  [/islands/, at(rockyBay, longtail(), [240, 80], onLake)],
  [
    /hot-spring|waterfall|rainforest|daintree/,
    at(palmGrove, waterfall(), [210, 160], { ground: 0.95, fill: 0.78 }),
  ],
  [/lucerne-boat|lake/, at(mountainLake, riverBoat(colours.crimson), [236, 58], onLake)],
  [
    /boat|sail|cruise|harbour|wharf/,
    at(
      openSea,
      ({ random }) => sailboat(pick(random, [colours.coral, colours.violet, colours.amber])),
      [110, 104],
      { ground: 0.8, fill: 0.66 },
    ),
  ],
  [/titlis|snow|ski/, snow],
  [/train|pilatus|panorama/, at(mountainScene, viaduct(), [380, 150], { ground: 1, fill: 0.6 })],
  [/balloon|sky|wind/, inTheAir],
  [
    /hik|trek|rigi|walk-round|cycle|mountain/,
    at(mountainScene, walker, [110, 206], { ground: 0.95, fill: 0.66 }),
  ],
  [/sandbank|sandbar/, sandbank],
  [
    /aguada|lighthouse|hobart/,
    (canvas) =>
      draw(
        beachScene(canvas.width, canvas.height, timeOf(canvas)),
        standing(lighthouse(), [70, 150], canvas, { ground: 0.8, x: 0.66, fill: 0.6 }),
      ),
  ],
];

/** Every city has a landmark of its own. */
const cityLandmarks: readonly (readonly [words: RegExp, draw: Draw])[] = [
  [/paris|france|eiffel/, at(parkland, ironTower(), [100, 202], { ground: 0.9, fill: 0.82 })],
  [/rome-evening/, at(oldQuarter, basilica(), [208, 140])],
  [/rome|italy|colosseum/, at(oldQuarter, arena(), [192, 94], { fill: 0.6 })],
  [/dubai|tower|marina/, at(cityScene, glassNeedle(), [66, 236], { ground: 0.88, fill: 0.84 })],
  [/switzerland/, at(mountainLake, coveredBridge(), [270, 112], { ground: 0.82, fill: 0.6 })],
  [/lucerne/, at(mountainLake, row, [330, 172], { ground: 0.72, fill: 0.5 })],
  [/bangkok/, cruise(royalTemple(), [170, 152], longtail(), palmGrove)],
  [/thailand/, at(palmGrove, royalTemple(), [170, 152], { fill: 0.78 })],
  [/goa|old-goa/, at(palmGrove, whiteChurch(), [128, 114], { fill: 0.72 })],
  [/sydney/, at(openSea, opera(), [130, 70], { ground: 0.7, fill: 0.5 })],
  [/melbourne/, at(cityScene, clockTower(), [60, 122], { fill: 0.7 })],
  [/bom|mumbai/, at(palmGrove, harbourArch(), [118, 96])],
  [/^del|delhi/, at(parkland, palace(), [166, 124])],
  [/blr|bengaluru/, at(parkland, royalPalace(), [124, 106])],
  [/hyd/, at(palmGrove, fourMinarets(), [100, 110])],
  [/ccu|kolkata/, at(openSea, riverBridge(), [194, 96], { ground: 0.66 })],
  [/maa|chennai/, at(palmGrove, temple(), [114, 152], { fill: 0.78 })],
];

const find = (table: typeof byWords, name: string) => table.find(([words]) => words.test(name))?.[1];

export const namedScene = (name: string) => find(byWords, name);
export const cityScenery = (name: string) => find(cityLandmarks, name);

/** For places that say no more than that they are in a town. */
export const anyTown: Draw = (canvas) =>
  next(canvas, [
    oldTown,
    at(cityScene, clockTower(), [60, 122], { fill: 0.7 }),
    at(cityScene, ferrisWheel(), [118, 116]),
    market,
  ])(canvas);

/** For what can be done anywhere. */
export const anyPastime: Draw = (canvas) =>
  next(canvas, [
    at(mountainScene, walker, [110, 206], { ground: 0.95, fill: 0.66 }),
    inTheAir,
    pond,
    at(openSea, sailboat(), [110, 104], { ground: 0.8 }),
    oldTown,
  ])(canvas);

/** What the places of a kind look like, wherever the name says nothing else. */
export const coast: Draw = (canvas) => {
  const { width, height, name } = canvas;
  if (!/krabi|thailand/.test(name)) return landscape(beachScene)(canvas);
  return draw(
    rockyBay(width, height, timeOf(canvas)),
    beach(width, height * 0.78, height),
    standing(longtail(), [250, 80], canvas, { ground: 0.775, fill: 0.42 }),
  );
};

export const lagoon: Draw = (canvas) =>
  (/krabi/.test(canvas.name) ? at(rockyBay, kayak(), [190, 80], onLake) : landscape(lagoonScene))(canvas);

export const peaks: Draw = (canvas) =>
  (/lucerne|switzerland/.test(canvas.name)
    ? at(mountainLake, coveredBridge(), [270, 112], { ground: 0.82, fill: 0.6 })
    : landscape(mountainScene, ['day', 'dawn']))(canvas);

export const shrine: Draw = (canvas) =>
  (/bangkok|thailand/.test(canvas.name)
    ? at(palmGrove, royalTemple(), [170, 152], { fill: 0.78 })
    : at(palmGrove, temple(), [114, 152], { fill: 0.8 }))(canvas);
