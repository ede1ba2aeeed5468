import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import PathKitInit, { type Command, type Path, type PathKit } from 'pathkit-wasm/bin/pathkit.js';

import type { Curve, Point } from './format';

let kit: PathKit | undefined;

/** Has to have finished before anything is drawn. */
export const loadPathKit = async () => {
  kit ??= await PathKitInit({
    wasmBinary: readFileSync(createRequire(__filename).resolve('pathkit-wasm/bin/pathkit.wasm')),
  });
};

const loaded = () => {
  if (!kit) throw new Error('The path kit is not loaded yet.');
  return kit;
};

/** How far an outline may stray where that saves a vertex. */
const TOLERANCE = 0.2;

/** A tenth of a pixel can't be seen, and short numbers keep the files small. */
const round = (value: number) => Math.round(value * 10) / 10 + 0;
const minus = (to: Point, from: Point): Point => [round(to[0] - from[0]), round(to[1] - from[1])];
const same = (a: Point, b: Point) => Math.hypot(a[0] - b[0], a[1] - b[1]) < 0.05;
const towards = (from: Point, to: Point, share: number): Point => [
  from[0] + (to[0] - from[0]) * share,
  from[1] + (to[1] - from[1]) * share,
];

const open = (data: string): Path => {
  const path = loaded().FromSVGString(data);
  if (!path) throw new Error(`Unreadable outline: ${data}`);
  return path;
};

const close = (path: Path) => {
  const commands = path.toCmds();
  path.delete();
  return commands;
};

interface Vertex {
  at: Point;
  arriving: Point;
  leaving: Point;
}

const pointOn = (from: Vertex, to: Vertex, t: number): Point => {
  const [a, b, c] = [
    towards(from.at, from.leaving, t),
    towards(from.leaving, to.arriving, t),
    towards(to.arriving, to.at, t),
  ];
  return towards(towards(a, b, t), towards(b, c, t), t);
};

const distance = (a: Point, b: Point) => Math.hypot(a[0] - b[0], a[1] - b[1]);

/** The two curves before and after a vertex as a single one, if that looks the same. */
const bridge = (before: Vertex, vertex: Vertex, after: Vertex): [Vertex, Vertex] | undefined => {
  const reach = distance(vertex.arriving, vertex.at);
  const t = reach / (reach + distance(vertex.at, vertex.leaving));
  if (!(t > 0.1 && t < 0.9)) return undefined;
  const from = { ...before, leaving: towards(before.at, before.leaving, 1 / t) };
  const to = { ...after, arriving: towards(after.at, after.arriving, 1 / (1 - t)) };
  const looksTheSame =
    distance(pointOn(from, to, t), vertex.at) < TOLERANCE &&
    distance(pointOn(from, to, t / 2), pointOn(before, vertex, 0.5)) < TOLERANCE &&
    distance(pointOn(from, to, (1 + t) / 2), pointOn(vertex, after, 0.5)) < TOLERANCE;
  return looksTheSame ? [from, to] : undefined;
};

const withoutSpareVertices = (vertices: readonly Vertex[]) => {
  const kept: Vertex[] = [];
  for (const vertex of vertices) {
    const [before, last] = kept.slice(-2);
    const bridged = before && last && bridge(before, last, vertex);
    if (bridged) kept.splice(-2, 2, ...bridged);
    else kept.push(vertex);
  }
  return kept;
};

const toCurve = (vertices: Vertex[], closed: boolean): Curve => {
  const first = vertices[0]!;
  const last = vertices[vertices.length - 1]!;
  // The point that closes the outline is the first one once more.
  const joined = closed && vertices.length > 2 && same(first.at, last.at);
  const corners = joined ? [{ ...first, arriving: last.arriving }, ...vertices.slice(1, -1)] : vertices;
  return {
    v: corners.map(({ at }) => [round(at[0]), round(at[1])]),
    i: corners.map(({ at, arriving }) => minus(arriving, at)),
    o: corners.map(({ at, leaving }) => minus(leaving, at)),
    c: closed,
  };
};

/** Where a curve leaves and arrives; all kinds of curves become cubic ones. */
const handlesOf = ([verb, ...numbers]: Command, from: Point): [Point, Point, Point] => {
  const { LINE_VERB, QUAD_VERB, CONIC_VERB } = loaded();
  const point = (index: number): Point => [numbers[index * 2]!, numbers[index * 2 + 1]!];
  if (verb === LINE_VERB) return [from, point(0), point(0)];
  if (verb !== QUAD_VERB && verb !== CONIC_VERB) return [point(0), point(1), point(2)];
  const weight = verb === CONIC_VERB ? numbers[4]! : 1;
  const pull = (4 * weight) / (3 * (1 + weight));
  return [towards(from, point(0), pull), towards(point(1), point(0), pull), point(1)];
};

const toCurves = (commands: Command[]): Curve[] => {
  const { MOVE_VERB, CLOSE_VERB } = loaded();
  const curves: Curve[] = [];
  let vertices: Vertex[] = [];
  const finish = (closed: boolean) => {
    if (vertices.length > 1) curves.push(toCurve(withoutSpareVertices(vertices), closed));
    vertices = [];
  };
  for (const command of commands) {
    const [verb, x = 0, y = 0] = command;
    const last = vertices[vertices.length - 1];
    if (verb === MOVE_VERB) {
      finish(false);
      vertices = [{ at: [x, y], arriving: [x, y], leaving: [x, y] }];
    } else if (verb === CLOSE_VERB) {
      finish(true);
    } else if (last) {
      const [leaving, arriving, at] = handlesOf(command, last.at);
      if (same(last.at, at) && same(leaving, arriving)) continue;
      last.leaving = leaving;
      vertices.push({ at, arriving, leaving: at });
    }
  }
  finish(false);
  return curves;
};

/** The curves of SVG path data, one for each piece of the outline. */
export const curvesOf = (data: string): Curve[] => toCurves(close(open(data)));

/** For outlines that consist of a single piece. */
export const curveOf = (data: string): Curve => {
  const [curve, ...others] = curvesOf(data);
  if (!curve || others.length) throw new Error(`Not a single line: ${data}`);
  return curve;
};

const plus = ([x, y]: Point, [dx, dy]: Point) => `${round(x + dx)},${round(y + dy)}`;

const dataOf = (path: Path) =>
  toCurves(close(path))
    .map(({ v, i, o, c }) => {
      const curve = (from: number, to: number) =>
        `C${plus(v[from]!, o[from]!)} ${plus(v[to]!, i[to]!)} ${v[to]}`;
      const rest = v.slice(1).map((_, index) => curve(index, index + 1));
      return `M${v[0]}${rest.join('')}${c ? `${curve(v.length - 1, 0)}Z` : ''}`;
    })
    .join('');

/** Path data after a change of place, as in SVG's `matrix(a b c d e f)`. */
export type Matrix = readonly [a: number, b: number, c: number, d: number, e: number, f: number];

export const moved = (data: string, [a, b, c, d, e, f]: Matrix) =>
  dataOf(open(data).transform(a, c, e, b, d, f, 0, 0, 1));

/** The outline of a line drawn with a round pen. */
export const penOutline = (data: string, width: number) => {
  const { StrokeCap, StrokeJoin } = loaded();
  const path = open(data);
  path.stroke({ width, cap: StrokeCap.ROUND, join: StrokeJoin.ROUND });
  return dataOf(path);
};

const combined = (operation: 'INTERSECT' | 'UNION', data: string, others: readonly string[]) => {
  const path = open(data);
  for (const other of others) {
    const operand = open(other);
    path.op(operand, loaded().PathOp[operation]);
    operand.delete();
  }
  return dataOf(path);
};

/** What lies within all of the outlines. */
export const common = (data: string, ...others: string[]) => combined('INTERSECT', data, others);

/** The rim around several outlines. */
export const joined = (data: string, ...others: string[]) => combined('UNION', data, others);
