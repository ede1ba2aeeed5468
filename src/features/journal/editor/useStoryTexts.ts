import { useEffect, useRef, useState } from 'react';

import { toastBottom } from '#/foundation/utils/toasts';
import type { JournalStory } from '#/stores/records/Journal';
import { rootStore } from '#/stores/rootStore';

const { journalStore, journalDraftStore: drafts } = rootStore;

const keyOfNewStory = (pageId: string) => `${journalStore.journalId}/${pageId}`;

/** A story that is neither written nor suggested by the back end, and has no photos on their way into it. */
const isBlank = ({ initialized, title, storyId }: JournalStory) =>
  !initialized && !title && journalStore.getPendingImages(storyId).length === 0;

function findSavedAndDraft(pageId: string, storyId: string) {
  const { title = '', richText = '' } = journalStore.getStoryById({ pageId, storyId });
  // A blank story starts with the unsaved text of another one of that day that was never created or never
  // saved.
  const blankStories = journalStore.getStoriesByPageId(pageId).filter(isBlank);
  const others = [keyOfNewStory(pageId), ...blankStories.map((story) => story.storyId)];
  const [draft] = [storyId, ...(title || richText ? [] : others)].flatMap((key) => drafts.find(key) ?? []);
  const isUnsaved = draft && (draft.title !== title || draft.richText !== richText);
  return {
    saved: { title, richText },
    draft: isUnsaved && draft.basedOn.includes(richText) ? draft : undefined,
    unwrittenStory: blankStories.find((story) => story.storyId === draft?.key)?.storyId ?? '',
  };
}

/** The heading and the body that are being written. They are kept on the device until `discardDraft`. */
export function useStoryTexts(pageId: string, activeStory: string) {
  // Read once: the journal is reloaded after every photo, which must not touch what is being written.
  const [{ saved, draft, unwrittenStory }] = useState(() => findSavedAndDraft(pageId, activeStory));
  const storyId = activeStory || unwrittenStory;
  const initial = draft ?? saved;
  const [title, setTitle] = useState(initial.title);
  const [richText, setRichText] = useState(initial.richText);
  const [basedOn, setBasedOn] = useState(draft?.basedOn ?? [saved.richText]);
  const kept = useRef(draft);

  useEffect(() => {
    if (draft) toastBottom('Your unsaved text has been restored');
  }, [draft]);

  /** The story may have been opened again while it was being sent. What is written there is another draft. */
  function discardDraft() {
    const { key = '' } = kept.current ?? {};
    if (drafts.find(key) === kept.current) drafts.discard(key);
  }

  useEffect(() => {
    discardDraft();
    const isSaved = basedOn.length === 1 && title === saved.title && richText === saved.richText;
    if (isSaved) return;
    kept.current = { key: storyId || keyOfNewStory(pageId), title, richText, basedOn };
    drafts.keep(kept.current);
  }, [pageId, storyId, saved, title, richText, basedOn]);

  return {
    /** Empty until the story is created. */
    storyId,
    title,
    setTitle,
    initialRichText: initial.richText,
    richText,
    setRichText,
    /**
     * Called before the story is sent: when the answer is lost, the back end may hold the body all the same.
     */
    noteSending: () => setBasedOn([...basedOn, richText]),
    discardDraft,
  };
}
