/*
 * Pairs the glyph and colour of each thumb, under the prop names that the answer buttons take.
 */
import { CONSTANT_firstColor } from '#/ui/tokens/colors';
import { CONSTANT_thumbsDownIcon, CONSTANT_thumbsUpIcon } from '#/ui/tokens/glyphNames';

export const thumbs = {
  up: { icon: CONSTANT_thumbsUpIcon, color: CONSTANT_firstColor },
  down: { icon: CONSTANT_thumbsDownIcon, color: 'rgba(255, 87, 109, 1)' },
} as const;
