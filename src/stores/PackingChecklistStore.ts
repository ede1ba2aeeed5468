import { apiCall } from '#/foundation/api/apiCall';
import { CONSTANT_customCheckListName } from '#/foundation/constants/appConstants';
import { withQuery } from '#/foundation/constants/buildPath';
import {
  CONSTANT_getCheckList,
  CONSTANT_getPackingChecklist,
  CONSTANT_updatePackingChecklist,
} from '#/foundation/constants/endpoints';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { toastBottom } from '#/foundation/utils/toasts';

import { askUntilAnswered } from './machinery/askUntilAnswered';
import { defineStore, resetStore } from './machinery/defineStore';
import { inOrder } from './machinery/inOrder';
import { request } from './machinery/request';
import type { PackedMark, PackingCatalogue, PackingChecklist } from './records/Packing';
import { markOf, toPackingUpdate, toSections, withMark } from './tripTools/packingList';
import type { PackingChange, PackingItem, TripPacking } from './tripTools/packingList';

/** What to pack for the selected trip, and what is in the suitcase already. */
export class PackingChecklistStore {
  /** One entry for each trip. */
  allPackingChecklists: readonly TripPacking[] = [];
  /** What travellers pack, the same for every trip. */
  catalogue: PackingCatalogue = {};
  isLoading = false;
  hasError = false;

  /** A restored catalogue is shown, but loaded again. */
  private isCatalogueFresh = false;
  /** The changes that are on their way to the back end, the newest last. */
  private openChanges: readonly PackingChange[] = [];
  private savedCount = 0;

  constructor() {
    defineStore(this, { persisted: ['allPackingChecklists', 'catalogue'] });
  }

  /** The sections of the list. */
  get checkListItems() {
    return toSections(this.catalogue, this.packingFor(storeRegistry.itineraries.selectedItineraryId));
  }

  /** Loads a trip's list. What is known of it shows until then. */
  async selectPackingChecklist(itineraryId: string) {
    this.hasError = false;
    await Promise.all([
      this.isCatalogueFresh || this.loadChecklistItems(itineraryId),
      this.getPackingChecklist(itineraryId, this.noteFailure),
    ]);
  }

  toggleCheckList(type: string, key: string) {
    const packing = this.packingFor(storeRegistry.itineraries.selectedItineraryId);
    return this.mark({ type, key }, markOf(packing, { type, key }) ? 0 : 1);
  }

  addListItem(text: string) {
    return this.mark({ type: CONSTANT_customCheckListName, key: text }, 0);
  }

  deleteListItem(text: string) {
    return this.mark({ type: CONSTANT_customCheckListName, key: text }, undefined);
  }

  reset() {
    resetStore(this);
  }

  private getPackingChecklist(itineraryId: string, onFailed?: () => void): Promise<boolean> {
    const { savedCount } = this;
    return request(this, {
      failed: false,
      // A slow reply may not know what was saved in the meantime.
      isStillWanted: () => this.savedCount === savedCount,
      send: () =>
        apiCall<PackingChecklist>(withQuery(CONSTANT_getPackingChecklist, { itineraryId }), {}, 'GET'),
      onDone: (packing) => {
        const { checkListCategoryUser: checklist, myList } = packing ?? {};
        this.keep({ itinerary_id: itineraryId, checklist: checklist ?? {}, myList: myList ?? {} });
      },
      onLate: () => void this.getPackingChecklist(itineraryId),
      onFailed,
    });
  }

  private loadChecklistItems(itineraryId: string) {
    return request(this, {
      failed: false,
      send: () =>
        apiCall<{ categories?: PackingCatalogue }>(
          withQuery(CONSTANT_getCheckList, { itineraryId }),
          {},
          'GET',
        ),
      onDone: (data) => {
        this.catalogue = data?.categories ?? {};
        this.isCatalogueFresh = Object.keys(this.catalogue).length > 0;
      },
      onFailed: () => this.noteFailure(),
    });
  }

  /** The list needs both replies, so the success of one must not clear the failure of the other. */
  private noteFailure() {
    this.hasError = true;
  }

  /** Shows the mark at once, and takes it back if it can't be saved. Resolves to whether it was. */
  private mark(item: PackingItem, mark: PackedMark | undefined) {
    const { selectedItineraryId: itineraryId } = storeRegistry.itineraries;
    const change = { itineraryId, item, mark };
    this.openChanges = [...this.openChanges, change];

    const close = () => {
      this.openChanges = this.openChanges.filter((open) => open !== change);
    };
    return request(this, {
      loading: false,
      failed: false,
      send: () =>
        inOrder(`packing ${itineraryId} ${item.type} ${item.key}`, (options) =>
          apiCall(CONSTANT_updatePackingChecklist, toPackingUpdate(change), 'POST', options),
        ),
      onDone: () => {
        this.savedCount += 1;
        this.keep(withMark(this.savedPackingFor(itineraryId), change));
        close();
      },
      onFailed: (reply) => {
        close();
        toastBottom('Unable to save your checklist. Please try again.');
        if (reply) return;
        void askUntilAnswered(`packing ${itineraryId}`, () => this.getPackingChecklist(itineraryId));
      },
    });
  }

  /** The trip's list, with the changes that are on their way. */
  private packingFor(itineraryId: string): TripPacking {
    return this.openChanges
      .filter((change) => change.itineraryId === itineraryId)
      .reduce(withMark, this.savedPackingFor(itineraryId));
  }

  private savedPackingFor(itineraryId: string): TripPacking {
    const held = this.allPackingChecklists.find(({ itinerary_id }) => itinerary_id === itineraryId);
    return held ?? { itinerary_id: itineraryId, checklist: {}, myList: {} };
  }

  private keep(packing: TripPacking) {
    const others = this.allPackingChecklists.filter(
      ({ itinerary_id }) => itinerary_id !== packing.itinerary_id,
    );
    this.allPackingChecklists = [...others, packing];
  }
}
