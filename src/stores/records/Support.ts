/** A ticket of the help desk. It is unread while `lastSeenMsgId` is lower than `maxMsgId`. */
export interface HelpDeskConversation {
  readonly ticketId: string;
  readonly title: string;
  readonly lastMsg?: string;
  readonly lastMsgTime?: number;
  readonly closed?: boolean;
  readonly lastSeenMsgId?: number;
  readonly maxMsgId?: number;
}

export interface HelpDeskMessage {
  /** Rises within a ticket. */
  readonly msgId: number;
  readonly msg: string;
  readonly msgTime: number;
  /** The traveller's own address on their own messages. */
  readonly userEmail?: string;
  readonly userName?: string;
}

export interface FaqCategory {
  /** The name that is shown. */
  readonly categoryDisplayStr: string;
  /** The code under which a ticket is opened. */
  readonly category: string;
  /** Picks the category's picture. */
  readonly categoryId?: number;
  /** Answers are HTML. */
  readonly questions?: readonly { readonly id: string; readonly q: string; readonly a: string }[];
}

export type FaqDocument = Readonly<Record<string, FaqCategory>>;

export interface FaqEntry {
  readonly question: string;
  readonly answer: string;
}

/** Keyed by the name of the category, then by the id of the question. */
export type FaqDetails = Readonly<Record<string, Readonly<Record<string, FaqEntry>>>>;
