import { clamp } from '#/foundation/utils/clamp';

export interface Point {
  x: number;
  y: number;
}

const PROBES_PER_SIDE = 20;

/** Estimates how much of a square a round brush has passed over, from a grid of probes. */
export function createCoverage(size: number, brushSize: number) {
  const total = PROBES_PER_SIDE ** 2;
  const spacing = size / PROBES_PER_SIDE;
  let untouched: Point[] = Array.from({ length: total }, (_, index) => ({
    x: ((index % PROBES_PER_SIDE) + 0.5) * spacing,
    y: (Math.floor(index / PROBES_PER_SIDE) + 0.5) * spacing,
  }));

  return {
    /** Adds a straight stroke, and returns the share of all strokes so far in per cent. */
    brush(from: Point, to: Point): number {
      untouched = untouched.filter((probe) => distanceToStroke(probe, from, to) > brushSize / 2);
      return 100 * (1 - untouched.length / total);
    },
  };
}

function distanceToStroke(point: Point, from: Point, to: Point): number {
  const dx = to.x - from.x;
  const dy = to.y - from.y;
  const along = ((point.x - from.x) * dx + (point.y - from.y) * dy) / (dx * dx + dy * dy || 1);
  const nearest = clamp(along, 0, 1);
  return Math.hypot(point.x - from.x - nearest * dx, point.y - from.y - nearest * dy);
}
