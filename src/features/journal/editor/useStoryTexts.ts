import { useEffect, useRef, useState } from 'react';

import { useSharedTexts } from '#/features/journal/useSharedTexts';
import type { Navigation } from '#/foundation/navigation/ScreenProps';
import { toastBottom } from '#/foundation/utils/toasts';
import type { JournalStory, StoryTexts } from '#/stores/records/Journal';
import { rootStore } from '#/stores/rootStore';

const { journalStore, journalDraftStore: drafts } = rootStore;

const keyOfNewStory = (pageId: string) => `${journalStore.journalId}/${pageId}`;

/** A story that is neither written nor suggested by the back end, and has no photos on their way into it. */
const isBlank = ({ initialized, title, storyId }: JournalStory) =>
  !initialized && !title && journalStore.getPendingImages(storyId).length === 0;

function beginWriting(pageId: string, storyId: string) {
  const { title = '', richText = '' } = journalStore.getStoryById({ pageId, storyId });
  const saved = { title, richText };
  // A blank story starts with the unsaved text of another one of that day that was never created or never
  // saved.
  const blankStories = journalStore.getStoriesByPageId(pageId).filter(isBlank);
  const others = [keyOfNewStory(pageId), ...blankStories.map((story) => story.storyId)];
  const [draft] = [storyId, ...(title || richText ? [] : others)].flatMap((key) => drafts.find(key) ?? []);
  const isUnsaved = draft && (draft.title !== title || draft.richText !== richText);
  return {
    begun: isUnsaved
      ? { own: { title: draft.title, richText: draft.richText }, basedOn: draft.basedOn }
      : { own: saved, basedOn: [saved] as const },
    draft,
    isRestored: isUnsaved,
    unwrittenStory: blankStories.find((story) => story.storyId === draft?.key)?.storyId ?? '',
  };
}

/** The heading and the body that are being written. They are kept on the device until `discardDraft`. */
export function useStoryTexts(pageId: string, activeStory: string, navigation: Navigation) {
  const [{ begun, draft, isRestored, unwrittenStory }] = useState(() => beginWriting(pageId, activeStory));
  const storyId = activeStory || unwrittenStory;
  const { own, initial, basedOn, write, settle } = useSharedTexts({ begun, load, navigation });
  const kept = useRef(draft);

  async function load(): Promise<StoryTexts | undefined> {
    if (!storyId) return basedOn[0];
    if (!(await journalStore.refreshJournalInformation())) return undefined;
    const story = journalStore.getStoryById({ pageId, storyId });
    if (!story.storyId) return undefined;
    // Until somebody has written one, the heading is empty or a suggestion.
    return { title: (story.initialized && story.title) || own.title, richText: story.richText ?? '' };
  }

  useEffect(() => {
    if (isRestored) toastBottom('Your unsaved text has been restored');
  }, [isRestored]);

  /** The story may have been opened again while it was being sent. What is written there is another draft. */
  function discardDraft() {
    const { key = '' } = kept.current ?? {};
    if (drafts.find(key) === kept.current) drafts.discard(key);
  }

  useEffect(() => {
    discardDraft();
    const [saved, ...others] = basedOn;
    const isSaved = others.length === 0 && own.title === saved.title && own.richText === saved.richText;
    if (isSaved) return;
    kept.current = { key: storyId || keyOfNewStory(pageId), ...own, basedOn };
    drafts.keep(kept.current);
  }, [pageId, storyId, own, basedOn]);

  return {
    /** Empty until the story is created. */
    storyId,
    ...own,
    initialRichText: initial.richText,
    write,
    settle,
    discardDraft,
  };
}
