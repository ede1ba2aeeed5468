/**
 * Adds an "s" only above one: "2" gives the plural, while zero and a missing count, which parses
 * to NaN, keep the keyword.
 */
export function pluralize({ keyword, count }: { keyword: string; count?: number | string }): string {
  return parseInt(String(count), 10) > 1 ? `${keyword}s` : keyword;
}
