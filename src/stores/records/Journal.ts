import type { CroppedPhoto } from '#/platform/photos/Photo';

interface JournalPicture {
  readonly imageUrl?: string;
}

/** How the journal presents itself, whatever the traveller has written. */
export interface JournalHomeConfig {
  readonly title?: string;
  readonly desc?: string;
  readonly coverImage?: JournalPicture;
  /** The picture of the screen that shares the journal. */
  readonly shareImage?: JournalPicture;
}

export interface JournalImage {
  readonly imageId: string;
  readonly imageUrl: string;
  /** Shown whole instead of filling its frame. */
  readonly contained: boolean;
}

export interface JournalStory {
  readonly storyId: string;
  /** False for a placeholder, which has only `defaultCoverImage`. */
  readonly initialized: boolean;
  readonly title?: string;
  /** HTML or plain text. */
  readonly richText?: string;
  /** To be appended to the journal's address. */
  readonly url?: string;
  readonly coverImage?: JournalPicture & { readonly contained?: boolean };
  readonly defaultCoverImage?: JournalPicture;
  readonly images?: Readonly<Record<string, JournalImage>>;
}

export interface StoryTexts {
  readonly title: string;
  /** HTML or plain text. */
  readonly richText: string;
}

/** The unsaved texts of a story. */
export interface StoryDraft extends StoryTexts {
  /** The story's id, or the journal's and the day's while the story is still to be created. */
  readonly key: string;
  /** The saved texts that are edited, and those sent or replaced since. Any others were written elsewhere. */
  readonly basedOn: readonly [StoryTexts, ...StoryTexts[]];
}

/** One day of the trip. */
export interface JournalPage {
  readonly pageId: string;
  readonly dayCompleted: boolean;
  readonly pageDate: string;
  /** The day's name. */
  readonly pageDateStr: string;
  readonly title?: string;
  readonly info?: string;
  readonly stories?: readonly JournalStory[];
}

export interface JournalDocument {
  readonly journalId: string;
  /** The traveller has begun to write. */
  readonly initialized: boolean;
  /** Placeholders of the journal's title and description, and how long these may be. */
  readonly sugTitle?: string;
  readonly sugTitleLength?: number;
  readonly sugDesc?: string;
  readonly sugDescLength?: number;
  readonly journal?: {
    readonly title?: string;
    readonly desc?: string;
    readonly coverImage?: JournalPicture;
    readonly owner?: string;
    readonly creationTimeStr?: string;
    readonly publishedTimeStr?: string;
    readonly published?: boolean;
    readonly url?: string;
    readonly pages?: readonly JournalPage[];
  };
}

/** A photo of the phone as the traveller has framed it for a story. */
export interface PickedJournalImage {
  readonly image: { readonly node: { readonly image: { readonly uri: string } } };
  /** Empty while it isn't cropped. */
  readonly croppedImage: '' | CroppedPhoto;
  /** To be shown whole instead of filling its frame. */
  readonly isContain: boolean;
}

/** A photo on its way into a story. */
export interface ImageUploadQueueEntry {
  readonly storyId: string;
  readonly itineraryId: string;
  readonly image: PickedJournalImage;
  readonly failureCount: number;
  /** Once the photo store has it. */
  readonly imageId?: string;
}
