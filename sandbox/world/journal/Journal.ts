import type { JournalImage } from '#/stores/records/Journal';

export interface Story {
  storyId: string;
  /** Key of the trip's day. */
  pageId: string;
  title: string;
  /** HTML. */
  richText: string;
  images: JournalImage[];
  /** What the traveller could write about. */
  suggestion?: { title: string; imageUrl?: string };
}

/** What a traveller has written about a trip. */
export interface Journal {
  journalId: string;
  itineraryId: string;
  title: string;
  desc: string;
  begunAt: number;
  publishedAt?: number;
  /** Keys of the trip's days, from the first to the last. */
  pageIds: string[];
  stories: Story[];
}

export const isWritten = ({ title, richText, images }: Story) =>
  title !== '' || richText !== '' || images.length > 0;
