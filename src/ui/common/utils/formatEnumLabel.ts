/** "LAID_BACK" becomes "Laid back". */
export function formatEnumLabel(text: string): string {
  const words = text.replaceAll('_', ' ');
  return words.slice(0, 1).toUpperCase() + words.slice(1).toLowerCase();
}
