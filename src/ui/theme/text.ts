/*
 * Maps each text variant to its font, and mostly to a size and line height too. The Strong
 * variants keep the size of their plain partner and change only the family.
 */
import { CONSTANT_primaryRegular, CONSTANT_primarySemiBold } from '#/ui/tokens/fonts';

import type { Look } from './Look';
import type { TextVariant } from './TextVariant';

/**
 * The `Record` check makes the compiler reject a variant without an entry as well as an entry
 * without a variant. `semiBold` sets no size, and only it and `default` set a colour.
 */
export const text = {
  default: { fontFamily: CONSTANT_primaryRegular, fontSize: 14, lineHeight: 18, color: '#000000' },
  semiBold: { fontFamily: CONSTANT_primarySemiBold, color: '#000000' },

  title: { fontFamily: CONSTANT_primarySemiBold, fontSize: 20, lineHeight: 24 },
  heading: { fontFamily: CONSTANT_primarySemiBold, fontSize: 17, lineHeight: 22 },
  subheading: { fontFamily: CONSTANT_primarySemiBold, fontSize: 16, lineHeight: 20 },
  body: { fontFamily: CONSTANT_primaryRegular, fontSize: 15, lineHeight: 20 },
  bodyStrong: { fontFamily: CONSTANT_primarySemiBold, fontSize: 15, lineHeight: 20 },
  small: { fontFamily: CONSTANT_primaryRegular, fontSize: 13, lineHeight: 16 },
  smallStrong: { fontFamily: CONSTANT_primarySemiBold, fontSize: 13, lineHeight: 16 },
  caption: { fontFamily: CONSTANT_primaryRegular, fontSize: 12, lineHeight: 16 },
  captionStrong: { fontFamily: CONSTANT_primarySemiBold, fontSize: 12, lineHeight: 16 },
} as const satisfies Record<TextVariant, Look>;
