import type { Drawing } from './svg';
import { number } from './svg';

interface Lettering {
  weight?: 400 | 600 | 700 | 900;
  anchor?: 'start' | 'middle' | 'end';
  italic?: boolean;
  spacing?: number;
  /** Another typeface, for scripts that the app's own lacks. */
  family?: string;
}

const escaped = (content: string) => content.replace(/&/g, '&amp;').replace(/</g, '&lt;');

/** One line of text in the app's typeface; y is its base line. */
export const text = (
  content: string,
  x: number,
  y: number,
  size: number,
  colour: string,
  more: Lettering = {},
): Drawing => {
  const { weight = 600, anchor = 'middle', italic, spacing, family = 'Source Sans Pro' } = more;
  return (
    `<text x="${number(x)}" y="${number(y)}" font-size="${size}" fill="${colour}" font-weight="${weight}" ` +
    `text-anchor="${anchor}" font-family="${family}"${italic ? ' font-style="italic"' : ''}` +
    `${spacing ? ` letter-spacing="${spacing}"` : ''}>${escaped(content)}</text>`
  );
};
