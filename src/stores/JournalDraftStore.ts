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

  find(key: string): StoryDraft | undefined {
    return this.storyDrafts.find((draft) => draft.key === key);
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
