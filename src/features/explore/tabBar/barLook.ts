/*
 * Holds the look that the bar and its notch share.
 */
import { theme } from '#/ui/tokens/colors';

export const BAR_COLOR = theme.colors.neutral008;
/**
 * The path in `TabBarNotch` is drawn for this same height.
 */
export const BAR_HEIGHT = 56;
