/*
 * Loads the user's wish list and offers the identifiers of what is in it as one flat list.
 * `getWishList` replaces the stored list as a whole, and `wishListIdentifiers` is derived from it
 * on reading, so the two cannot drift apart.
 */
import { apiCall } from '#/foundation/api/apiCall';
import { CONSTANT_productUrl } from '#/foundation/config/envConfig';
import { withQuery } from '#/foundation/constants/buildPath';
import { CONSTANT_getWishList } from '#/foundation/constants/endpoints';
import { readRecords } from '#/foundation/utils/readRecords';

import { defineStore, resetStore } from './machinery/defineStore';
import { request } from './machinery/request';
import type { WishList } from './records/WishList';

/** The packages, deals and hotels that the user has saved. */
export class WishListStore {
  wishList: WishList = { campaignItineraries: [], hotels: [] };
  isLoading = false;
  hasError = false;

  constructor() {
    defineStore(this);
  }

  /** By which a card knows whether it is saved: `campaignItineraryId` and, of hotels, `planningToolId`. */
  get wishListIdentifiers(): readonly (string | number)[] {
    const { campaignItineraries, hotels } = this.wishList;
    // Packages come first, then hotels. A hotel without `hotelVO` or without a `planningToolId`
    // yields undefined and is filtered out: packages a and b with hotels 1004 and one lacking its
    // id give [a, b, 1004].
    return [
      ...campaignItineraries.map(({ campaignItineraryId }) => campaignItineraryId),
      ...hotels.map(({ hotelVO }) => hotelVO?.planningToolId),
    ].filter((identifier) => identifier !== undefined);
  }

  /** Completes with whether the list has come. */
  getWishList(userId: string): Promise<boolean> {
    return request(this, {
      about: 'wish list',
      // Goes to the product address instead of the default one, with the user in the query and an
      // empty body.
      send: () =>
        apiCall<Partial<WishList>>(withQuery(CONSTANT_getWishList, { userId }), {}, 'GET', {
          baseUrl: CONSTANT_productUrl,
        }),
      onDone: (wishList) => {
        // Throwing before the assignment keeps the list already held and lets `request` report an
        // error; an empty list would make saved items look unsaved.
        if (!wishList) throw new Error('The reply holds no wish list');
        this.wishList = {
          campaignItineraries: readRecords(wishList.campaignItineraries),
          hotels: readRecords(wishList.hotels),
        };
      },
    });
  }

  reset() {
    resetStore(this, ['wishList']);
  }
}
