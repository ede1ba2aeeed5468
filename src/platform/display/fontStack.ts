/** A phone has the app's faces before it draws any text. */
export const fontStack = (face: string) => face;
