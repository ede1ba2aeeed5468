/** A message in the app's own list. */
export interface NotificationRecord {
  readonly identifier: string;
  /** The trip that it is about. */
  readonly itineraryId?: string;
  /** Without one it can't be opened. */
  readonly notificationType?: string;
  readonly title: string;
  readonly body: string;
  readonly iconUri?: string;
  readonly creationTime: number;
  /** From when on it is shown; -1 for at once. */
  readonly whenToSentLamda: number;
  /** The user has opened it. */
  readonly clicked: boolean;
  readonly data?: {
    readonly link: string;
    readonly modalData?: Readonly<Record<string, unknown>> & { readonly additionalData?: object };
  };
}

/** An itinerary that the user has begun and not booked. */
export interface SavedItinerary {
  readonly itineraryId: string;
  /** "SPEEDBOAT" an island resort, "OTA" a hotel only, any other a holiday. */
  readonly version: string;
  readonly title: string;
  readonly image?: string;
  readonly citiesArr?: readonly { readonly cityName: string }[];
  /** As shown. */
  readonly lastEdited?: string;
}
