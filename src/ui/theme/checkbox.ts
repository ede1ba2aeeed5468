/*
 * Gives two variants that differ only in shape: a radius of 20 makes the 20 by 20 `default` a
 * circle, while `primary` sets no radius.
 */
import type { LookTable } from './Look';

export const checkbox = {
  default: {
    width: 20,
    height: 20,
    borderRadius: 20,
    fill: '#777777',
    checkedProps: { fill: '#00774F' },
    disabledProps: { opacity: 0.5 },
  },
  primary: {
    width: 20,
    height: 20,
    fill: '#777777',
    checkedProps: { fill: '#00774F' },
    disabledProps: { opacity: 0.5 },
  },
} as const satisfies LookTable;
