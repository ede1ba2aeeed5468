/*
 * Turns text into SVG path data by reading outlines straight from the typeface's TrueType files.
 * `lettering` fetches the opened font of a weight from a cache or opens it, then maps each
 * character to a glyph number, that to contours and a width in font units, and the contours to
 * scaled path commands. Bare numbers in the readers are byte positions set by the font format,
 * whose big-endian values are what `DataView` reads by default.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';

export type Weight = 400 | 600 | 700 | 900;

const files: Record<Weight, string> = {
  400: '400Regular',
  600: '600SemiBold',
  700: '700Bold',
  900: '900Black',
};

interface GlyphPoint {
  x: number;
  y: number;
  onCurve: boolean;
}

const tableOffsets = (font: DataView) => {
  const offsets: Record<string, number> = {};
  for (let i = 0; i < font.getUint16(4); i++) {
    const entry = 12 + i * 16;
    const tag = String.fromCharCode(...[0, 1, 2, 3].map((byte) => font.getUint8(entry + byte)));
    offsets[tag] = font.getUint32(entry + 8);
  }
  return offsets as Record<'head' | 'hhea' | 'hmtx' | 'cmap' | 'loca' | 'glyf', number>;
};

/** Finds the glyph of a character in the font's table of segments (format 4). */
const glyphFinder = (font: DataView, cmap: number) => {
  const tables = Array.from(
    { length: font.getUint16(cmap + 2) },
    (_, i) => cmap + font.getUint32(cmap + 8 + i * 8),
  );
  const table = tables.find((offset) => font.getUint16(offset) === 4)!;
  const segments = font.getUint16(table + 6) / 2;
  return (code: number) => {
    for (let i = 0; i < segments; i++) {
      // Four lists lie one behind the other, with 2 bytes per segment and 2 spare bytes after the
      // first list. Segments are sorted by their end, so the first one that ends at or after the
      // code is the only candidate; a code before its start gets glyph 0.
      const end = table + 14 + i * 2;
      const start = end + segments * 2 + 2;
      const delta = start + segments * 2;
      const range = delta + segments * 2;
      if (code > font.getUint16(end)) continue;
      if (code < font.getUint16(start)) return 0;
      const offset = font.getUint16(range);
      // The sum wraps at 16 bits: code 65 with a delta of 65500 gives glyph 29.
      if (!offset) return (code + font.getUint16(delta)) & 0xffff;
      return font.getUint16(range + offset + (code - font.getUint16(start)) * 2);
    }
    return 0;
  };
};

/** A letter such as "i" is put together from others, each moved to its place. */
const readParts = (font: DataView, glyph: number) => {
  const parts: { glyph: number; x: number; y: number }[] = [];
  let at = glyph + 10;
  for (let flags = 32; flags & 32;) {
    flags = font.getUint16(at);
    const wide = flags & 1;
    const x = wide ? font.getInt16(at + 4) : font.getInt8(at + 4);
    const y = wide ? font.getInt16(at + 6) : font.getInt8(at + 5);
    parts.push({ glyph: font.getUint16(at + 2), x, y });
    at += wide ? 8 : 6;
  }
  return parts;
};

const readContours = (font: DataView, glyph: number): GlyphPoint[][] => {
  const count = font.getInt16(glyph);
  const ends = Array.from({ length: count }, (_, i) => font.getUint16(glyph + 10 + i * 2));
  const total = ends[count - 1]! + 1;
  let at = glyph + 10 + count * 2;
  // Skips the hinting instructions, which are preceded by their length.
  at += 2 + font.getUint16(at);

  const flags: number[] = [];
  while (flags.length < total) {
    const flag = font.getUint8(at++);
    // Bit 8 announces a repeat count: a count of 3 makes four equal flags.
    const repeats = flag & 8 ? font.getUint8(at++) : 0;
    for (let i = 0; i <= repeats; i++) flags.push(flag);
  }
  // Coordinates are stored as steps from the previous point. A short step is one byte with its
  // sign in the second bit; otherwise that bit set means no step, and unset a signed 16-bit one.
  // Both calls advance the shared `at`, so x has to be read before y.
  const readAxis = (short: number, sameOrPositive: number) => {
    let value = 0;
    return flags.map((flag) => {
      if (flag & short) value += flag & sameOrPositive ? font.getUint8(at++) : -font.getUint8(at++);
      else if (!(flag & sameOrPositive)) {
        value += font.getInt16(at);
        at += 2;
      }
      return value;
    });
  };
  const xs = readAxis(2, 16);
  const ys = readAxis(4, 32);
  const points = flags.map((flag, i) => ({ x: xs[i]!, y: ys[i]!, onCurve: (flag & 1) === 1 }));
  return ends.map((end, i) => points.slice(i ? ends[i - 1]! + 1 : 0, end + 1));
};

/** Between two control points in a row lies an unwritten point of the curve. */
const contourData = (points: GlyphPoint[], write: (x: number, y: number) => string) => {
  const start = points.findIndex(({ onCurve }) => onCurve);
  // Begins at a point on the curve and repeats it at the end, which closes the last segment.
  const ring = [...points.slice(start), ...points.slice(0, start + 1)];
  let data = `M${write(ring[0]!.x, ring[0]!.y)}`;
  for (let i = 1; i < ring.length; i++) {
    const point = ring[i]!;
    if (point.onCurve) {
      data += `L${write(point.x, point.y)}`;
      continue;
    }
    const next = ring[i + 1]!;
    const end = next.onCurve ? next : { x: (point.x + next.x) / 2, y: (point.y + next.y) / 2 };
    data += `Q${write(point.x, point.y)} ${write(end.x, end.y)}`;
    // The end point is used up here, whereas a following control point still needs its own round.
    if (next.onCurve) i++;
  }
  return `${data}Z`;
};

const openFont = (weight: Weight) => {
  const file = require.resolve(`@expo-google-fonts/source-sans-pro/SourceSansPro_${files[weight]}.ttf`);
  const bytes = readFileSync(path.normalize(file));
  // A Node buffer may be a window into a larger one, hence the offset.
  const font = new DataView(bytes.buffer, bytes.byteOffset, bytes.length);
  const { head, hhea, hmtx, cmap, loca, glyf } = tableOffsets(font);
  const glyphOf = glyphFinder(font, cmap);
  // Short offsets are stored halved: 150 means byte 300.
  const longOffsets = font.getUint16(head + 50) === 1;
  const offsetOf = (glyph: number) =>
    glyf + (longOffsets ? font.getUint32(loca + glyph * 4) : font.getUint16(loca + glyph * 2) * 2);
  const measured = font.getUint16(hhea + 34);
  const contoursOf = (glyph: number): GlyphPoint[][] => {
    const offset = offsetOf(glyph);
    // Equal offsets mean a glyph without an outline, such as a space; the bytes there belong to
    // the next glyph.
    if (offset === offsetOf(glyph + 1)) return [];
    if (font.getInt16(offset) >= 0) return readContours(font, offset);
    return readParts(font, offset).flatMap((part) =>
      contoursOf(part.glyph).map((contour) =>
        contour.map((point) => ({ ...point, x: point.x + part.x, y: point.y + part.y })),
      ),
    );
  };
  return {
    unitsPerEm: font.getUint16(head + 18),
    // Glyphs beyond the `measured` ones share the last listed width.
    glyph: (character: string) => {
      const glyph = glyphOf(character.codePointAt(0)!);
      return {
        contours: contoursOf(glyph),
        width: font.getUint16(hmtx + Math.min(glyph, measured - 1) * 4),
      };
    },
  };
};

const fonts = new Map<Weight, ReturnType<typeof openFont>>();

/** A line of text in the app's typeface as path data that starts at (0, 0) on its base line. */
export const lettering = (content: string, size: number, weight: Weight = 600) => {
  const font = fonts.get(weight) ?? openFont(weight);
  fonts.set(weight, font);
  // At size 20 and 1000 units per em the scale is 0.02, so a glyph 500 wide moves the pen by 10.
  // Only written coordinates are rounded; the pen keeps its fractions, so errors don't add up
  // along the line.
  const scale = size / font.unitsPerEm;
  const short = (value: number) => Math.round(value * 10) / 10;
  let pen = 0;
  let data = '';
  for (const character of content) {
    const { contours, width } = font.glyph(character);
    const write = (x: number, y: number) => `${short(pen + x * scale)},${short(-y * scale)}`;
    data += contours.map((contour) => contourData(contour, write)).join('');
    pen += width * scale;
  }
  return { data, width: pen };
};
