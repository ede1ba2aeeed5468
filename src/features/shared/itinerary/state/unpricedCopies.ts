import { defineStore } from '#/stores/machinery/defineStore';

type Copy = Promise<string>;

/**
 * The ids of the user's copies of packages that haven't shown a price yet. The next costing takes the same copy, also
 * when the traveller has left the package meanwhile.
 */
class UnpricedCopies {
  private copies: Readonly<Record<string, Copy | undefined>> = {};

  constructor() {
    defineStore(this);
  }

  take(campaignItineraryId: string, make: () => Copy): Copy {
    const known = this.copies[campaignItineraryId];
    if (known) return known;
    const copy = make();
    this.note(campaignItineraryId, copy);
    copy.catch(() => this.copies[campaignItineraryId] === copy && this.note(campaignItineraryId));
    return copy;
  }

  note(campaignItineraryId: string, copy?: Copy) {
    this.copies = { ...this.copies, [campaignItineraryId]: copy };
  }
}

export const unpricedCopies = new UnpricedCopies();
