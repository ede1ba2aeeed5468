import { readTexts } from '#/foundation/utils/readTexts';
import type { Costings } from '#/stores/records/CostedItem';

/** The items of one kind in the order of their references. A reference that names none is left out. */
export function getCostedItems<Item>(
  refs: readonly string[] | undefined,
  costings: Costings<Item> | undefined,
) {
  return readTexts(refs).flatMap((ref): Item[] => {
    const item = costings?.costingById?.[ref];
    return item ? [item] : [];
  });
}
