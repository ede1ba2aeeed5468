/*
 * Rounds only the top corners of a sheet and clips its content to them.
 */
import type { LookTable } from './Look';

export const bottomSheet = {
  default: {
    width: '100%',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: '#FFFFFF',
    overflow: 'hidden',
  },
} as const satisfies LookTable;
