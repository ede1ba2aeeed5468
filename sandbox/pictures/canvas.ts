import type { TimeOfDay } from '#art/kit/landscape';
import type { randomFrom } from '#art/kit/shapes';
import type { Drawing } from '#art/kit/svg';
import { place } from '#art/kit/svg';

export interface Canvas {
  width: number;
  height: number;
  /** The picture's name, which may say more closely what to draw. */
  name: string;
  random: ReturnType<typeof randomFrom>;
  /** Counts up from one picture of a list to the next, so that neighbours can differ. */
  turn: number;
}

export type Draw = (canvas: Canvas) => Drawing;

export const pick = <T>(random: Canvas['random'], items: readonly T[]) =>
  items[Math.floor(random(0, items.length))] as T;

/** Neighbours in a list get different items. */
export const next = <T>({ turn }: Canvas, items: readonly T[]) => items[turn % items.length] as T;

/** The light that a picture's name speaks of, or any. */
export const timeOf = (
  { name, random }: Canvas,
  times: readonly TimeOfDay[] = ['sunset', 'day', 'dawn', 'day'],
): TimeOfDay => {
  const anyTime = pick(random, times);
  if (/(^|-)(night|candlelight|lights?|lamps|stars)(-|$)/.test(name)) return 'night';
  if (/evening|sunset|dinner/.test(name)) return 'sunset';
  return /morning|sunrise|early/.test(name) ? 'dawn' : anyTime;
};

/** Narrower frames cut the sides of a wide canvas, and show only its middle. */
const shownWidth = ({ width, height }: Canvas) => Math.min(width, height * 1.5);

/** From 0 on the left to 1 on the right of what narrower frames show too. */
export const across = (canvas: Canvas, x: number) => canvas.width / 2 + (x - 0.5) * shownWidth(canvas);

/** Stands in the middle of the canvas, as large as there is room. */
export const standing = (
  drawing: Drawing,
  [width, height]: readonly [width: number, height: number],
  canvas: Canvas,
  { ground = 0.86, x = 0.5, fill = 0.64 }: { ground?: number; x?: number; fill?: number } = {},
) =>
  place(drawing, {
    x: across(canvas, x),
    y: canvas.height * ground,
    scale: Math.min((shownWidth(canvas) * 0.92) / width, (canvas.height * fill) / height),
  });
