/*
 * Loads one page of stories and picks from it those that suit an itinerary. A load replaces the
 * whole page, and the lookup works on whatever page is held at that time, reducing each match to
 * the few fields of a cover.
 */
import { apiCall } from '#/foundation/api/apiCall';
import { withQuery } from '#/foundation/constants/buildPath';
import { CONSTANT_retrieveGlobalData, CONSTANT_storiesData } from '#/foundation/constants/endpoints';

import { defineStore, resetStore } from './machinery/defineStore';
import { request } from './machinery/request';
import type { StoriesPage, StoryBatch } from './records/Story';

type Meta = NonNullable<StoryBatch['meta']>;

/** The stories that the company tells in pictures and short videos. */
export class StoriesStore {
  stories: StoriesPage = {};
  isLoading = false;
  hasError = false;

  constructor() {
    defineStore(this);
  }

  async getStories() {
    const path = withQuery(CONSTANT_retrieveGlobalData, { pageName: CONSTANT_storiesData });
    await request(this, {
      send: () => apiCall<{ value?: StoriesPage }[]>(path, {}, 'GET'),
      // The reply is a list of which the first entry counts. An empty list or an entry without a
      // value leaves an empty page.
      onDone: ([page] = []) => {
        this.stories = page?.value ?? {};
      },
    });
  }

  /** Those about a resort and, apart from them, those about its region. */
  getItineraryBasedStories({ hotelCode = '', region = '' }: { hotelCode?: string; region?: string }) {
    // Without the check for an empty code, a story that has an empty hotelCode would match a
    // search for no hotel.
    const isOfHotel = (meta: Meta) => hotelCode !== '' && meta.hotelCode === hotelCode;
    const isOfRegion = (meta: Meta) => region !== '' && meta.regionCode === region && !isOfHotel(meta);
    // Batches without meta are dropped here, so the filters below needn't check for it.
    const metas = Object.values(this.stories.stories ?? {}).flatMap(({ meta }) => meta ?? []);
    return {
      hotel: metas.filter(isOfHotel).map(toCover),
      region: metas.filter(isOfRegion).map(toCover),
    };
  }

  reset() {
    resetStore(this, ['stories']);
  }
}

const toCover = ({ currentBatchId, currentBatchName, hotelCode, regionCode, image = '' }: Meta) => ({
  batchId: currentBatchId,
  name: currentBatchName,
  hotelCode,
  regionCode,
  image,
});
