/** Whether a name contains what was typed, whatever its spaces and capitals. */
export function matchesSearchText(query: string, text = ''): boolean {
  return simplify(text).includes(simplify(query));
}

const simplify = (text: string) => String(text).replace(/\s/g, '').toUpperCase();
