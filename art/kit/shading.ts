import { darker, faded } from './colours';
import { clip, draw, ellipse, path, place, type Drawing } from './svg';

interface Light {
  /** Width of the shaded rim in drawing units. */
  depth?: number;
  shade?: string;
}

/** A silhouette lit from the upper left: a rim along its lower right lies in shade. */
export const solid = (outline: string, colour: string, { depth = 6, shade = darker(colour) }: Light = {}) =>
  draw(path(outline, shade), clip(outline, place(path(outline, colour), { x: -depth, y: -depth * 0.45 })));

/** A silhouette with details painted on its surface: nothing runs over the edge. */
export const surface = (outline: string, colour: string, ...details: Drawing[]) =>
  draw(path(outline, colour), clip(outline, ...details));

/** The soft pool of shade below something that stands on the ground. */
export const groundShadow = (x: number, y: number, width: number, colour = '#212B66', opacity = 0.14) =>
  ellipse(x, y, width / 2, Math.max(2, width / 18), faded(colour, opacity));
