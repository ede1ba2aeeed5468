/** One picture or short video of a batch. */
export interface Story {
  readonly id: string | number;
  /** The picture, or what is shown until the video plays. */
  readonly image: string;
  /** An address, or an id of the video host. */
  readonly video?: string;
  /** In milliseconds. */
  readonly duration: number;
  readonly link?: string;
  readonly linkText?: string;
  readonly modalData?: Readonly<Record<string, unknown>>;
}

export interface StoryBatch {
  readonly stories: readonly Story[];
  readonly meta?: {
    readonly currentBatchId: string;
    readonly currentBatchName: string;
    /** Null for the last one. */
    readonly nextBatchId: string | null;
    /** Only for the campaign's batch. */
    readonly updatedDateInMillis?: number;
    /** The resort or the region that it tells of. */
    readonly hotelCode?: string;
    readonly regionCode?: string;
    readonly image?: string;
  };
}

type Batches = Readonly<Record<string, StoryBatch>>;

export interface StoriesPage {
  /** "welcome", "campaign", and more under a user's mobile number or the id of a reward. */
  readonly default?: Batches;
  /** All others by their ids. */
  readonly stories?: Batches;
}
