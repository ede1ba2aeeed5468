export interface DayFeedbackOption {
  /** Contains "ACTIVITY", "FLIGHT", "HOTEL" or "TRANSFER", or "DAYREVIEW" for the day as a whole. */
  readonly identifier: string;
  readonly text: string;
  readonly image?: string;
  readonly slotStart?: string;
  readonly cityName?: string | null;
}

/** What the traveller is asked about a day of the trip. */
export interface DayFeedbackRecord {
  /** Parts joined by "_", the third to fifth of which are the day: "…_…_12_Mar_2024". */
  readonly identifier: string;
  readonly itineraryId: string;
  readonly title: string;
  /** Later than this nobody is asked. */
  readonly endTime: number;
  /** Where the answer goes: a path on the main API. */
  readonly url: string;
  /** The good answer, then the bad one. */
  readonly items: readonly {
    readonly title: string;
    readonly desc: string;
    readonly options?: readonly DayFeedbackOption[];
  }[];
}
