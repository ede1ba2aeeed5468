import { fetchCards } from '#/features/explore/requests';
import { isDeepEqual } from '#/foundation/utils/isDeepEqual';
import { defineStore } from '#/stores/machinery/defineStore';
import { request } from '#/stores/machinery/request';

import type { PageWidget } from './PageWidget';

/** The request that brings the cards of a row. */
export interface CardRequest {
  /** The path on the main API. */
  apiUrl?: string;
  httpMethod?: string;
  requestPayload?: object;
}

/** The request as text, which serves as its key. */
export const toCardRequest = ({ apiUrl, httpMethod, requestPayload }: CardRequest) =>
  JSON.stringify({ apiUrl, httpMethod, requestPayload });

export interface CardReply {
  data?: unknown;
  displayCurrency?: string;
}

/** Enough for all rows of a page. */
const KEPT_REPLIES = 40;

/**
 * The explore home as it was last seen. Rows that scroll back into view find their cards here, and so does an app
 * that starts without a network.
 */
class LastPage {
  widgets: readonly PageWidget[] = [];
  /** The replies with the rows' cards, keyed by the request as text. */
  replies: Readonly<Record<string, CardReply>> = {};
  /** How many pages have been loaded since the app started. */
  loads = 0;

  /** The requests that have been answered since the app started. */
  private answered: ReadonlySet<string> = new Set();

  constructor() {
    defineStore(this, { persisted: ['widgets', 'replies'], items: ['explorePage'] });
  }

  show(widgets: readonly PageWidget[]) {
    this.loads += 1;
    if (!isDeepEqual(widgets, this.widgets)) this.widgets = widgets;
  }

  /** Resolves when the cards have come, and also when the request has failed. */
  async loadCards(cardRequest: string) {
    const cards = JSON.parse(cardRequest) as CardRequest;
    if (!cards.apiUrl || this.answered.has(cardRequest)) return;
    await request(this, {
      send: () => fetchCards(cards),
      onDone: (data, { displayCurrency }) => {
        this.answered = new Set([...this.answered, cardRequest]);
        const { [cardRequest]: _, ...others } = this.replies;
        const replies = [...Object.entries(others), [cardRequest, { data, displayCurrency }] as const];
        this.replies = Object.fromEntries(replies.slice(-KEPT_REPLIES));
      },
    });
  }
}

export const lastPage = new LastPage();
