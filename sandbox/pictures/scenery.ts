import { ferrisWheel, lighthouse, opera, palace, temple } from '#art/kit/buildings';
import { colours } from '#art/kit/colours';
import { clockTower, fourMinarets, harbourArch, riverBridge, royalPalace } from '#art/kit/landmarks';
import { beach } from '#art/kit/landscape';
import { coconutDrink } from '#art/kit/objects';
import { beachScene, cityScene, lagoonScene, mountainScene } from '#art/kit/scenes';
import { groundShadow } from '#art/kit/shading';
import { draw, place } from '#art/kit/svg';
import { sailboat, scooter } from '#art/kit/vehicles';

import type { Draw } from './canvas';
import { next, pick, standing, timeOf } from './canvas';
import { arena, glassNeedle, ironTower } from './landmarks';
import { camel, jeep, tukTuk, viaduct } from './onLand';
import {
  diver,
  dolphin,
  kayak,
  longtail,
  manta,
  riverBoat,
  snorkeller,
  speedboat,
  turtle,
} from './onTheWater';
import {
  at,
  cruise,
  floatingMarket,
  inTheAir,
  landscape,
  marblePalace,
  market,
  museums,
  oldTown,
  onLake,
  parks,
  pond,
  row,
  royalGarden,
  sandbank,
  snow,
  surfing,
  underWater,
  walker,
} from './scenes';
import { dunes, mountainLake, oldQuarter, openSea, palmGrove, parkland, reef, rockyBay } from './settings';
import {
  basilica,
  cathedral,
  coveredBridge,
  fountain,
  glassPyramid,
  museum,
  royalTemple,
  waterfall,
  whiteChurch,
} from './sights';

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
  [/lumphini|luxembourg/, pond],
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
  [/coconut/, at(palmGrove, coconutDrink(), [70, 110], { ground: 0.68, fill: 0.5 })],
  [/island/, landscape(lagoonScene)],
  [/wheel/, at(cityScene, ferrisWheel(), [118, 116])],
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
