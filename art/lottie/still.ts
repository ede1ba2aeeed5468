/*
 * Turns a string of SVG markup into Lottie shapes. The markup is parsed into a tree, which is then
 * walked from the outside in with the matrix, opacity and clip outlines gathered so far. Each
 * shape gets these worked into its own coordinates and colour, so no transforms are left in the
 * result. Shapes that need an outline go through the path kit, which therefore has to be loaded
 * before a drawing is converted.
 */
import type { Point, Shape } from './format';
import { lettering, type Weight } from './lettering';
import { common, moved, penOutline, type Matrix } from './outline';
import { circle, ellipse, line, path, shaded, type Drawing } from './shapes';

type Attributes = Record<string, string | undefined>;

interface Element {
  tag: string;
  attributes: Attributes;
  children: Element[];
  text: string;
}

/**
 * The groups are the closing slash, the name, the attributes, the slash of an empty element and
 * the text up to the next tag. An attribute value must not contain ">", since that ends the match.
 */
const TAG = /<(\/?)(\w+)([^>]*?)(\/?)>([^<]*)/g;
const ATTRIBUTE = /([\w-]+)="([^"]*)"/g;

/**
 * Keeps the chain of elements that are still open, with the root at the bottom. Closing tags take
 * off the last one without comparing names, so the markup has to be properly nested.
 */
const parse = (drawing: string): Element[] => {
  const root: Element = { tag: 'svg', attributes: {}, children: [], text: '' };
  const open = [root];
  for (const [, closes, tag = '', inner = '', empty, text = ''] of drawing.matchAll(TAG)) {
    if (closes) {
      open.pop();
      continue;
    }
    const attributes = Object.fromEntries(
      [...inner.matchAll(ATTRIBUTE)].map(([, name, value]) => [name, value]),
    );
    const element = { tag, attributes, children: [], text };
    open[open.length - 1]!.children.push(element);
    // An empty element has no closing tag to take it off again, so pushing it would make its later
    // siblings its children.
    if (!empty) open.push(element);
  }
  return root.children;
};

/**
 * The result applies the second matrix to a point first and then the first one. Moving by 10 times
 * doubling gives [2, 0, 0, 2, 10, 0], which takes x = 1 to 12.
 */
const multiply = ([a, b, c, d, e, f]: Matrix, [g, h, i, j, k, l]: Matrix): Matrix => [
  a * g + c * h,
  b * g + d * h,
  a * i + c * j,
  b * i + d * j,
  a * k + c * l + e,
  b * k + d * l + f,
];

/**
 * These are the transforms matrixOf can look up; another name makes it throw. A single number for
 * scale counts for both directions.
 */
const steps: Record<string, (...values: number[]) => Matrix> = {
  translate: (x = 0, y = 0) => [1, 0, 0, 1, x, y],
  scale: (x = 1, y = x) => [x, 0, 0, y, 0, 0],
  rotate: (degrees = 0) => {
    const angle = (degrees * Math.PI) / 180;
    return [Math.cos(angle), Math.sin(angle), -Math.sin(angle), Math.cos(angle), 0, 0];
  },
};

/**
 * Steps are multiplied from left to right, so the last one written acts on the points first, as in
 * SVG. Without a transform the result is the identity.
 */
const matrixOf = (transform = '') =>
  [...transform.matchAll(/(\w+)\(([^)]*)\)/g)].reduce<Matrix>(
    (matrix, [, step = '', values = '']) =>
      multiply(matrix, steps[step]!(...values.split(/[\s,]+/).map(Number))),
    [1, 0, 0, 1, 0, 0],
  );

interface Surroundings {
  matrix: Matrix;
  opacity: number;
  /** Outlines, already in place, that cut off whatever lies beyond them. */
  clips: readonly string[];
}

/**
 * Measures how long a step of 1 along x becomes. Turning leaves it at 1, and it stands for the
 * whole matrix as long as both directions are scaled alike.
 */
const sizeOf = ([a, b]: Matrix) => Math.hypot(a, b);

/**
 * Gives path data in the element's own coordinates, before any matrix. A missing number counts as
 * 0, and a tag other than path, rect or text is read as a circle or ellipse.
 */
const outlineOf = ({ tag, attributes, text }: Element): string => {
  const value = (name: string) => Number(attributes[name] ?? 0);
  if (tag === 'path') return attributes.d ?? '';
  if (tag === 'rect') {
    const [width, height] = [value('width'), value('height')];
    // Without this limit the straight sides would get negative lengths. A 10 by 4 box with rx 5
    // gets corners of 2, which leaves sides of 6 and 0.
    const r = Math.min(value('rx'), width / 2, height / 2);
    const corner = (dx: number, dy: number) => (r ? `a${r},${r} 0 0 1 ${dx},${dy}` : '');
    return (
      `M${value('x') + r},${value('y')}h${width - 2 * r}${corner(r, r)}v${height - 2 * r}${corner(-r, r)}` +
      `h${2 * r - width}${corner(-r, -r)}v${2 * r - height}${corner(r, -r)}Z`
    );
  }
  if (tag === 'text') {
    const { data, width } = lettering(text, value('font-size'), value('font-weight') as Weight);
    // Path data has no anchor, so the text is shifted left by half its width for "middle" and by
    // all of it for "end".
    const before = { middle: width / 2, end: width }[attributes['text-anchor'] ?? ''] ?? 0;
    return moved(data, [1, 0, 0, 1, value('x') - before, value('y')]);
  }
  const [rx, ry] = tag === 'circle' ? [value('r'), value('r')] : [value('rx'), value('ry')];
  // Two half arcs are needed, because an SVG arc that ends where it starts draws nothing.
  return `M${value('cx') - rx},${value('cy')}a${rx},${ry} 0 1 1 ${2 * rx},0a${rx},${ry} 0 1 1 ${-2 * rx},0Z`;
};

/**
 * Expects "#rrggbb" or "#rrggbbaa" and multiplies the alpha already there: "#ff000080" at 0.5
 * becomes "#ff000040". An opaque result drops back to seven characters, the length by which
 * gradients recognise solid colours.
 */
const withOpacity = (colour: string, opacity: number) => {
  const own = parseInt(colour.slice(7, 9) || 'ff', 16);
  const alpha = Math.round(own * opacity);
  return alpha === 255 ? colour.slice(0, 7) : colour.slice(0, 7) + alpha.toString(16).padStart(2, '0');
};

/**
 * Reads the numbers as x and y in turn. That holds for the absolute M and C commands the outline
 * functions write, but not for data with h, v or arcs. Handles count too, so the box can be larger
 * than the visible curve.
 */
const boundsOf = (outline: string) => {
  const numbers = (outline.match(/-?[\d.]+/g) ?? []).map(Number);
  const xs = numbers.filter((_, index) => index % 2 === 0);
  const ys = numbers.filter((_, index) => index % 2 === 1);
  return { left: Math.min(...xs), right: Math.max(...xs), top: Math.min(...ys), bottom: Math.max(...ys) };
};

/** The kit's gradients run across the box around what they fill. */
const fillWithGradient = (outline: string, gradient: RegExpMatchArray, opacity: number) => {
  const [, kind, degrees, colours = ''] = gradient;
  const { left, right, top, bottom } = boundsOf(outline);
  const middle: Point = [(left + right) / 2, (top + bottom) / 2];
  const angle = (Number(degrees) * Math.PI) / 180;
  // Half the way across the box in the given direction. For a box 100 by 40 that is (50, 0) at 0
  // degrees and (0, 20) at 90. A linear gradient runs from minus this to plus this around the
  // middle, a glow from the middle outwards.
  const half: Point = [(Math.cos(angle) * (right - left)) / 2, (Math.sin(angle) * (bottom - top)) / 2];
  // There have to be at least two colours, as their places are index / (length - 1); three lie at
  // 0, 0.5 and 1.
  const list = colours.split(' ');
  return shaded(outline, {
    radial: kind === 'glow',
    from: kind === 'glow' ? middle : [middle[0] - half[0], middle[1] - half[1]],
    to: [middle[0] + half[0], middle[1] + half[1]],
    stops: list.map((colour, index) => ({
      at: index / (list.length - 1),
      colour: withOpacity(colour, opacity),
    })),
  });
};

const filled = (element: Element, { matrix, opacity, clips }: Surroundings): Shape | undefined => {
  const { fill = '#000000', cx, cy, r, rx, ry } = element.attributes;
  if (fill === 'none') return undefined;
  const colour = withOpacity(fill, opacity);
  const isUpright = Math.abs(matrix[1]) < 1e-6;
  // A real ellipse shape spares the outline, but it can be neither clipped nor tilted. So this is
  // for unclipped elements, and one with two radii must also be upright.
  if (cx !== undefined && !clips.length && (r !== undefined || isUpright)) {
    const x = matrix[0] * Number(cx) + matrix[2] * Number(cy) + matrix[4];
    const y = matrix[1] * Number(cx) + matrix[3] * Number(cy) + matrix[5];
    const size = sizeOf(matrix);
    if (!fill.includes('('))
      return r === undefined
        ? ellipse(x, y, Number(rx) * size, Number(ry) * size, colour)
        : circle(x, y, Number(r) * size, colour);
  }
  // The clips are already in place, so the outline has to be moved before it is cut. Nothing left
  // within them gives an empty string and no shape.
  const outline = common(moved(outlineOf(element), matrix), ...clips);
  if (!outline) return undefined;
  const gradient = fill.match(/(gradient|glow)\((-?[\d.]+) ([^)]+)\)/);
  if (gradient) return fillWithGradient(outline, gradient, opacity);
  return path(outline, colour, element.attributes['fill-rule'] === 'evenodd');
};

const stroked = (element: Element, { matrix, opacity, clips }: Surroundings): Shape | undefined => {
  const { stroke, 'stroke-width': width = '1', 'stroke-dasharray': dashes } = element.attributes;
  if (!stroke || stroke === 'none') return undefined;
  const colour = withOpacity(stroke, opacity);
  const outline = moved(outlineOf(element), matrix);
  const pen = Number(width) * sizeOf(matrix);
  // A line can't be cut by an outline while it is a stroke, so its pen outline is cut instead and
  // filled with the stroke's colour.
  if (clips.length) {
    const cut = common(penOutline(outline, pen), ...clips);
    return cut ? path(cut, colour) : undefined;
  }
  // A single length serves as the gap as well, so "4" at double size gives dashes and gaps of 8.
  const [dash = 0, gap = dash] = (dashes ?? '')
    .split(/[\s,]+/)
    .map((length) => Number(length) * sizeOf(matrix));
  return line(outline, { colour, width: pen, dash: dashes ? [dash, gap] : undefined });
};

const shapesOf = (elements: readonly Element[], surroundings: Surroundings): Shape[] => {
  // Filled while the siblings are walked, so a clipPath has to come before the group that uses it,
  // under the same parent.
  const clipPaths = new Map<string | undefined, string>();
  return elements.flatMap((element): Shape[] => {
    const { tag, attributes, children } = element;
    if (tag === 'clipPath') {
      clipPaths.set(attributes.id, moved(outlineOf(children[0]!), surroundings.matrix));
      return [];
    }
    // The fill is listed before the stroke, so that the stroke lies above it.
    if (tag !== 'g')
      return [filled(element, surroundings), stroked(element, surroundings)].filter(
        (shape) => shape !== undefined,
      );

    // Cuts "url(#a)" down to "a".
    const clip = clipPaths.get(attributes['clip-path']?.slice(5, -1));
    // Opacities multiply and clips add up on the way down: a group at 0.5 within another at 0.5
    // paints at 0.25, cut by the clips of both.
    const inner = {
      matrix: multiply(surroundings.matrix, matrixOf(attributes.transform)),
      opacity: surroundings.opacity * Number(attributes.opacity ?? 1),
      clips: clip ? [...surroundings.clips, clip] : surroundings.clips,
    };
    return shapesOf(children, inner);
  });
};

const paintsOf = (shape: Shape) =>
  'it' in shape ? shape.it.filter(({ ty }) => ty === 'fl' || ty === 'st') : [];

/** Neighbours of one colour share their paint. */
const mergePaints = (shapes: readonly Shape[]) => {
  const merged: Shape[] = [];
  for (const shape of shapes) {
    const last = merged[merged.length - 1];
    if (
      last &&
      'it' in last &&
      'it' in shape &&
      JSON.stringify(paintsOf(last)) === JSON.stringify(paintsOf(shape))
    )
      merged[merged.length - 1] = {
        ty: 'gr',
        it: [...shape.it.slice(0, -paintsOf(shape).length), ...last.it],
      };
    else merged.push(shape);
  }
  return merged;
};

/**
 * A still drawing of the picture kit as part of an animation. Moves, turns and cut-outs within it are worked into
 * the outlines, so it costs no more than its shapes.
 */
export const still = (drawing: string): Drawing =>
  mergePaints(shapesOf(parse(drawing), { matrix: [1, 0, 0, 1, 0, 0], opacity: 1, clips: [] }));
