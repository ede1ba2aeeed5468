/*
 * Styles a 20 by 20 radio button; checking it changes the fill, disabling it halves the opacity.
 */
import type { LookTable } from './Look';

export const radioButton = {
  default: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    fill: '#333333',
    checkedProps: { fill: '#00774F' },
    disabledProps: { opacity: 0.5 },
  },
} as const satisfies LookTable;
