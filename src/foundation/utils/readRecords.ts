/** The records in a list of the back end, which may hold gaps or be no list at all. */
export const readRecords = <Item>(items: readonly Item[] | undefined): readonly Item[] =>
  Array.isArray(items) ? items.filter((item) => item && typeof item === 'object') : [];
