import type { Curve, Keyframe, Point, Property } from './format';

/** Control points of the curve of progress over time, as in CSS; `hold` jumps at the end. */
export type Ease = readonly [x1: number, y1: number, x2: number, y2: number] | 'hold';

export const eases = {
  linear: [0.5, 0.5, 0.5, 0.5],
  /** Swinging and floating. */
  soft: [0.37, 0, 0.63, 1],
  /** From rest to rest with purpose. */
  glide: [0.65, 0, 0.35, 1],
  /** Arrives gently. */
  settle: [0.2, 0.8, 0.3, 1],
  /** Leaves gently and speeds up. */
  launch: [0.6, 0, 0.9, 0.5],
  /** Thrown up: slower and slower until the top. */
  rise: [0.2, 0.6, 0.6, 1],
  /** Dropped: faster and faster. */
  fall: [0.4, 0, 0.8, 0.4],
  /** Runs a little too far and comes back. */
  spring: [0.34, 1.56, 0.64, 1],
  /** Draws back before it goes. */
  windUp: [0.4, 0, 0.7, -0.5],
  hold: 'hold',
} as const satisfies Record<string, Ease>;

type Step<V> = readonly [frame: number, value: V, ease?: Ease];

/** A value that changes over time: where it is at which frame, and how it gets there. */
export interface Motion<V> {
  steps: readonly Step<V>[];
}

export type Animated<V> = V | Motion<V>;

export const move = <V>(...steps: Step<V>[]): Motion<V> => ({ steps });

export const isMotion = <V>(value: Animated<V>): value is Motion<V> =>
  typeof value === 'object' && value !== null && 'steps' in value;

export const mapMotion = <V, W>(value: Animated<V>, change: (value: V) => W): Animated<W> =>
  isMotion(value)
    ? { steps: value.steps.map(([frame, step, ease]) => [frame, change(step), ease] as const) }
    : change(value);

/** Frames that a jump takes. */
const JUMP = 0.02;

/** Functions for motions that are back at their start after a number of frames. */
export const loopOf = (frames: number) => {
  /**
   * Repeats steps, `times` per loop. A lag (a share of one round) lets parts follow each other; the loop stays
   * closed. Steps that do not end where they began jump back, so something should hide the thing at that moment.
   */
  const cycle = <V>(steps: readonly Step<V>[], { times = 1, lag = 0 } = {}): Motion<V> => {
    const length = frames / times;
    const [[from, first]] = steps as [Step<V>];
    const isClosed = JSON.stringify(first) === JSON.stringify(steps[steps.length - 1]![1]);
    const round: readonly Step<V>[] = isClosed
      ? steps
      : [
          ...steps.slice(0, -1),
          [from + length - JUMP, ...steps[steps.length - 1]!.slice(1)] as unknown as Step<V>,
          [from + length, first, 'hold'],
        ];
    const all = Array.from({ length: times + 2 }, (_, index) => index - 1).flatMap((index) =>
      round
        .slice(index === -1 ? 0 : 1)
        .map(([frame, value, ease]) => [frame - from + (index + (lag % 1)) * length, value, ease] as const),
    );
    const start = all.findLastIndex(([frame]) => frame <= 0.001);
    const end = all.findIndex(([frame]) => frame >= frames - 0.001);
    return { steps: all.slice(Math.max(0, start), end + 1) };
  };

  return {
    cycle,
    /** To and fro between two values. */
    sway: <V>(from: V, to: V, { times = 1, lag = 0, ease = eases.soft as Ease } = {}) => {
      const length = frames / times;
      return cycle(
        [
          [0, from],
          [length / 2, to, ease],
          [length, from, ease],
        ],
        { times, lag },
      );
    },
    /** Evenly from one value to another, which has to look the same. */
    run: <V>(from: V, to: V) => move<V>([0, from], [frames, to, eases.linear]),
  };
};

const round = (value: number, digits = 1) => Number(value.toFixed(digits)) + 0;

const toValues = (value: number | Point | Curve) =>
  typeof value === 'number' ? [round(value)] : 'v' in value ? [value] : value.map((part) => round(part));

/** The JSON of a value that may change over time. */
export const property = (value: Animated<number | Point | Curve>): Property => {
  if (!isMotion(value)) {
    if (typeof value === 'number') return { k: round(value) };
    return { k: 'v' in value ? value : value.map((part) => round(part)) };
  }
  const { steps } = value;
  return {
    k: steps.map(([frame, step], index): Keyframe => {
      const next = steps[index + 1];
      const key = { t: round(frame, 2), s: toValues(step) };
      if (!next) return key;
      const ease = next[2] ?? eases.linear;
      if (ease === 'hold') return { ...key, h: 1 };
      const [x1, y1, x2, y2] = ease;
      return { ...key, o: { x: x1, y: y1 }, i: { x: x2, y: y2 } };
    }),
  };
};
