import { useEffect, useRef, useState } from 'react';

import { toastBottom } from '#/foundation/utils/toasts';
import { rootStore } from '#/stores/rootStore';

const { journalStore, journalDraftStore: drafts } = rootStore;

const keyOfNewStory = (pageId: string) => `${journalStore.journalId}/${pageId}`;

function findSavedAndDraft(pageId: string, storyId: string) {
  const story = journalStore.getStoryById({ pageId, storyId });
  const title = story.title ?? '';
  const richText = story.richText ?? '';
  // A story that was begun without photos may be taken up with some, and then exists before its editor opens.
  const draft = drafts.find(storyId) ?? (title || richText ? undefined : drafts.find(keyOfNewStory(pageId)));
  return { saved: { title, richText }, draft: draft?.basedOn === richText ? draft : undefined };
}

/** The heading and the body that are being written. They are kept on the device until `discardDraft`. */
export function useStoryTexts(pageId: string, storyId: string) {
  // Read once: the journal is reloaded after every photo, which must not touch what is being written.
  const [{ saved, draft }] = useState(() => findSavedAndDraft(pageId, storyId));
  const initial = draft ?? saved;
  const [title, setTitle] = useState(initial.title);
  const [richText, setRichText] = useState(initial.richText);
  const draftKey = useRef(draft?.key ?? '');

  useEffect(() => {
    if (draft) toastBottom('Your unsaved text has been restored');
  }, [draft]);

  useEffect(() => {
    drafts.discard(draftKey.current);
    if (title === saved.title && richText === saved.richText) return;
    draftKey.current = storyId || keyOfNewStory(pageId);
    drafts.keep({ key: draftKey.current, title, richText, basedOn: saved.richText });
  }, [pageId, storyId, saved, title, richText]);

  return {
    title,
    setTitle,
    initialRichText: initial.richText,
    richText,
    setRichText,
    discardDraft: () => drafts.discard(draftKey.current),
  };
}
