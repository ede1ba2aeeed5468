/** Whether a name contains what was typed, whatever its capitals. `matchesSearchText` ignores spaces too. */
export const matchesSearch = (name: string | undefined, search: string) =>
  String(name ?? '')
    .toLowerCase()
    .includes(search.toLowerCase());
