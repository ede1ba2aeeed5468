import { CONSTANT_primaryRegular, CONSTANT_primarySemiBold } from '#/ui/tokens/fonts';

import type { LookTable } from './Look';

export const text = {
  default: { fontFamily: CONSTANT_primaryRegular, fontSize: 14, lineHeight: 18, color: '#000000' },
  semiBold: { fontFamily: CONSTANT_primarySemiBold, color: '#000000' },
} as const satisfies LookTable;
