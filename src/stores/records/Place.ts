/** Groups of categories by their title. */
export type PlaceCategories = Readonly<
  Record<string, readonly { readonly category: string; readonly image: string }[]>
>;

/** Something near the travellers. */
export interface Place {
  readonly placeId: string;
  readonly name: string;
  readonly rating?: number;
  readonly types?: readonly string[];
  /**
   * Both parts may be missing, and an absent `openNow` means unknown, not closed.
   */
  readonly openingHours?: { readonly openNow?: boolean; readonly weekdayText?: string };
  /** In kilometres. */
  readonly distance?: number;
  readonly formattedAddress?: string;
  readonly photos?: readonly { readonly photoUrl: string }[];
}

/**
 * Since all the fields added here are optional, a plain `Place` also satisfies this type, and the
 * compiler won't notice when the details have not been loaded.
 */
export interface PlaceDetails extends Place {
  readonly geometry?: { readonly location: { readonly lat: number; readonly lng: number } };
  readonly internationalPhoneNumber?: string;
  readonly vicinity?: string;
}

export interface PlaceSearchResults {
  /**
   * Can be absent as well as empty, whether or not there is a `nextPageToken`.
   */
  readonly results?: readonly Place[];
  /** Missing on the last page. */
  readonly nextPageToken?: string;
}
