/** What travellers pack: names by category and item key. */
export type PackingCatalogue = Readonly<Record<string, Readonly<Record<string, { readonly name: string }>>>>;

/** 1 for what is packed. */
export type PackedMark = 0 | 1;

/** Keyed by category and item key. */
export type PackedMarks = Readonly<Record<string, Readonly<Record<string, PackedMark>>>>;

/** The traveller's own items by their text. */
export type OwnPackingList = Readonly<Record<string, PackedMark>>;

export interface PackingChecklist {
  readonly checkListCategoryUser?: PackedMarks;
  readonly myList?: OwnPackingList;
}

/** Items of the catalogue by category; keys that are numbers are sent as such. */
type PackedItems = Readonly<Record<string, readonly (string | number)[]>>;

interface Changes<Item> {
  readonly checked: readonly Item[];
  readonly removed: readonly Item[];
  readonly unchecked: readonly Item[];
}

export interface PackingUpdate extends Changes<PackedItems> {
  readonly itineraryId: string;
  readonly myList: Changes<string>;
}
