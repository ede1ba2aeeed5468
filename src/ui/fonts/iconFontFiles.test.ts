import { readFileSync } from 'node:fs';

import { hotelAmenitiesSelection } from './hotelAmenitiesSelection';
import type { IconSelection } from './iconSelection';
import { ostrelIconSelection } from './ostrelIconSelection';

/** The drawn glyphs of a font file: code point to advance width. */
function readAdvances(file: string): Map<number, number> {
  const font = readFileSync(file);
  const tables = new Map<string, number>();
  for (let entry = 12; entry < 12 + 16 * font.readUInt16BE(4); entry += 16) {
    tables.set(font.toString('latin1', entry, entry + 4), font.readUInt32BE(entry + 8));
  }
  const at = (table: string, offset: number) => tables.get(table)! + offset;

  const hasLongOffsets = font.readInt16BE(at('head', 50)) === 1;
  const outlineStart = (glyph: number) =>
    hasLongOffsets ? font.readUInt32BE(at('loca', glyph * 4)) : font.readUInt16BE(at('loca', glyph * 2)) * 2;

  const advances = new Map<number, number>();
  for (let subtable = 0; subtable < font.readUInt16BE(at('cmap', 2)); subtable++) {
    const start = at('cmap', font.readUInt32BE(at('cmap', 8 + subtable * 8)));
    if (font.readUInt16BE(start) !== 12) continue;
    for (let group = start + 16; group < start + 16 + 12 * font.readUInt32BE(start + 12); group += 12) {
      const [first, last, glyph] = [0, 4, 8].map((offset) => font.readUInt32BE(group + offset)) as number[];
      for (let code = first!; code <= last!; code++) {
        const id = glyph! + code - first!;
        if (outlineStart(id + 1) > outlineStart(id))
          advances.set(code, font.readUInt16BE(at('hmtx', id * 4)));
      }
    }
  }
  return advances;
}

const codesOf = ({ icons }: IconSelection) =>
  Object.fromEntries(icons.map(({ properties }) => [properties.name, properties.code]));

describe.each([
  ['ostrel', ostrelIconSelection],
  ['hotel-amenities', hotelAmenitiesSelection],
])('the icon font %s', (family, selection) => {
  const advances = readAdvances(`assets/fonts/${family}.ttf`);
  const codes = selection.icons.flatMap(({ properties }) => properties.codes ?? properties.code);

  it('draws every glyph of its map', () => {
    const undrawn = selection.icons.filter(({ icon, properties }) =>
      (properties.codes ?? [properties.code]).some((code) => advances.get(code) !== (icon.width ?? 1024)),
    );
    expect(undrawn.map(({ properties }) => properties.name)).toEqual([]);
  });

  it('gives each glyph a code point of its own in the Private Use Area', () => {
    expect(new Set(codes).size).toBe(codes.length);
    expect(codes.every((code) => code >= 0xe000 && code <= 0xf8ff)).toBe(true);
  });
});

it('keeps the code points that are fixed', () => {
  expect(codesOf(ostrelIconSelection)).toMatchObject({
    'deal-nav': 59840,
    bell: 59813,
    Faq: 59825,
    MissedCall: 59828,
    menu: 59829,
    Profile: 59812,
    compass1: 59830,
    'flag-outline': 59815,
    info: 59819,
    'hamburger-menu': 59824,
    'bar-cocktail': 59811,
    'warning-info-unfill': 59804,
    'checkmark-active': 59704,
    'checkmark-box': 59710,
    close1: 59711,
    'document-status': 59747,
    document: 59748,
    'flight-right': 59749,
    'great-location': 59750,
    location1: 59751,
    People: 59752,
    recepit: 59753,
    sad: 59754,
  });
  expect(codesOf(hotelAmenitiesSelection)).toMatchObject({
    'qlm-childcare-16': 59655,
    'qlm-climate-heat-16': 59656,
    'qlm-clock-room-16': 59657,
    'qlm-elevator-16': 59658,
    'qlm-gym-16': 59659,
    'qlm-indoor-games-16': 59660,
    'qlm-kitchen-fridge-16': 59661,
    'qlm-laundry-16': 59662,
    'qlm-locker-facility-16': 59663,
    'qlm-microwave-16': 59664,
    'qlm-parking-16': 59665,
    'qlm-pet-paw-16': 59666,
    'qlm-pool-16': 59667,
    'qlm-private-beach-16': 59668,
    'qlm-restaurant-16': 59669,
    'qlm-service-16': 59671,
    'qlm-room-service-16': 59672,
    'qlm-television-16': 59673,
    'qlm-van-16': 59674,
    'qlm-wheelchair-16': 59675,
    spa: 59704,
  });
});

it('has a narrower glyph and one of two layers', () => {
  const entry = (name: string) =>
    ostrelIconSelection.icons.find(({ properties }) => properties.name === name);

  expect(entry('deal-nav')?.icon.width).toBe(605);
  expect(entry('Faq')?.properties.codes).toEqual([59825, 59826]);
  expect(entry('Faq')?.attrs).toEqual([{ fill: 'rgb(0, 0, 0)' }, { fill: 'rgb(16, 16, 16)' }]);
});
