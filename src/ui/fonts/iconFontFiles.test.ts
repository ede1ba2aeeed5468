/*
 * Compares the glyph maps with the font files they describe. readAdvances parses a file far enough
 * to list the code points that have an outline, and the tests look up the codes of each map there.
 * Other tests pin chosen code points, so that renumbering a glyph shows up as a failure.
 */
import { readFileSync } from 'node:fs';

import { hotelAmenitiesSelection } from './hotelAmenitiesSelection';
import { ostrelIconSelection } from './ostrelIconSelection';

/** The drawn glyphs of a font file: code point to advance width. */
function readAdvances(file: string): Map<number, number> {
  const font = readFileSync(file);
  const tables = new Map<string, number>();
  // The table directory starts after a 12-byte header and has 16 bytes per table: the tag comes
  // first, the table's offset 8 bytes in.
  for (let entry = 12; entry < 12 + 16 * font.readUInt16BE(4); entry += 16) {
    tables.set(font.toString('latin1', entry, entry + 4), font.readUInt32BE(entry + 8));
  }
  const at = (table: string, offset: number) => tables.get(table)! + offset;

  // The flag tells how glyph offsets are stored: as 32-bit values, or as 16-bit values that hold
  // half the offset and so are doubled.
  const hasLongOffsets = font.readInt16BE(at('head', 50)) === 1;
  const outlineStart = (glyph: number) =>
    hasLongOffsets ? font.readUInt32BE(at('loca', glyph * 4)) : font.readUInt16BE(at('loca', glyph * 2)) * 2;

  const advances = new Map<number, number>();
  for (let subtable = 0; subtable < font.readUInt16BE(at('cmap', 2)); subtable++) {
    const start = at('cmap', font.readUInt32BE(at('cmap', 8 + subtable * 8)));
    // Only format 12 is read; a font without such a subtable gives an empty map, and its glyphs
    // then all count as missing.
    if (font.readUInt16BE(start) !== 12) continue;
    for (let group = start + 16; group < start + 16 + 12 * font.readUInt32BE(start + 12); group += 12) {
      const [first, last, glyph] = [0, 4, 8].map((offset) => font.readUInt32BE(group + offset)) as number[];
      for (let code = first!; code <= last!; code++) {
        // Codes in a group map to consecutive glyphs: if a group starts at code 59655 with glyph
        // 5, code 59657 is glyph 7.
        const id = glyph! + code - first!;
        // Equal offsets mean an empty outline. Such a glyph is left out, so a code that is mapped
        // but draws nothing fails the test. The width is read from a 4-byte record per glyph.
        if (outlineStart(id + 1) > outlineStart(id))
          advances.set(code, font.readUInt16BE(at('hmtx', id * 4)));
      }
    }
  }
  return advances;
}

describe.each([ostrelIconSelection, hotelAmenitiesSelection])(
  'the icon font $family',
  ({ family, codes }) => {
    it('draws every glyph of its map, each at a code point of its own in the Private Use Area', () => {
      const advances = readAdvances(`assets/fonts/${family}.ttf`);
      // A missing glyph and one of zero width both end up in this list, so a failure names the
      // icons concerned.
      expect(Object.keys(codes).filter((name) => !advances.get(codes[name]!))).toEqual([]);
      // Two names sharing a code would make the set smaller than the list of names.
      expect(new Set(Object.values(codes)).size).toBe(Object.keys(codes).length);
      expect(Object.values(codes).every((code) => code >= 0xe000 && code <= 0xf8ff)).toBe(true);
    });
  },
);

it('keeps the code points that are fixed', () => {
  expect(ostrelIconSelection.codes).toMatchObject({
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
  expect(hotelAmenitiesSelection.codes).toMatchObject({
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

// The map holds only the first code of "Faq"; its second layer is at the next one, 59826, and must
// be looked up in the file.
it('has the narrow glyph "deal-nav" and both layers of "Faq"', () => {
  const advances = readAdvances('assets/fonts/ostrel.ttf');
  expect(advances.get(59840)).toBe(605);
  expect([59825, 59826].every((code) => advances.has(code))).toBe(true);
});
