/*
 * Lists, orders and changes the stories of a journal's pages. Each function returns new lists and
 * leaves the given pages as they are. A page may have no `stories`, which each function that reads
 * them allows for.
 */
import type { JournalPage, JournalStory } from '#/stores/records/Journal';

type Pages = readonly JournalPage[];

/** A story that has been written, with its day. */
export interface ActiveStory extends JournalStory {
  readonly pageId: string;
}

export function activeStoriesOf(pages: Pages): readonly ActiveStory[] {
  return pages.flatMap(({ pageId, stories = [] }) =>
    stories.filter(({ initialized }) => initialized).map((story) => ({ ...story, pageId })),
  );
}

/** The last day and its last story come first. */
export function reversePagesAndStories(pages: Pages): Pages {
  return reversed(pages).map((page) => ({ ...page, stories: reversed(page.stories ?? []) }));
}

/**
 * Both lists keep the order of the pages; a page without `dayCompleted` is upcoming.
 */
export function categorizePages(pages: Pages) {
  return {
    upcoming: pages.filter(({ dayCompleted }) => !dayCompleted),
    completed: pages.filter(({ dayCompleted }) => dayCompleted),
  };
}

/** Gives the story's replacement, or `[]` to remove it. */
type StoryChange = (story: JournalStory) => JournalStory | [];

/**
 * `flatMap` is what makes `[]` remove a story, as an empty list adds nothing.
 */
export function changeStory(pages: Pages, storyId: string, change: StoryChange): Pages {
  return pages.map((page) => ({
    ...page,
    stories: page.stories?.flatMap((story) => (story.storyId === storyId ? change(story) : story)),
  }));
}

export function withoutImage(story: JournalStory, imageId: string): JournalStory {
  const images = Object.entries(story.images ?? {}).filter(([, image]) => image.imageId !== imageId);
  return { ...story, images: Object.fromEntries(images) };
}

/**
 * Copies first, because `reverse` works in place.
 */
const reversed = <Item>(list: readonly Item[]) => [...list].reverse();
