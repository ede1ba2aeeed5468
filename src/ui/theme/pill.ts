/*
 * Styles small labels, one look per use. Each look stands alone and repeats its padding, radius
 * and font, so a change to one does not reach the others.
 */
import { CONSTANT_primarySemiBold } from '#/ui/tokens/fonts';

import type { LookTable } from './Look';

/**
 * Line height plus vertical padding gives the height of a one-line pill: `soldOut` has 14 + 2 × 2
 * = 18, so its radius of 14 exceeds half of that and the ends are fully round. `lineItemSoldOut`
 * has 14 + 2 × 6 = 26 with radius 4, which leaves a box with soft corners.
 */
export const pill = {
  default: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 4,
    borderRadius: 8,
    backgroundColor: '#B2EEDA',
    textProps: { fontFamily: CONSTANT_primarySemiBold, fontSize: 14, lineHeight: 18, color: '#00774F' },
  },
  offer: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 8,
    backgroundColor: '#EF435D',
    textProps: { fontFamily: CONSTANT_primarySemiBold, fontSize: 12, lineHeight: 16, color: '#FFFFFF' },
  },
  // Its callers bring the colours.
  round: {},
  livePrice: {
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderRadius: 4,
    backgroundColor: 'primary001',
    textProps: { fontFamily: CONSTANT_primarySemiBold, fontSize: 11, lineHeight: 14, color: 'primary004' },
  },
  lineItemSoldOut: {
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderRadius: 4,
    backgroundColor: 'red009',
    textProps: { fontFamily: CONSTANT_primarySemiBold, fontSize: 11, lineHeight: 14, color: 'red010' },
  },
  soldOut: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 14,
    backgroundColor: 'red002',
    textProps: { fontFamily: CONSTANT_primarySemiBold, fontSize: 11, lineHeight: 14, color: 'neutral001' },
  },
} as const satisfies LookTable;
