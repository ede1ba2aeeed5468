import svgpath from 'svgpath';

import type { Curve, Point } from './format';

const round = (value: number) => Math.round(value * 100) / 100 + 0;
const minus = (to: Point, from: Point): Point => [round(to[0] - from[0]), round(to[1] - from[1])];
const same = (a: Point, b: Point) => Math.abs(a[0] - b[0]) < 0.01 && Math.abs(a[1] - b[1]) < 0.01;

interface Vertex {
  at: Point;
  arriving: Point;
  leaving: Point;
}

const toCurve = (vertices: Vertex[], closed: boolean): Curve => {
  const first = vertices[0]!;
  const last = vertices[vertices.length - 1]!;
  // The point that closes the outline is the first one once more.
  const joined = closed && vertices.length > 1 && same(first.at, last.at);
  const corners = joined ? [{ ...first, arriving: last.arriving }, ...vertices.slice(1, -1)] : vertices;
  return {
    v: corners.map(({ at }) => [round(at[0]), round(at[1])]),
    i: corners.map(({ at, arriving }) => minus(arriving, at)),
    o: corners.map(({ at, leaving }) => minus(leaving, at)),
    c: closed,
  };
};

/** The curves of SVG path data, one for each piece of outline. */
export const curvesOf = (data: string): Curve[] => {
  const curves: Curve[] = [];
  let vertices: Vertex[] = [];

  const finish = (closed: boolean) => {
    if (vertices.length > 1) curves.push(toCurve(vertices, closed));
    vertices = [];
  };
  const curveTo = (from: Point, leaving: Point, arriving: Point, at: Point) => {
    if (!vertices.length) vertices.push({ at: from, arriving: from, leaving: from });
    vertices[vertices.length - 1]!.leaving = leaving;
    vertices.push({ at, arriving, leaving: at });
  };

  svgpath(data)
    .abs()
    .unshort()
    .unarc()
    .iterate((segment, _index, x, y) => {
      const from: Point = [x, y];
      if (segment[0] === 'M') {
        finish(false);
        const at: Point = [segment[1], segment[2]];
        vertices = [{ at, arriving: at, leaving: at }];
      } else if (segment[0] === 'Z' || segment[0] === 'z') {
        finish(true);
      } else if (segment[0] === 'C') {
        const [, x1, y1, x2, y2, endX, endY] = segment;
        curveTo(from, [x1, y1], [x2, y2], [endX, endY]);
      } else if (segment[0] === 'Q') {
        const [, midX, midY, endX, endY] = segment;
        const towards = (end: number, mid: number) => end + ((mid - end) * 2) / 3;
        curveTo(
          from,
          [towards(x, midX), towards(y, midY)],
          [towards(endX, midX), towards(endY, midY)],
          [endX, endY],
        );
      } else {
        const at: Point =
          segment[0] === 'H'
            ? [segment[1], y]
            : segment[0] === 'V'
              ? [x, segment[1]]
              : [segment[1] as number, segment[2] as number];
        curveTo(from, from, at, at);
      }
    });
  finish(false);
  return curves;
};

/** For outlines that consist of a single piece. */
export const curveOf = (data: string): Curve => {
  const [curve, ...others] = curvesOf(data);
  if (!curve || others.length) throw new Error(`Not one closed or open line: ${data}`);
  return curve;
};
