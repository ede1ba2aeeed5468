/** The back end sends an empty object for a part that a visa doesn't have. */
export const isFilled = <Part extends object>(part: Part | null | undefined): part is Part =>
  Object.keys(part ?? {}).length > 0;
