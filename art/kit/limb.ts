import { number, path, type Point } from './svg';

export interface Joint {
  at: Point;
  /** Half the thickness of the limb at this joint. */
  r: number;
  /** A straight hem instead of a round end, for sleeves and trouser legs. */
  hem?: boolean;
}

/** The point at a distance in a direction: 0 hangs straight down, 90 points right, 180 up, -90 left. */
export const reach = ([x, y]: Point, angle: number, distance: number): Point => {
  const turn = (angle * Math.PI) / 180;
  return [x + Math.sin(turn) * distance, y + Math.cos(turn) * distance];
};

/** Outline of two joined circles and the taper between them. */
const bone = (from: Joint, to: Joint) => {
  const dx = to.at[0] - from.at[0];
  const dy = to.at[1] - from.at[1];
  const length = Math.hypot(dx, dy) || 1;
  const along = Math.atan2(dy, dx);
  const spread = Math.acos(Math.max(-1, Math.min(1, (from.r - to.r) / length)));
  const rim = ({ at, r }: Joint, angle: number) =>
    `${number(at[0] + Math.cos(angle) * r)},${number(at[1] + Math.sin(angle) * r)}`;
  return (
    `M${rim(from, along + spread)}A${from.r},${from.r} 0 1 1 ${rim(from, along - spread)}` +
    `L${rim(to, along - spread)}${to.hem ? 'L' : `A${to.r},${to.r} 0 0 1 `}${rim(to, along + spread)}Z`
  );
};

export const limbOutline = (...joints: Joint[]) =>
  joints
    .slice(1)
    .map((joint, index) => bone(joints[index] as Joint, joint))
    .join('');

export const limb = (colour: string, ...joints: Joint[]) => path(limbOutline(...joints), colour);
