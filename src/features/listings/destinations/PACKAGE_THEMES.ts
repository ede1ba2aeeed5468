/*
 * Builds the fixed theme tiles; each name also decides the image address, so "Honeymoon" needs an
 * image at themes/honeymoon.png.
 */
import { CONSTANT_miscImageBaseUrl } from '#/foundation/config/envConfig';

const theme = (name: string, slug: string) => ({
  name,
  type: 'THEME' as const,
  slug,
  imageUrl: `${CONSTANT_miscImageBaseUrl}themes/${name.toLowerCase()}.png`,
});

export const PACKAGE_THEMES = [
  theme('Honeymoon', 'honeymoon-packages'),
  theme('Beach', 'beach-packages'),
  theme('Family', 'family-packages'),
  theme('Adventure', 'adventure-packages'),
];
