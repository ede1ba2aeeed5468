/*
 * Loads currencies, guide texts and the state of the traveller's request for the selected trip,
 * and sends a new request. Each loader reads the selected itinerary once, before it asks, and
 * hands callbacks to `request` that write the fields. Submitting can end in a status call: when a
 * request exists already or no reply came, `getForexStatus` fetches what the back end holds.
 * Failures are told in toasts, except those of the guide, which only set a flag.
 */
import { apiCall } from '#/foundation/api/apiCall';
import { buildPath, withQuery } from '#/foundation/constants/buildPath';
import {
  CONSTANT_getCurrencyByItinerary,
  CONSTANT_getForexInfoFromGuides,
  CONSTANT_getForexStatus,
  CONSTANT_sendUserDataToForex,
} from '#/foundation/constants/endpoints';
import {
  CONSTANT_forexText,
  CONSTANT_serverErrorText,
  CONSTANT_serverResponseErrorText,
} from '#/foundation/constants/uiTexts';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { readTexts } from '#/foundation/utils/readTexts';
import { toastBottom } from '#/foundation/utils/toasts';

import { defineStore, resetStore } from './machinery/defineStore';
import { request } from './machinery/request';
import { rememberTrip } from './machinery/trips';
import type { ForexAnswer, ForexGuide, ForexRequest, ForexStatus } from './records/Forex';

/** Foreign money for the selected trip: what is on sale, and what the traveller has asked for. */
export class ForexStore {
  /** Codes by itinerary id. */
  forexCurrencies: Readonly<Record<string, readonly string[]>> = {};
  /** What to know about money at the destination. */
  forexGuidesDetails: ForexGuide = {};
  forexGuidesError = false;

  /** The traveller's request; without an id there is none. */
  opportunityId = '';
  submittedData: Partial<ForexRequest> = {};
  isForexStatusLoading = false;
  forexStatusError = false;
  isSubmitAPILoading = false;

  constructor() {
    // The currencies are persisted but aren't listed under `ofTrip`: they are keyed by itinerary,
    // so those of several trips can stand side by side.
    defineStore(this, {
      persisted: ['opportunityId', 'forexGuidesDetails', 'submittedData', 'forexCurrencies'],
      ofTrip: [
        'opportunityId',
        'submittedData',
        'forexStatusError',
        'forexGuidesDetails',
        'forexGuidesError',
      ],
    });
  }

  getCurrencyListByItineraryId(itineraryId: string) {
    // An itinerary whose currencies haven't been loaded gives an empty list.
    return this.forexCurrencies[itineraryId] ?? [];
  }

  async loadForexCurrencyByItineraryId() {
    const { selectedItineraryId: itineraryId } = storeRegistry.itineraries;
    const path = buildPath(CONSTANT_getCurrencyByItinerary, { itineraryId });
    // The id is the one read before the request, not the one selected when the answer comes. This
    // makes the same function right for a late answer, which is filed under its own itinerary.
    const keep = (codes: readonly string[] = []) => {
      this.forexCurrencies = { ...this.forexCurrencies, [itineraryId]: readTexts(codes) };
    };
    await request(this, {
      send: () => apiCall<string[]>(withQuery(path, { tcAllowedCurrencies: true }), {}, 'GET'),
      onDone: keep,
      onLate: keep,
      onFailed: () => toastBottom(CONSTANT_forexText.failedToFetchCurrency),
    });
  }

  async getForexDataFromGuides() {
    const { selectedItineraryId: itineraryId } = storeRegistry.itineraries;
    await request(this, {
      failed: 'forexGuidesError',
      send: () => apiCall<ForexGuide>(withQuery(CONSTANT_getForexInfoFromGuides, { itineraryId }), {}, 'GET'),
      onDone: (guide = {}) => {
        this.forexGuidesDetails = guide;
      },
    });
  }

  async getForexStatus() {
    const { selectedItineraryId: itineraryId } = storeRegistry.itineraries;
    await request(this, {
      about: `status ${itineraryId}`,
      loading: 'isForexStatusLoading',
      failed: 'forexStatusError',
      send: () => apiCall<ForexStatus>(withQuery(CONSTANT_getForexStatus, { itineraryId }), {}, 'GET'),
      onDone: (status) => {
        // Splits the id from the rest: an id of "7" with an amount of "500" gives `opportunityId`
        // "7" and `submittedData` with the amount alone. An answer without data gives an empty id
        // and an empty object, which clears an earlier request.
        const { opportunityId = '', ...submittedData } = status ?? {};
        this.opportunityId = opportunityId;
        this.submittedData = submittedData;
      },
      onFailed: toastFailure,
    });
  }

  async submitForexData(data: ForexRequest) {
    // The callbacks leave the outcome in these two flags, because the follow-up has to wait until
    // `request` has completed.
    let isThereAlready = false;
    let isUnanswered = false;
    // Taken before anything is sent, since another trip may be selected by the time the two
    // follow-ups below are due.
    const inItsTrip = rememberTrip();
    await request(this, {
      loading: 'isSubmitAPILoading',
      send: () => apiCall<ForexAnswer>(CONSTANT_sendUserDataToForex, data),
      onDone: (answer) => {
        // A reply that arrives in `onDone` can still be a refusal. Code 0 keeps the id and the
        // data, -1 means that a request exists, and any other code, or none, is told as a failure.
        if (answer?.messageCode === 0) {
          this.opportunityId = answer.opportunityId ?? '';
          this.submittedData = data;
        } else {
          isThereAlready = answer?.messageCode === -1;
          const { requestExistsText, unableToSubmitRequest } = CONSTANT_forexText;
          toastBottom(isThereAlready ? requestExistsText : unableToSubmitRequest);
        }
      },
      onFailed(reply) {
        // With a reply the failure is certain and told at once. Without one the back end may have
        // taken the request, so the toast waits for the status call.
        if (reply) toastFailure(reply);
        else isUnanswered = true;
      },
    });
    // When only the answer was lost, the request is there, and another would be refused.
    if (isThereAlready || isUnanswered) await inItsTrip(this.getForexStatus);
    inItsTrip(() => {
      // Three things must hold for this toast: no reply came, the status shows no request, and the
      // status call itself didn't fail. In that last case `getForexStatus` has shown its own
      // toast, and this would be a second one.
      if (isUnanswered && !this.opportunityId && !this.forexStatusError) toastFailure(undefined);
    });
  }

  reset() {
    resetStore(this);
  }
}

/** Without a reply the server could not be reached. */
function toastFailure(reply: unknown): void {
  toastBottom(reply ? CONSTANT_serverResponseErrorText : CONSTANT_serverErrorText);
}
