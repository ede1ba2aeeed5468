/** The texts in a list of the back end, which may hold gaps or be no list at all. */
export const readTexts = (items: readonly unknown[] | undefined): string[] =>
  Array.isArray(items) ? items.filter((item) => item && typeof item === 'string') : [];
