/** The traveller as the travel team's chat knows them for one trip. */
export interface ChatUserDetails {
  readonly feid: string;
  /** The id under which the earlier conversation is found. Empty before the first message. */
  readonly frid?: string;
  readonly ploveId: string;
  readonly name: string;
  readonly email: string;
  readonly ccode: string;
  readonly mob_num: string;
  /** Departure date. */
  readonly d_date: string;
  readonly destination_region: string;
  /** The trip's page in the back office, and in the web application. */
  readonly pelmar_url: string;
  readonly product_url: string;
  readonly highTouchUser?: boolean;
  readonly unhappyCustomer?: boolean;
  /** Topics with which the conversation is opened. */
  readonly region?: readonly string[];
  /** A phone number for the hours in which nobody answers. */
  readonly offlineContact?: string;
  readonly isOffHours?: boolean;
  /** The team's local time, as shown. */
  readonly currentTime?: string;
}

/** The answer while there is no chat for the trip. */
export interface ChatPostponement {
  /** When it opens. */
  readonly departureDateMillis?: number;
  readonly displayMsg?: string;
  readonly offlineContact?: string;
}
