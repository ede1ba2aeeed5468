/*
 * Draws the pictures of hotels and resorts: fronts, islands, views from the window and furnished
 * rooms. The hotel whose slug begins the canvas's name leads to a city, and the city to the
 * setting, the view and the houses that the fronts and rooms draw on. The hotel's planningToolId
 * mostly takes the place of the canvas's own turn, so that choices follow the hotel and not the
 * single picture. In resort and room names, a hyphen and one digit at the end also choose what is
 * shown.
 */
import { colours, darker, lighter } from '#art/kit/colours';
import { beach } from '#art/kit/landscape';
import type { Scene } from '#art/kit/scenes';
import { beachScene, cityScene, lagoonScene, mountainScene } from '#art/kit/scenes';
import { box, draw, gradient, place } from '#art/kit/svg';
import { hotels } from '#sandbox/world/catalogue/hotels';

import type { Draw } from './canvas';
import { next, pick, standing, timeOf } from './canvas';
import type { Lodging } from './lodgings';
import {
  beachHouse,
  chalet,
  grand,
  guesthouse,
  palmIsland,
  resort,
  stiltHouse,
  tower,
  townhouse,
} from './lodgings';
import { bathroom, bedroom, suite, terrace, viewRoom, villa } from './rooms';
import { at, landscape } from './scenes';
import type { Setting } from './settings';
import { mountainLake, oldQuarter, palmGrove, rockyBay, shallows } from './settings';

interface Surroundings {
  /** Around the house. */
  place: Setting | Scene;
  /** Out of its windows. */
  view: Setting | Scene;
  houses: readonly Lodging[];
}

/**
 * The order of the houses counts, since hotelFront picks one by its index. Moving an entry gives
 * other houses to the hotels of each city that shares this list.
 */
const oldCity = { place: oldQuarter, view: oldQuarter, houses: [townhouse, guesthouse, tower, grand] };
/**
 * Also the fallback of `around`, for names without a known hotel and for cities that have no entry
 * of their own.
 */
const warmCity = { place: palmGrove, view: cityScene, houses: [tower, resort, townhouse, grand] };
const seaside = { place: palmGrove, view: beachScene, houses: [resort, tower, guesthouse, grand] };

/** By the ids of the cities. */
const surroundings: Readonly<Record<number, Surroundings>> = {
  10: oldCity,
  11: { place: mountainLake, view: mountainScene, houses: [townhouse, guesthouse, chalet, grand] },
  12: oldCity,
  31: { ...seaside, view: rockyBay },
  40: seaside,
  49: { ...seaside, view: lagoonScene },
};

/**
 * hotelFront counts through these six in order, so adding, removing or moving a colour repaints
 * the hotels.
 */
const paints = [colours.coral, colours.amber, colours.sea, colours.indigo, colours.violet, colours.greenDark];

/**
 * The name has to start with the slug, and whatever follows it may describe a room or number a
 * picture. If one slug begins another, the hotel that comes first in the catalogue wins.
 */
const hotelOf = (name: string) => hotels.find(({ slug }) => name.startsWith(slug));
export const isHotel = (name: string) => hotelOf(name) !== undefined;

/**
 * An unknown hotel is looked up as city 0, which has no entry, and so ends at warmCity.
 */
const around = (name: string) => surroundings[hotelOf(name)?.cityId ?? 0] ?? warmCity;

/** The hotels of a city have different houses, and those with the same one different colours. */
export const hotelFront: Draw = (canvas) => {
  const { width, height, name } = canvas;
  const { place: setting, houses } = around(name);
  const turn = hotelOf(name)?.planningToolId ?? canvas.turn;
  // Hotels with the same house are a multiple of 4 apart in turn, and each 4 moves the paint by 7,
  // which is one colour further among six. Turn 1001 gives floor(1751.75) % 6 = 5, greenDark; turn
  // 1005 gives 1758 % 6 = 0, coral.
  const paint = paints[Math.floor(turn * 1.75) % paints.length] ?? colours.coral;
  // Turn 1 takes the first house. With four houses, turn 1001 gives 1004 % 4 = 0, the first one
  // again.
  const house = houses[(turn + houses.length - 1) % houses.length] ?? tower;
  // Compares the function itself, so wrapping mountainLake in another function in the table above
  // would lose the green strip.
  const isByLake = setting === mountainLake;
  // The order is from back to front: the strip covers the lowest 22% of the setting, and the house
  // is drawn over both.
  return draw(
    setting(width, height, next({ ...canvas, turn }, ['day', 'sunset', 'dawn'])),
    isByLake && box(0, height * 0.78, width, height * 0.22, '#7ED3A4'),
    standing(house(paint), [house === resort ? 260 : 200, 168], canvas, { ground: 0.89, fill: 0.76 }),
  );
};

const islands: readonly Draw[] = [
  landscape(lagoonScene),
  at(shallows, palmIsland(), [300, 130], { ground: 0.74, fill: 0.62 }),
  at(
    (width, height, time) => draw(shallows(width, height, time), beach(width, height * 0.72, height)),
    beachHouse(),
    [280, 140],
    { ground: 0.86, fill: 0.7 },
  ),
  at(shallows, stiltHouse(), [230, 146], { ground: 0.78, fill: 0.66 }),
];

/** Each resort, and each of its numbered pictures, shows another island. */
export const resortView: Draw = (canvas) => {
  // Takes a single digit after a hyphen at the very end: "-2" gives 2, while "-12" or no number
  // gives 0.
  const number = Number(/-(\d)$/.exec(canvas.name)?.[1] ?? 0);
  // Adding the number moves on from the hotel's own turn: pictures 1 and 2 of hotel 1001 get turns
  // 1002 and 1003. The chosen island is then drawn with the unchanged canvas.
  return next({ ...canvas, turn: (hotelOf(canvas.name)?.planningToolId ?? 0) + number }, islands)(canvas);
};

/** What one sees from a hotel. */
export const outlook: Draw = (canvas) =>
  around(canvas.name).view(canvas.width, canvas.height, timeOf(canvas));

/** The first picture of a room tells its type from the others. */
const firstPictures = [
  [/classic/, bedroom],
  [/-view/, viewRoom],
  [/suite|-pool/, suite],
  [/-beach|-water/, villa],
] as const;

export const room: Draw = (canvas) => {
  const { width, height, name, random } = canvas;
  const wall = pick(random, [colours.cream, colours.mintPale, colours.lilacPale, colours.blush]);
  const cloth = pick(random, [
    colours.greenDark,
    colours.coral,
    colours.indigo,
    colours.amber,
    colours.violet,
  ]);
  const { view } = around(name);
  const number = Number(/-(\d)$/.exec(name)?.[1] ?? 0);
  // Pictures 2 and 3 are the bathroom and the terrace, whatever the type of room. Any other number
  // is undefined here and falls through to the choices below.
  const others = [undefined, undefined, bathroom, terrace][number];
  // The words in the name count only if the picture has a number, as 0 makes the test fail. The
  // first match wins, so a name with both "-view" and "-suite" shows a viewRoom. Without a number
  // or a match, the hotel's turn chooses.
  const furnish =
    others ??
    firstPictures.find(([words]) => number && words.test(name))?.[1] ??
    next({ ...canvas, turn: hotelOf(name)?.planningToolId ?? canvas.turn }, [suite, viewRoom, bedroom]);
  const floor = height * 0.78;
  const isUpright = width < height * 0.6;
  // Upright pictures fit the width. Others fill the larger of the two ratios, but are capped by
  // the height so that wide ones don't outgrow it: 800 by 400 gives max(2, 1.38), cut to 1.6, and
  // 400 by 300 gives 1.03, below its cap of 1.2.
  const scale = isUpright ? width / 250 : Math.min(Math.max(width / 400, height / 290), height / 250);
  return draw(
    box(0, 0, width, height, gradient(lighter(wall, 0.4), darker(wall, 0.06))),
    box(0, floor, width, height - floor, '#D9A873'),
    box(0, floor - 5, width, 5, colours.white),
    place(
      furnish(cloth, (w, h) => view(w, h, 'day')),
      { x: width * 0.5, y: floor + 14 * scale, scale },
    ),
  );
};
