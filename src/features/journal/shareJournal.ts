/*
 * Builds the message and link for a share, records the click and opens the matching way of
 * sharing. The screens and cards of the journal all go through here, so texts, links and analytics
 * stay the same wherever the user taps.
 */
import { CONSTANT_journalShareMessages } from '#/foundation/constants/uiTexts';
import { share, singleShare } from '#/foundation/links/share';
import type { JournalStory } from '#/stores/records/Journal';
import { rootStore } from '#/stores/rootStore';

import { recordJournalClick, type JournalClick, type ShareTarget } from './recordJournalClick';

/**
 * The `Record` type demands a label for each share target, so a target added to the analytics
 * table fails to compile until it has one here.
 */
export const shareLabels: Record<ShareTarget, string> = {
  facebook: 'Share on Facebook',
  twitter: 'Share on Twitter',
  common: 'Share the link',
};

/** Shares the published journal, or one story of it. */
export function shareJournal(click: JournalClick, target: ShareTarget, story?: Partial<JournalStory>): void {
  const { journalTitle, journalUrl } = rootStore.journalStore;
  const { commonMessage, twitterMessage } = CONSTANT_journalShareMessages;
  // Both messages are functions of a title, and Twitter has its own. The story's `url` is appended
  // to the journal's, so it works as a suffix and not as a full link. A story without one shares
  // the link of the journal.
  const content = {
    message: (target === 'twitter' ? twitterMessage : commonMessage)(story ? story.title : journalTitle),
    url: journalUrl + (story?.url ?? ''),
  };
  // Recorded before the sharing starts, so the click counts even if the user cancels or the share
  // fails.
  recordJournalClick(click, target);
  // 'common' leaves the choice of app to the general share, while the other targets name their
  // network in `social`.
  const sharing = target === 'common' ? share(content) : singleShare({ ...content, social: target });
  // `share` and `singleShare` log their own failures.
  sharing.catch(() => undefined);
}
