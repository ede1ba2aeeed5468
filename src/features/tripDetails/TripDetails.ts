/** What the form and its pickers show of the trip. */
export interface TripBanner {
  title?: string;
  bannerImage?: string;
}

export interface Nationality {
  name: string;
  /** The country's code, such as "IN". */
  value: string;
}

export interface AgeChoice {
  text: string;
  /** The age in years. */
  value: number;
}
