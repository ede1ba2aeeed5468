import { apiCall } from '#/foundation/api/apiCall';
import { withQuery } from '#/foundation/constants/buildPath';
import { CONSTANT_getTripFeed } from '#/foundation/constants/endpoints';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { getDeviceToken } from '#/foundation/push/getDeviceToken';

import { defineStore, resetStore } from './machinery/defineStore';
import { request } from './machinery/request';
import type { TripFeedWidget } from './records/TripFeedWidget';

/** The cards that the back end composes for the selected trip. */
export class TripFeedStore {
  widgets: readonly TripFeedWidget[] = [];
  /** When the home of the trip last began to load all that it shows. */
  homeLoadedAt = 0;
  isLoading = false;
  hasError = false;

  constructor() {
    defineStore(this, { persisted: ['widgets'], ofTrip: ['widgets', 'homeLoadedAt', 'hasError'] });
  }

  async generateTripFeed() {
    // A traveller who hasn't permitted push messages yet is asked now. The feed needn't wait for the answer.
    void getDeviceToken();
    const { selectedItineraryId: itineraryId } = storeRegistry.itineraries;
    if (!itineraryId) return;
    await request(this, {
      about: 'feed',
      send: () =>
        apiCall<TripFeedWidget[]>(withQuery(CONSTANT_getTripFeed, { itineraryId }), {}, 'POST', {
          // Android phones count as open to push messages.
          extraHeaders: { pn: 'true' },
        }),
      onDone: (widgets = []) => {
        if (!Array.isArray(widgets)) throw new Error('The feed is no list');
        this.widgets = widgets;
      },
    });
  }

  /** For a trip's selection and the feed's screen, which may both ask at the same time. */
  async generateUnlessLoading() {
    if (!this.isLoading) await this.generateTripFeed();
  }

  reset() {
    resetStore(this);
  }
}
