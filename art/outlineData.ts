/*
 * Writes a path kit figure as path data with whole-number coordinates. The figure is first broken
 * up into contours of lines and curves, with circular arcs replaced by quadratics. Rough polygons
 * of these contours serve to find out which contour lies within which and which way it runs. The
 * contours themselves, reversed where needed, are what gets written.
 */
import type { Path, PathKit } from 'pathkit-wasm/bin/pathkit.js';

type Point = [x: number, y: number];

/** A point list of each curve, from its start: two points are a line, three a quadratic, four a cubic. */
type Contour = Point[][];

const CONIC_TOLERANCE = 0.3;

/**
 * Path data of a figure in whole units. Outer rims run clockwise and holes the other way round, as font files
 * need it.
 */
export function toOutlineData(figure: Path, kit: PathKit): string {
  // Changes the caller's figure. Overlaps have to be gone before nesting is counted, as contours
  // that cross have no clear inside and outside.
  figure.simplify();
  const contours = toContours(figure, kit);
  const polygons = contours.map(flatten);
  return contours
    .map((contour, index) => {
      const [first, next] = polygons[index]!;
      // The middle of the contour's first edge stands for the whole contour when it is tested
      // against the others.
      const inside: Point = [(first![0] + next![0]) / 2, (first![1] + next![1]) / 2];
      const depth = polygons.filter((polygon, other) => other !== index && contains(polygon, inside)).length;
      const isClockwise = areaOf(polygons[index]!) > 0;
      // An even depth is an outer rim, an odd one a hole. With a dot inside a ring, the depths are
      // 0, 1 and 2, so just the ring's inner edge runs anticlockwise. A positive area means
      // clockwise here, because y points down.
      return toPathData(isClockwise === (depth % 2 === 0) ? contour : reverse(contour));
    })
    .join('');
}

function toContours(figure: Path, kit: PathKit): Contour[] {
  const contours: Contour[] = [];
  let pen: Point = [0, 0];

  for (const [verb, ...numbers] of figure.toCmds()) {
    if (verb === kit.MOVE_VERB) {
      contours.push([]);
      pen = [numbers[0]!, numbers[1]!];
    } else if (verb !== kit.CLOSE_VERB) {
      const isConic = verb === kit.CONIC_VERB;
      // The weight comes last and has to be taken off before the rest is read in pairs.
      const weight = isConic ? numbers.pop()! : 1;
      const points = [pen];
      for (let i = 0; i < numbers.length; i += 2) points.push([numbers[i]!, numbers[i + 1]!]);
      contours.at(-1)!.push(...(isConic ? toQuadratics(points, weight) : [points]));
      pen = points.at(-1)!;
    }
  }
  // Two curves give a polygon at least two points, which the search for its first edge relies on.
  return contours.filter((contour) => contour.length > 1);
}

/** Halves a circular arc until plain quadratics are close enough to it. */
function toQuadratics([start, control, end]: Point[], weight: number): Point[][] {
  const [a, b, c] = [start!, control!, end!];
  const bend = Math.hypot(a[0] - 2 * b[0] + c[0], a[1] - 2 * b[1] + c[1]);
  // Estimates the gap between the arc and a plain quadratic with the same points. A quarter circle
  // of radius 10 has weight 0.707 and a bend of 14.1, which gives about 0.61 and one split; its
  // halves come to about 0.03 and are kept.
  if ((Math.abs(weight - 1) / (4 * (1 + weight))) * bend < CONIC_TOLERANCE) return [[a, b, c]];

  const between = (p: Point, q: Point, share: number): Point => [
    p[0] + (q[0] - p[0]) * share,
    p[1] + (q[1] - p[1]) * share,
  ];
  const before = between(a, b, weight / (1 + weight));
  const after = between(c, b, weight / (1 + weight));
  const middle = between(before, after, 0.5);
  const half = Math.sqrt((1 + weight) / 2);
  return [...toQuadratics([a, before, middle], half), ...toQuadratics([middle, after, c], half)];
}

/**
 * Leaves out the end of each curve, since the next one starts there.
 */
function flatten(contour: Contour): Point[] {
  return contour.flatMap((points) => {
    if (points.length === 2) return [points[0]!];
    return [0, 0.25, 0.5, 0.75].map((share) => pointAt(points, share));
  });
}

/**
 * Moves along each leg by the share and repeats this with the new points until one is left, which
 * works for quadratics and cubics alike.
 */
function pointAt(points: Point[], share: number): Point {
  if (points.length === 1) return points[0]!;
  const closer = points.slice(1).map((point, index): Point => {
    const from = points[index]!;
    return [from[0] + (point[0] - from[0]) * share, from[1] + (point[1] - from[1]) * share];
  });
  return pointAt(closer, share);
}

/**
 * The sign tells the direction, so the order of the points matters.
 */
function areaOf(polygon: Point[]) {
  return polygon.reduce((sum, [x, y], index) => {
    const [nextX, nextY] = polygon[(index + 1) % polygon.length]!;
    return sum + (x * nextY - nextX * y) / 2;
  }, 0);
}

function contains(polygon: Point[], [x, y]: Point) {
  return polygon.reduce((isInside, [x1, y1], index) => {
    const [x2, y2] = polygon[(index + 1) % polygon.length]!;
    // Counts the edges to the right of the point; an odd number means inside. The first test also
    // rules out level edges, which would divide by zero.
    const crosses = y1 > y !== y2 > y && x < x1 + ((y - y1) / (y2 - y1)) * (x2 - x1);
    return crosses ? !isInside : isInside;
  }, false);
}

/**
 * Both the curves and the points within each have to be turned round, or the ends would no longer
 * meet.
 */
function reverse(contour: Contour): Contour {
  return contour.map((points) => [...points].reverse()).reverse();
}

function toPathData(contour: Contour) {
  const write = (point: Point) => point.map(Math.round).join(' ');
  const start = write(contour[0]![0]!);
  let pen = start;
  let data = `M${start}`;
  for (const points of contour) {
    const [, ...rest] = points.map(write);
    // A curve that shrinks to nothing through rounding is left out. Its control points are
    // compared too, so a loop back to the pen stays.
    if (rest.every((point) => point === pen)) continue;
    data += (['L', 'Q', 'C'][rest.length - 1] ?? '') + rest.join(' ');
    pen = rest.at(-1)!;
  }
  return `${data}Z`;
}
