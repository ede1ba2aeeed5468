import { defineStore, resetStore } from './machinery/defineStore';
import type { StoryDraft } from './records/Journal';

/**
 * What was typed into the journal's stories and is neither saved nor discarded, so that it survives the app being
 * killed. It changes with every key, which is why it isn't persisted together with the whole journal.
 */
export class JournalDraftStore {
  storyDrafts: readonly StoryDraft[] = [];

  constructor() {
    defineStore(this, { persisted: ['storyDrafts'], ofOwner: ['storyDrafts'] });
  }

  /** The newest, since a story may have been begun again before an older draft was restored. */
  find(key: string): StoryDraft | undefined {
    return this.storyDrafts.filter((draft) => draft.key === key).at(-1);
  }

  keep(draft: StoryDraft) {
    this.discard(draft.key);
    this.storyDrafts = [...this.storyDrafts, draft];
  }

  discard(key: string) {
    this.storyDrafts = this.storyDrafts.filter((draft) => draft.key !== key);
  }

  reset() {
    resetStore(this);
  }
}
