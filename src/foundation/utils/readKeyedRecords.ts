/** Key and record of each member in a map of the back end, which may hold gaps or be no map at all. */
export const readKeyedRecords = <Item>(map: Readonly<Record<string, Item>> | undefined): [string, Item][] =>
  Object.entries(map ?? {}).filter(([, item]) => item && typeof item === 'object');
