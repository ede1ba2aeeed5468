import { findEntry } from '#/foundation/utils/findEntry';

import { defineStore, resetStore } from './machinery/defineStore';

/** What was written to support and hasn't reached it. It stands in the field when its chat is opened again. */
export class MessageDraftStore {
  /** Keyed by chat. */
  messageDrafts: Readonly<Record<string, string>> = {};

  constructor() {
    defineStore(this, { persisted: ['messageDrafts'], ofOwner: ['messageDrafts'] });
  }

  textOf(chat: string): string {
    return findEntry(this.messageDrafts, chat) ?? '';
  }

  /** An empty text discards the draft. */
  keep(chat: string, text: string) {
    const { [chat]: _, ...others } = this.messageDrafts;
    this.messageDrafts = text ? { ...others, [chat]: text } : others;
  }

  reset() {
    resetStore(this);
  }
}
