/*
 * Styles a line of a trip summary, an icon box beside a label with its value, in three looks that
 * name their colours instead of giving hex values.
 */
import type { LookTable } from './Look';

/**
 * A 12 icon in the 28 box of `secondary` leaves 16 to spare each way; in `tertiary` the box is 12
 * too and transparent, so just the icon shows.
 */
export const tripSummaryLineItem = {
  default: {
    iconContainerProps: { backgroundColor: 'primary001', iconProps: { fill: 'primary003' } },
    labelProps: { color: 'neutral006', valueProps: { color: 'neutral007' } },
  },
  secondary: {
    iconContainerProps: {
      width: 28,
      height: 28,
      borderRadius: 6,
      backgroundColor: 'primary001',
      iconProps: { fill: 'primary003', iconProps: { width: 12, height: 12 } },
    },
    labelProps: { color: 'neutral007', fontSize: 14, lineHeight: 18, valueProps: { color: 'neutral007' } },
  },
  tertiary: {
    iconContainerProps: {
      width: 12,
      height: 12,
      borderRadius: 6,
      backgroundColor: 'transparent',
      iconProps: { fill: 'primary003', iconProps: { width: 12, height: 12 } },
    },
    labelProps: { color: 'neutral007', fontSize: 14, lineHeight: 18, valueProps: { color: 'neutral007' } },
  },
} as const satisfies LookTable;
