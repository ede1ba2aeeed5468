/** Turns a glyph that points one way to point the other. */
export const mirrored = { transform: [{ scaleX: -1 }] };
