import sharp from 'sharp';

import { activities } from '#sandbox/world/catalogue/activities';
import { cities } from '#sandbox/world/catalogue/cities';
import { hotels } from '#sandbox/world/catalogue/hotels';
import type { PictureKind } from '#sandbox/world/picture';

import { drawPicture } from './drawPicture';
import { renderPicture } from './renderPicture';

const drawAll = (pictures: (readonly [PictureKind, string])[]) =>
  pictures.map(([kind, name]) => drawPicture(kind, name, 540, 360));

test.each(cities)('$name shows each sight and each hotel by a drawing of its own', ({ cityId }) => {
  const sights = activities.filter((one) => one.cityId === cityId);
  const stays = hotels.filter((one) => one.cityId === cityId).slice(0, 4);
  const drawings = drawAll([
    ...sights.map(({ photo, slug }) => [photo, slug] as const),
    ...stays.map(({ resort, slug }) => [resort ? 'island' : 'hotel', slug] as const),
  ]);
  expect(new Set(drawings).size).toBe(drawings.length);
});

test('neighbours in a list of places look different', () => {
  const kinds = { palace: 'museums', activity: 'parks', shop: 'shops', food: 'restaurants' } as const;
  for (const [kind, places] of Object.entries(kinds)) {
    const list = drawAll([0, 1, 2, 3, 4, 5].map((i) => [kind as PictureKind, `rome-${places}-${i}`]));
    expect(list.filter((drawing, i) => drawing === list[i - 1])).toEqual([]);
  }
});

test.each([
  ['a story', 'pictures/upright/city/paris.jpg', 'w=860&h=860&dpr=0.001', 800 / 1720],
  ['a wide picture', 'pictures/city/paris.jpg', 'w=600&dpr=0.01', 2.25],
])('the thumbnail of %s keeps its proportions', async (_, file, query, proportions) => {
  const thumbnail = await renderPicture(file, Object.fromEntries(new URLSearchParams(query)));
  const { width = 0, height = 1 } = await sharp(thumbnail).metadata();
  expect(width / height).toBeCloseTo(proportions, 1);
});
