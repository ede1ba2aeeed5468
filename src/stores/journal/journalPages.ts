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

export function categorizePages(pages: Pages) {
  return {
    upcoming: pages.filter(({ dayCompleted }) => !dayCompleted),
    completed: pages.filter(({ dayCompleted }) => dayCompleted),
  };
}

export function changeStory(pages: Pages, storyId: string, change: Partial<JournalStory>): Pages {
  return pages.map((page) => ({
    ...page,
    stories: page.stories?.map((story) => (story.storyId === storyId ? { ...story, ...change } : story)),
  }));
}

const reversed = <Item>(list: readonly Item[]) => [...list].reverse();
