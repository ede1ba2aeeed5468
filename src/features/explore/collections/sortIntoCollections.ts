import type { PageWidget } from '#/features/explore/page/PageWidget';
import type { StoriesCardProps } from '#/features/shared/stories/StoriesCard';
import { readRecords } from '#/foundation/utils/readRecords';

/** The collections in the order of their tabs. A title is searched for their words in the same order. */
export const COLLECTIONS = [
  { name: 'Celebrities', word: 'celebrities' },
  { name: 'Customers', word: 'customer' },
  { name: 'Resorts', word: 'resorts' },
] as const;

export type StoryCollection = Pick<StoriesCardProps, 'title' | 'items'>;

/**
 * The page's rows of stories, keyed by the collection that their title names. Of several, the last counts.
 */
export function sortIntoCollections(widgets: readonly PageWidget[]) {
  const collections: Partial<Record<string, StoryCollection>> = {};
  for (const widget of readRecords(widgets)) {
    if (widget.type !== 'STORIES_CARD') continue;
    const title = String(widget.data?.title).toLowerCase();
    const collection = COLLECTIONS.find(({ word }) => title.includes(word));
    if (collection) collections[collection.name] = widget.data;
  }
  return collections;
}
