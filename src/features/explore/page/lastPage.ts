import { fetchCards } from '#/features/explore/requests';
import { isDeepEqual } from '#/foundation/utils/isDeepEqual';
import { defineStore } from '#/stores/machinery/defineStore';
import { hydrate } from '#/stores/machinery/hydrate';
import { request } from '#/stores/machinery/request';

import type { PageWidget } from './PageWidget';

/** How a row of cards gets them. */
export interface CardRequest {
  /** Path on the main API. */
  apiUrl?: string;
  httpMethod?: string;
  requestPayload?: object;
}

/** The same text for the same request. */
export const toCardRequest = ({ apiUrl, httpMethod, requestPayload }: CardRequest) =>
  JSON.stringify({ apiUrl, httpMethod, requestPayload });

export interface CardReply {
  data?: unknown;
  displayCurrency?: string;
}

/** More rows than a page has. */
const KEPT_REPLIES = 40;

/**
 * The explore home as it was last seen. Rows that scroll back into view find their cards here, and so does an app
 * that starts without a network.
 */
class LastPage {
  widgets: readonly PageWidget[] = [];
  /** What the rows were answered, by their requests as text. */
  replies: Readonly<Record<string, CardReply>> = {};
  /** Counts the pages that have come since the app started. */
  loads = 0;

  /** Requests whose cards have come since then. */
  private answered: ReadonlySet<string> = new Set();

  constructor() {
    defineStore(this, { persisted: ['widgets', 'replies'], items: ['explorePage'] });
  }

  show(widgets: readonly PageWidget[]) {
    this.loads += 1;
    if (!isDeepEqual(widgets, this.widgets)) this.widgets = widgets;
  }

  /** Completes when the cards have come or can't be had. */
  async loadCards(cardRequest: string) {
    if (this.answered.has(cardRequest)) return;
    await request(this, {
      send: () => fetchCards(JSON.parse(cardRequest) as CardRequest),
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
void hydrate(lastPage);
