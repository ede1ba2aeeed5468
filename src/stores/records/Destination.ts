/** A country or a region that the company travels to. */
export interface Destination {
  readonly countryId: number;
  readonly name: string;
  readonly type?: string;
  readonly regionCode?: string;
  /** The slug of the page that lists its packages. */
  readonly preTripSlugUrl?: string;
  readonly imageUrl?: string;
  readonly mobileImage?: string;
}
