export type IconFontFamily = 'ostrel' | 'hotel-amenities';

/** One glyph as its drawing gives it. A glyph of several colours has a fill and a code of its own per path. */
export interface IconGlyph {
  name: string;
  code: number;
  /** Advance width, where it isn't the whole em. */
  width?: number;
  paths: string[];
  fills?: string[];
}

const HEIGHT = 1024;
const WHITE = 0xffffff;

/** Writes a font's glyph map as an IcoMoon "selection" document. */
export function iconSelection(family: IconFontFamily, grid: number, glyphs: IconGlyph[]) {
  return {
    IcoMoonType: 'selection',
    icons: glyphs.map((glyph, index) => selectionEntry(glyph, index, grid)),
    height: HEIGHT,
    metadata: { name: family },
    preferences: {
      showGlyphs: true,
      showCodes: true,
      showQuickUse: true,
      showQuickUse2: true,
      showSVGs: true,
      fontPref: {
        prefix: 'icon-',
        metadata: { fontFamily: family, majorVersion: 1, minorVersion: 0 },
        metrics: { emSize: HEIGHT, baseline: 6.25, whitespace: 50 },
        embed: false,
      },
      imagePref: { prefix: 'icon-', png: true, useClassSelector: true, color: 0, bgColor: WHITE },
      historySize: 50,
      ...(grid === 16 && { gridSize: 16, showGrid: true }),
    },
  };
}

export type IconSelection = ReturnType<typeof iconSelection>;

function selectionEntry({ name, code, width, paths, fills }: IconGlyph, index: number, grid: number) {
  const attrs = paths.map((_, layer) => (fills ? { fill: fills[layer] } : {}));
  return {
    icon: {
      paths,
      attrs,
      ...(width && { width }),
      isMulticolor: Boolean(fills),
      isMulticolor2: false,
      grid,
      tags: [name.replace(/1$/, '')],
    },
    attrs,
    properties: {
      order: index + 1,
      id: index,
      name,
      prevSize: 24,
      code,
      ...(fills && { codes: fills.map((_, layer) => code + layer) }),
    },
    setIdx: 0,
    setId: 1,
    iconIdx: index,
  };
}
