import { defineStore } from '#/stores/machinery/defineStore';

/**
 * The user's copies of packages for which no costing has succeeded yet, by the packages' ids. The next costing takes
 * the same copy, also when the traveller has left the package meanwhile.
 */
class UnpricedCopies {
  private ids: Readonly<Record<string, string | undefined>> = {};

  constructor() {
    defineStore(this);
  }

  of(campaignItineraryId: string) {
    return this.ids[campaignItineraryId];
  }

  note(campaignItineraryId: string, copyId?: string) {
    this.ids = { ...this.ids, [campaignItineraryId]: copyId };
  }
}

export const unpricedCopies = new UnpricedCopies();
