/**
 * The records in a list of the back end, which may hold gaps or be no list at all. A record that has no text in one
 * of the `textFields` is left out too.
 */
export const readRecords = <Item>(
  items: readonly Item[] | undefined,
  ...textFields: (keyof Item)[]
): readonly Item[] =>
  Array.isArray(items)
    ? items.filter(
        (item) =>
          item && typeof item === 'object' && textFields.every((field) => typeof item[field] === 'string'),
      )
    : [];
