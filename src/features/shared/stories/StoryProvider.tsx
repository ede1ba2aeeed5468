/*
 * Holds the state of one batch and shares it through context with the picture, the gestures and
 * the progress bars. Whoever shows the story calls `setReady`, the gestures set `isHeld`, and both
 * a tap and the end of a bar call `moveNext`. Moves past either end of the batch are passed to the
 * parent, which picks the other batch and remounts this provider under a new key, so the index
 * starts at 0 again.
 */
import { createContext, use, useState, type ReactNode } from 'react';

import { recordEvent } from '#/foundation/analytics/recordEvent';
import {
  EVENT_STORY_NEXT_BUTTON_CLICKED,
  EVENT_STORY_SWIPED_UP,
} from '#/foundation/constants/analyticsEvents';
import { SCREEN_ITINERARY } from '#/foundation/constants/routeNames';
import { deepLinkRouter } from '#/foundation/links/deepLinkRouter';
import type { Story, StoryBatch } from '#/stores/records/Story';

interface StoryState {
  stories: readonly Story[];
  index: number;
  story: Story;
  /** The story's picture or film has come. Its time runs from then on. */
  isReady: boolean;
  setReady: () => void;
  /** A finger rests on the story. */
  isHeld: boolean;
  setHeld: (isHeld: boolean) => void;
  moveNext: (options?: { nextClicked?: boolean }) => void;
  movePrev: () => void;
  followLink: () => void;
}

export interface StoryProviderProps {
  batch: StoryBatch;
  onNextBatch: () => void;
  onPrevBatch: () => void;
  closeStory: () => void;
  /** Sent with the analytics events of the stories. */
  eventsAtrributes?: object;
  children: ReactNode;
}

const StoryContext = createContext<StoryState | null>(null);

/**
 * Throws outside a provider, so components that use it needn't check for a missing story.
 */
export function useStory(): StoryState {
  const state = use(StoryContext);
  if (!state) throw new Error('There is no story here');
  return state;
}

/** Knows which story of a batch is told, and whether it goes on. */
export function StoryProvider({
  batch: { stories, meta },
  onNextBatch,
  onPrevBatch,
  closeStory,
  eventsAtrributes,
  children,
}: StoryProviderProps) {
  const [index, setIndex] = useState(0);
  const [isReady, setIsReady] = useState(false);
  const [isHeld, setHeld] = useState(false);
  const story = stories[index];
  // An empty batch renders nothing, children included.
  if (!story) return null;

  // Clears readiness with each move, so the next bar waits for its own picture.
  const moveTo = (next: number) => {
    setIndex(next);
    setIsReady(false);
  };
  // Later spreads win: `details` may replace `uniqueName`, which in turn replaces one from
  // `eventsAtrributes`.
  const record = (name: string, details?: object) =>
    recordEvent(name, { ...eventsAtrributes, uniqueName: meta?.currentBatchName, ...details });

  const state: StoryState = {
    stories,
    index,
    story,
    isReady,
    setReady: () => setIsReady(true),
    isHeld,
    setHeld,
    moveNext({ nextClicked = false } = {}) {
      if (index < stories.length - 1) return moveTo(index + 1);
      // Recorded only for a tap on the batch's last story; a bar that runs out calls without
      // options.
      if (nextClicked) record(EVENT_STORY_NEXT_BUTTON_CLICKED.name);
      onNextBatch();
    },
    movePrev() {
      if (index > 0) moveTo(index - 1);
      else onPrevBatch();
    },
    followLink() {
      const { link, modalData } = story;
      if (!link) return;
      // Makes way first, then navigates. `source` comes after `modalData`, so it overrides a field
      // of that name.
      closeStory();
      const source = 'STORIES';
      deepLinkRouter(link, {
        ...modalData,
        source,
        // A resort that is open would take one more parameter for another visit.
        ...(link === SCREEN_ITINERARY && { itinerarySource: source }),
      });
      record(EVENT_STORY_SWIPED_UP.name, { link, modalDataLink: modalData?.link });
    },
  };
  return <StoryContext value={state}>{children}</StoryContext>;
}
