import { apiCall } from '#/foundation/api/apiCall';
import { withQuery } from '#/foundation/constants/buildPath';
import {
  CONSTANT_retrieveJson,
  CONSTANT_retrieveTicketMessages,
  CONSTANT_retrieveTickets,
  POST_BOOKING_FAQ,
  POST_MALDIVES_BOOKING_FAQ,
  POST_STAYCATION_BOOKING_FAQ,
} from '#/foundation/constants/endpoints';
import { logError } from '#/foundation/logging/logError';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { findEntry } from '#/foundation/utils/findEntry';

import { isStaycation } from './bookedTrip/isStaycation';
import { defineStore, resetStore } from './machinery/defineStore';
import { request } from './machinery/request';
import type { ItineraryDetail } from './records/Itinerary';
import type {
  FaqCategory,
  FaqDetails,
  FaqDocument,
  FaqEntry,
  HelpDeskConversation,
  HelpDeskMessage,
} from './records/Support';
import { toFaqDetails } from './support/toFaqDetails';

type LoadingFlag = 'isConversationLoading' | 'isMessagesLoading';

/** So that whoever refreshes a list sees that something has happened. */
const SPINNER_TIME = 1000;

/** The help desk: the traveller's tickets, and answers to what is asked most. */
export class SupportStore {
  /** The tickets of each trip, by its id. */
  conversations: Readonly<Record<string, readonly HelpDeskConversation[]>> = {};
  /** Keyed by ticket id. */
  messages: Readonly<Record<string, readonly HelpDeskMessage[]>> = {};
  /** Counts the tickets that the back office has taken on or closed, so that a list of them loads again. */
  backOfficeChanges = 0;
  isConversationLoading = false;
  isMessagesLoading = false;

  /** Questions and answers for trips of the selected one's kind, as they came … */
  faqData: FaqDocument = {};
  /** … and for looking up. */
  faqDetails: FaqDetails = {};

  /** The number of the newest reply for each path, so that a slow one can't replace it. */
  private heldLoads: ReadonlyMap<string, number> = new Map();
  private lastLoad = 0;
  private sentMessages = 0;

  constructor() {
    defineStore(this, {
      persisted: ['faqDetails', 'conversations', 'messages', 'faqData'],
      ofTrip: ['faqDetails', 'faqData'],
    });
  }

  // Tickets

  loadConversation() {
    const { selectedItineraryId: itineraryId } = storeRegistry.itineraries;
    return this.load<HelpDeskConversation[]>(
      'isConversationLoading',
      withQuery(CONSTANT_retrieveTickets, { itineraryId }),
      (tickets = []) => {
        this.conversations = { ...this.conversations, [itineraryId]: tickets };
      },
    );
  }

  /** Loads what was written in one ticket. That counts as reading it, so the list of tickets follows. */
  async loadTickets(ticketId: string): Promise<boolean> {
    // The reply to a load may lack what is sent meanwhile.
    const { sentMessages } = this;
    const isWhole = () => this.sentMessages === sentMessages;
    const isLoaded = await this.load<HelpDeskMessage[]>(
      'isMessagesLoading',
      withQuery(CONSTANT_retrieveTicketMessages, { ticketId, from: -1, to: -1 }),
      (messages = []) => {
        if (isWhole()) this.messages = { ...this.messages, [ticketId]: messages };
      },
    );
    if (isLoaded && !isWhole()) return this.loadTickets(ticketId);
    if (isLoaded) await this.loadConversation();
    return isLoaded;
  }

  /** Shows a message that was just sent. */
  addMessageToConversation(ticketId: string, message: HelpDeskMessage) {
    this.sentMessages += 1;
    this.messages = {
      ...this.messages,
      [ticketId]: [...(findEntry(this.messages, ticketId) ?? []), message],
    };
  }

  noteBackOfficeChange() {
    this.backOfficeChanges += 1;
  }

  getConversationsByItineraryId(itineraryId: string) {
    return this.conversations[itineraryId] ?? [];
  }

  /** The newest first. */
  getMessagesByTicket(ticketId: string) {
    return [...(findEntry(this.messages, ticketId) ?? [])].sort((a, b) => b.msgId - a.msgId);
  }

  getLastMessageByTicket(ticketId: string): Partial<HelpDeskMessage> {
    return this.getMessagesByTicket(ticketId)[0] ?? {};
  }

  // Questions and answers

  loadFaqDetails() {
    const jsonFile = faqFileOf(storeRegistry.itineraries.selectedItinerary);
    return request(this, {
      send: () => apiCall<FaqDocument>(withQuery(CONSTANT_retrieveJson, { jsonFile }), {}, 'GET'),
      onDone: (faq = {}) => {
        this.faqData = faq;
        this.faqDetails = toFaqDetails(faq);
      },
    });
  }

  getFaqByType(categoryName: string): FaqEntry[] {
    const answers = this.faqDetails[categoryName];
    if (!answers) logError(`There are no answers in "${categoryName}"`);
    return Object.values(answers ?? {});
  }

  getFaqDetailsByName(categoryName: string): Partial<FaqCategory> {
    return this.findCategory(({ categoryDisplayStr }) => categoryDisplayStr === categoryName);
  }

  getFaqDetailsByCategory(code: string): Partial<FaqCategory> {
    return this.findCategory(({ category }) => category === code);
  }

  reset() {
    resetStore(this, ['faqDetails', 'conversations', 'messages']);
  }

  private findCategory(isWanted: (category: FaqCategory) => boolean) {
    return Object.values(this.faqData).find(isWanted) ?? {};
  }

  private load<Data>(loading: LoadingFlag, path: string, keep: (data: Data | undefined) => void) {
    const keepSpinning = () => {
      this[loading] = true;
      setTimeout(() => {
        this[loading] = false;
      }, SPINNER_TIME);
    };
    const load = ++this.lastLoad;
    const keepNewest = (data: Data | undefined) => {
      if (load < (this.heldLoads.get(path) ?? 0)) return;
      this.heldLoads = new Map(this.heldLoads).set(path, load);
      keep(data);
    };
    return request(this, {
      loading,
      send: () => apiCall<Data>(path, {}, 'GET'),
      onDone: (data) => {
        keepNewest(data);
        keepSpinning();
      },
      onLate: keepNewest,
      onFailed: (reply) => reply && keepSpinning(),
    });
  }
}

function faqFileOf(trip: Partial<ItineraryDetail>): string {
  if (trip.itinerary?.regionCode === 'mle') return POST_MALDIVES_BOOKING_FAQ;
  return isStaycation(trip) ? POST_STAYCATION_BOOKING_FAQ : POST_BOOKING_FAQ;
}
