/**
 * What a table holds under a key that a traveller, a link or the back end has chosen. Read plainly, the key
 * "constructor" finds something in every object.
 */
export const findEntry = <Value>(
  table: Readonly<Record<string, Value>> | undefined,
  key: string,
): Value | undefined => (table && Object.hasOwn(table, key) ? table[key] : undefined);
