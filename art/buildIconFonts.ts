/*
 * Builds a TrueType font for each entry of `iconFonts`, and a TypeScript map of its names and
 * codes. The SVG drawings are read, reduced to outlines with PathKit, flipped into font
 * coordinates, gathered in an SVG font and converted from there. PathKit has to be loaded before
 * the first drawing is read, and the fonts are then built one after another.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import PathKitInit, { type PathKit } from 'pathkit-wasm/bin/pathkit.js';
import { format, resolveConfig } from 'prettier';
import svg2ttf from 'svg2ttf';

import { iconFonts, type IconFontSource } from './glyphs/iconFonts';
import { outlineDrawing, type Drawing } from './outlineDrawing';

const EM = 1024;
/**
 * The baseline lies 960 units below the top of the 1024 square, which makes the descent 960 - 1024
 * = -64.
 */
const ASCENT = 960;

interface Glyph extends Drawing {
  name: string;
  code: number;
}

const fromRoot = (...parts: string[]) => path.join(__dirname, '..', ...parts);

function drawGlyphs({ family, codes }: IconFontSource, kit: PathKit): Glyph[] {
  return Object.entries(codes).map(([name, code]) => {
    const svg = readFileSync(path.join(__dirname, 'glyphs', family, `${name}.svg`), 'utf8');
    return { name, code, ...outlineDrawing(svg, EM, kit) };
  });
}

/** Font files count upwards from the baseline, drawings downwards from the top. */
function toFontSpace(outline: string) {
  // Expects whole numbers in pairs with one space between them. A y of 0 becomes 960, and 1024
  // becomes -64.
  return outline.replace(/(-?\d+) (-?\d+)/g, (_, x: string, y: string) => `${x} ${ASCENT - Number(y)}`);
}

function toFontGlyphs({ name, code, width, layers }: Glyph) {
  // One coloured layer is enough to split the whole drawing into a glyph per layer.
  const isMulticolor = layers.some((layer) => layer.color);
  const outlines = layers.map((layer) => toFontSpace(layer.outline));
  // The first layer keeps the plain name and code. With the name `sun` and code 100, a second
  // layer becomes `sun-2` at 101, so the codes after a multicoloured drawing must stay free.
  return (isMulticolor ? outlines : [outlines.join('')]).map(
    (outline, index) =>
      `<glyph glyph-name="${index ? `${name}-${index + 1}` : name}" unicode="&#${code + index};" ` +
      `horiz-adv-x="${width}" d="${outline}"/>`,
  );
}

function toFontFile(family: string, glyphs: Glyph[]) {
  const svgFont = `<svg xmlns="http://www.w3.org/2000/svg"><defs>
<font id="${family}" horiz-adv-x="${EM}">
<font-face font-family="${family}" units-per-em="${EM}" ascent="${ASCENT}" descent="${ASCENT - EM}"/>
<missing-glyph horiz-adv-x="${EM}"/>
${glyphs.flatMap(toFontGlyphs).join('\n')}
</font></defs></svg>`;
  // The fixed timestamp keeps the font file the same as long as the drawings are.
  return svg2ttf(svgFont, { ts: 0, description: 'Icons of the Quilmora app', url: 'about:blank' }).buffer;
}

async function writeMap({ family, mapName, codes }: IconFontSource) {
  const file = fromRoot('src/ui/fonts', `${mapName}.ts`);
  const code = `// Written by art/buildIconFonts.ts from the drawings in art/glyphs/${family}.
import type { GlyphMap } from './GlyphMap';

export const ${mapName}: GlyphMap = ${JSON.stringify({ family, codes })};
`;
  // Prettier chooses its parser by `filepath`, so the path is needed besides the settings.
  writeFileSync(file, await format(code, { ...(await resolveConfig(file)), filepath: file }));
}

async function main() {
  const wasmBinary = readFileSync(createRequire(__filename).resolve('pathkit-wasm/bin/pathkit.wasm'));
  const kit = await PathKitInit({ wasmBinary });

  for (const font of iconFonts) {
    const glyphs = drawGlyphs(font, kit);
    writeFileSync(fromRoot('assets/fonts', `${font.family}.ttf`), toFontFile(font.family, glyphs));
    await writeMap(font);
    console.log(`${font.family}: ${glyphs.length} glyphs`);
  }
}

void main();
