import { findEntry } from '#/foundation/utils/findEntry';

import { defineStore, resetStore } from './machinery/defineStore';

/** The messages of a chat that are under way. */
export interface Outbox {
  readonly chat: string;
  readonly text: string;
}

/** What was written to support and hasn't reached it. It stands in the field when its chat is opened again. */
export class MessageDraftStore {
  /** Keyed by chat. */
  messageDrafts: Readonly<Record<string, string>> = {};
  outboxes: readonly Outbox[] = [];

  /** The others were cut off when the app ended, and nobody knows whether they arrived. */
  private readonly openOutboxes = new WeakSet<Outbox>();

  constructor() {
    defineStore(this, {
      persisted: ['messageDrafts', 'outboxes'],
      ofOwner: ['messageDrafts', 'outboxes'],
    });
  }

  textOf(chat: string): string {
    const cutOff = this.outboxes.filter((outbox) => outbox.chat === chat && !this.openOutboxes.has(outbox));
    const texts = [...cutOff.map(({ text }) => text), findEntry(this.messageDrafts, chat)];
    return texts.filter(Boolean).join(' ');
  }

  /** Replaces the text in the field. An empty one discards the draft. */
  keep(chat: string, text: string) {
    const { [chat]: _, ...others } = this.messageDrafts;
    this.messageDrafts = text ? { ...others, [chat]: text } : others;
    this.outboxes = this.outboxes.filter((outbox) => outbox.chat !== chat || this.openOutboxes.has(outbox));
  }

  /** Keeps what a chat is sending in place of what it was sending before. */
  replaceOutbox(former: Outbox | undefined, outbox: Outbox) {
    this.openOutboxes.add(outbox);
    const others = this.outboxes.filter((one) => one !== former);
    this.outboxes = outbox.text ? [...others, outbox] : others;
  }

  reset() {
    resetStore(this);
  }
}
