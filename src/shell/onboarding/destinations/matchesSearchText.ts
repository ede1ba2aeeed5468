/** Whether a name contains what was typed, whatever its spaces and capitals. */
export function matchesSearchText(query: string, text: string): boolean {
  return simplify(text).includes(simplify(query));
}

const simplify = (text: string) => text.replaceAll(' ', '').toUpperCase();
