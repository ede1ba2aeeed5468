/** Draws the view once. Without it a browser draws it anew for each of its places. */
export const movingLayer = { willChange: 'transform, opacity' };
