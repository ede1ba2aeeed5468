/** Texts stand in the browser's own face until the app's has come. */
export const fontStack = (face: string) => `${face}, sans-serif`;
