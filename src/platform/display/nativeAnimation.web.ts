/**
 * Makes animations in a browser run within the app's own code.
 */
export const hasNativeAnimation = false;
