import { CONSTANT_customCheckListName } from '#/foundation/constants/appConstants';
import { findEntry } from '#/foundation/utils/findEntry';
import { readKeyedRecords } from '#/foundation/utils/readKeyedRecords';
import type {
  OwnPackingList,
  PackedMark,
  PackedMarks,
  PackingCatalogue,
  PackingUpdate,
} from '#/stores/records/Packing';

/** What one traveller packs for one trip. */
export interface TripPacking {
  readonly itinerary_id: string;
  readonly checklist: PackedMarks;
  readonly myList: OwnPackingList;
}

export interface PackingRow {
  readonly id: number;
  readonly item: string;
  readonly isComplete: boolean;
  /** The category, "Your list", or "user-input" for the row in which an own item is written. */
  readonly type: string;
  readonly key: string;
}

export interface PackingSection {
  readonly title: string;
  readonly data: readonly PackingRow[];
}

/** The traveller's own items, then those of the catalogue by category. */
export function toSections(
  catalogue: PackingCatalogue,
  { checklist, myList }: TripPacking,
): PackingSection[] {
  if (isEmpty(catalogue) || isEmpty(checklist)) return [{ title: CONSTANT_customCheckListName, data: [] }];

  const ownRows = Object.entries(myList).map(([text, mark], id) => ({
    id,
    item: text,
    isComplete: Boolean(mark),
    type: CONSTANT_customCheckListName,
    key: text,
  }));
  const inputRow = {
    id: ownRows.length,
    item: 'Input Field',
    isComplete: false,
    type: 'user-input',
    key: String(ownRows.length),
  };
  const categories = readKeyedRecords(catalogue).map(([category, items]) => ({
    title: category,
    data: readKeyedRecords(items).map(([key, { name }], id) => ({
      id,
      item: name,
      isComplete: Boolean(checklist[category]?.[key]),
      type: category,
      key,
    })),
  }));
  return [{ title: CONSTANT_customCheckListName, data: [...ownRows, inputRow] }, ...categories];
}

const isEmpty = (record: object) => Object.keys(record).length === 0;

/** One item of a category, or of "Your list". */
export interface PackingItem {
  readonly type: string;
  readonly key: string;
}

/** A new mark for an item of a trip's list. Without a mark the item is taken off the list. */
export interface PackingChange {
  readonly itineraryId: string;
  readonly item: PackingItem;
  readonly mark: PackedMark | undefined;
}

const isOwn = ({ type }: PackingItem) => type === CONSTANT_customCheckListName;

export function markOf({ checklist, myList }: TripPacking, item: PackingItem): PackedMark | undefined {
  return findEntry(isOwn(item) ? myList : checklist[item.type], item.key);
}

export function withMark(packing: TripPacking, { item, mark }: PackingChange): TripPacking {
  const marked = (marks: OwnPackingList = {}) => {
    const { [item.key]: _, ...others } = marks;
    return mark === undefined ? others : { ...marks, [item.key]: mark };
  };
  const { checklist, myList } = packing;
  return isOwn(item)
    ? { ...packing, myList: marked(myList) }
    : { ...packing, checklist: { ...checklist, [item.type]: marked(checklist[item.type]) } };
}

/** The body that tells the back end of one change. */
export function toPackingUpdate({ itineraryId, item, mark }: PackingChange): PackingUpdate {
  const change = mark === undefined ? 'removed' : mark ? 'checked' : 'unchecked';
  const noChanges = { checked: [], removed: [], unchecked: [] };
  const key = /^\d+$/.test(item.key) ? Number(item.key) : item.key;
  return {
    itineraryId,
    ...noChanges,
    ...(!isOwn(item) && { [change]: [{ [item.type]: [key] }] }),
    myList: { ...noChanges, ...(isOwn(item) && { [change]: [item.key] }) },
  };
}
