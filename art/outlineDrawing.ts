/*
 * Reads the tags of an SVG in order and paints each shape into the figure of the current layer,
 * scaled to the wanted height. Fills and strokes alike become areas that are joined to the figure
 * or cut out of it, so the order of the shapes decides the result. At the end each figure is
 * written as path data.
 */
import type { Path, PathKit } from 'pathkit-wasm/bin/pathkit.js';

import { toOutlineData } from './outlineData';

type Attributes = Record<string, string>;

export interface Layer {
  outline: string;
  color?: string;
}

export interface Drawing {
  width: number;
  layers: Layer[];
}

const TAG = /<(\/?)(\w+)([^>]*)>/g;
const ATTRIBUTE = /([\w-]+)="([^"]*)"/g;

/**
 * Turns a line drawing into filled outlines on a box `height` units high. Black shapes add to the figure and
 * white ones cut out of what lies below them, so a drawing looks the same in any viewer. Each `<g>` is a layer.
 */
export function outlineDrawing(svg: string, height: number, kit: PathKit): Drawing {
  const layers: { figure: Path; color?: string }[] = [];
  let root: Attributes = {};
  let scale = 1;

  for (const [, isClosing, tag, text] of svg.matchAll(TAG)) {
    // The end of a group doesn't bring back an earlier layer: a shape after it still goes to the
    // latest one.
    if (isClosing) continue;
    const attributes = Object.fromEntries(
      [...(text ?? '').matchAll(ATTRIBUTE)].map(([, name = '', value = '']) => [name, value]),
    );
    if (tag === 'svg') {
      root = attributes;
      // The tag with the viewBox has to come before the shapes, which are scaled as they are read.
      // A viewBox of "0 0 48 24" at height 1000 gives a scale of 41.67 and a width of 2000.
      scale = height / viewBoxOf(root).height;
    } else if (tag === 'g') {
      layers.push({ figure: kit.NewPath(), color: attributes.color });
    } else {
      // Shapes ahead of the first group get a layer of their own without a colour.
      if (!layers.length) layers.push({ figure: kit.NewPath() });
      // The shape's own attributes come last and so win over those of the root.
      paint(layers.at(-1)!.figure, shapeOf(tag, attributes), { ...root, ...attributes }, scale, kit);
    }
  }

  return {
    width: Math.round(viewBoxOf(root).width * scale),
    layers: layers.map(({ figure, color }) => ({ outline: toOutlineData(figure, kit), color })),
  };
}

/**
 * The first two numbers are skipped and nothing is shifted by them, so the box has to start at 0
 * 0.
 */
function viewBoxOf(root: Attributes) {
  const [, , width = 0, height = 0] = (root.viewBox ?? '').split(' ').map(Number);
  return { width, height };
}

function paint(figure: Path, shape: string, attributes: Attributes, scale: number, kit: PathKit) {
  // Reads the shape afresh for each paint, so that widening it for the stroke leaves the fill
  // alone. A missing colour paints nothing.
  const apply = (colour: string | undefined, change?: (path: Path) => void) => {
    if (!colour || colour === 'none') return;
    const path = kit.FromSVGString(shape);
    if (!path) throw new Error(`Unreadable path ${shape}`);
    // The centre of the turn is given in the drawing's units, so this has to come before scaling.
    if (attributes.transform) path.transform(...rotationOf(attributes.transform));
    path.transform(scale, 0, 0, 0, scale, 0, 0, 0, 1);
    change?.(path);
    path.simplify();
    // White has to be written as "#fff" to cut; any other colour adds to the figure.
    figure.op(path, colour === '#fff' ? kit.PathOp.DIFFERENCE : kit.PathOp.UNION);
    // The path lives in the kit's own memory, which isn't garbage collected.
    path.delete();
  };

  apply(attributes.fill);
  // Comes after the fill, so a white stroke also cuts into it. The path is already scaled by then,
  // so the width has to be scaled as well.
  apply(attributes.stroke, (path) =>
    path.stroke({
      width: Number(attributes['stroke-width']) * scale,
      cap: attributes['stroke-linecap'] === 'butt' ? kit.StrokeCap.BUTT : kit.StrokeCap.ROUND,
      join: attributes['stroke-linejoin'] === 'miter' ? kit.StrokeJoin.MITER : kit.StrokeJoin.ROUND,
    }),
  );
}

function shapeOf(tag: string | undefined, attributes: Attributes): string {
  const value = (name: string) => Number(attributes[name] ?? 0);
  if (tag === 'path') return attributes.d ?? '';
  if (tag === 'circle') return ellipse(value('cx'), value('cy'), value('r'), value('r'));
  if (tag === 'ellipse') return ellipse(value('cx'), value('cy'), value('rx'), value('ry'));
  if (tag === 'rect') return rectangle(value('x'), value('y'), value('width'), value('height'), value('rx'));
  throw new Error(`Drawings can't use <${tag}>`);
}

function ellipse(x: number, y: number, rx: number, ry: number) {
  return `M${x - rx} ${y}a${rx} ${ry} 0 0 1 ${2 * rx} 0a${rx} ${ry} 0 0 1 ${-2 * rx} 0z`;
}

/**
 * The corners take 2 * r off each side: a width of 20 with r = 4 leaves 12 straight. So r must not
 * exceed half the shorter side.
 */
function rectangle(x: number, y: number, width: number, height: number, r: number) {
  const corner = (dx: number, dy: number) => (r ? `a${r} ${r} 0 0 1 ${dx} ${dy}` : '');
  const across = width - 2 * r;
  const down = height - 2 * r;
  return (
    `M${x + r} ${y}h${across}${corner(r, r)}v${down}${corner(-r, r)}` +
    `h${-across}${corner(-r, -r)}v${-down}${corner(r, -r)}z`
  );
}

/** The matrix of `rotate(degrees x y)`, the only transform drawings may use. */
function rotationOf(transform: string) {
  const [degrees = NaN, x = 0, y = 0] = transform.match(/-?[\d.]+/g)?.map(Number) ?? [];
  const angle = (degrees * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  // Written row by row. The last number of the first two rows keeps the centre in place:
  // `rotate(90 10 0)` leaves (10, 0) where it is and takes (20, 0) to (10, 10).
  return [cos, -sin, x - x * cos + y * sin, sin, cos, y - x * sin - y * cos, 0, 0, 1];
}
