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
  /** By ticket id. */
  messages: Readonly<Record<string, readonly HelpDeskMessage[]>> = {};
  isConversationLoading = false;
  isMessagesLoading = false;

  /** Questions and answers for trips of the selected one's kind, as they came … */
  faqData: FaqDocument = {};
  /** … and for looking up. */
  faqDetails: FaqDetails = {};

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
  async loadTickets(ticketId: string) {
    const isLoaded = await this.load<HelpDeskMessage[]>(
      'isMessagesLoading',
      withQuery(CONSTANT_retrieveTicketMessages, { ticketId, from: -1, to: -1 }),
      (messages = []) => {
        this.messages = { ...this.messages, [ticketId]: messages };
      },
    );
    if (isLoaded) await this.loadConversation();
    return isLoaded;
  }

  /** Shows a message that was just sent. */
  addMessageToConversation(ticketId: string, message: HelpDeskMessage) {
    this.messages = {
      ...this.messages,
      [ticketId]: [...(findEntry(this.messages, ticketId) ?? []), message],
    };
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

  /** The questions as they came are nobody's secret and stay. */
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
    return request(this, {
      loading,
      send: () => apiCall<Data>(path, {}, 'GET'),
      onDone: (data) => {
        keep(data);
        keepSpinning();
      },
      onLate: keep,
      onFailed: (reply) => reply && keepSpinning(),
    });
  }
}

function faqFileOf(trip: Partial<ItineraryDetail>): string {
  if (trip.itinerary?.regionCode === 'mle') return POST_MALDIVES_BOOKING_FAQ;
  return isStaycation(trip) ? POST_STAYCATION_BOOKING_FAQ : POST_BOOKING_FAQ;
}
