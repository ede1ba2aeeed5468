/** Whether a name contains what was typed, whatever its spaces and capitals. */
export const matchesSearchText = (query: string, text: string | undefined) =>
  simplify(text).includes(simplify(query));

const simplify = (text: string | undefined) =>
  String(text ?? '')
    .replace(/\s/g, '')
    .toUpperCase();
