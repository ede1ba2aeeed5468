/** The first two names and a count of the rest: "Sydney, Melbourne +1 city". */
export function summarizeNames(
  names: readonly (string | undefined)[],
  { separator, one, many }: { separator: string; one: string; many: string },
): string {
  const first = names.slice(0, 2).filter(Boolean).join(separator);
  const others = names.length - 2;
  if (!first || others < 1) return first;
  return `${first} +${others} ${others === 1 ? one : many}`;
}
