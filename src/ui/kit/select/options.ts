/** Any record will do as an option. Which of its fields counts for what is up to the select. */
export type Option = object;

export const readField = (option: Option, name: string) => (option as Record<string, unknown>)[name];

/** What is chosen, always as a list. */
export function listChosen<Item extends Option>(value: Item | readonly Item[] | undefined): readonly Item[] {
  if (!value) return [];
  return (Array.isArray(value) ? value : [value]) as readonly Item[];
}

/** The list after a press on an option: without it when it was there, otherwise with it at the end. */
export function toggleOption<Item extends Option>(list: readonly Item[], pressed: Item, key: string): Item[] {
  const place = list.findIndex((option) => readField(option, key) === readField(pressed, key));
  return place < 0 ? [...list, pressed] : list.filter((_, index) => index !== place);
}

export function describeValue(value: Option | readonly Option[] | undefined, name: string): string {
  const chosen = listChosen(value);
  const names = chosen.slice(0, 2).map((option) => readField(option, name));
  const others = chosen.length - names.length;
  return names.join(', ') + (others > 0 ? ` + ${others} more` : '');
}
