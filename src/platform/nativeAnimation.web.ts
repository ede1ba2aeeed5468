/**
 * Tells shared code that a browser offers no native animation.
 */
export const hasNativeAnimation = false;
