/*
 * Gives the ribbon a single look that sets nothing.
 */
import type { LookTable } from './Look';

export const ribbon = { default: {} } as const satisfies LookTable;
