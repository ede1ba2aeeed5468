/**
 * Ignores case; a missing name matches only an empty search.
 */
export const matchesSearch = (name: string | undefined, search: string) =>
  (name ?? '').toLowerCase().includes(search.toLowerCase());
