import { channels, darker, faded } from './colours';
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

/** Reduces a coloured drawing to the tones between two colours, so that it can lie quietly behind other things. */
export const duotone = (dark: string, light: string, drawing: Drawing): Drawing => {
  const from = channels(dark);
  const to = channels(light);
  const rows = from.map((start, i) => {
    const span = ((to[i] ?? 0) - start) / 255;
    return [span * 0.3, span * 0.59, span * 0.11, 0, start / 255].map((value) => value.toFixed(4)).join(' ');
  });
  const id = `duotone${dark.slice(1)}${light.slice(1)}`;
  return (
    `<filter id="${id}" color-interpolation-filters="sRGB">` +
    `<feColorMatrix type="matrix" values="${rows.join(' ')} 0 0 0 1 0"/></filter>` +
    `<g filter="url(#${id})">${drawing}</g>`
  );
};

/** Out of focus by a distance in drawing units. */
export const blurred = (distance: number, drawing: Drawing): Drawing => {
  const id = `blur${String(distance).replace('.', '-')}`;
  return (
    `<filter id="${id}"><feGaussianBlur stdDeviation="${distance}"/></filter>` +
    `<g filter="url(#${id})">${drawing}</g>`
  );
};
