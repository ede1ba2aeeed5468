import { apiCall } from '#/foundation/api/apiCall';
import type { ApiResponse } from '#/foundation/api/ApiResponse';
import { CONSTANT_productUrl } from '#/foundation/config/envConfig';
import { appConstants } from '#/foundation/constants/appConstants';

import { defineStore, resetStore } from './machinery/defineStore';
import { request } from './machinery/request';
import type {
  HotelFilters,
  HotelSearchRequest,
  HotelSearchResult,
  HotelFilterSelection,
} from './records/HotelSearch';

interface ListChoice {
  selection: HotelFilterSelection;
  filters: HotelFilters;
}

/** The search for a hotel without a holiday around it. */
export class OtaHotelStore {
  hotelSearchRequest: Partial<HotelSearchRequest> = {};
  hotelsData: HotelSearchResult = {};
  /** How the user last sorted and filtered the list. It holds for later searches too. */
  listChoice?: ListChoice = undefined;
  /** The currency of the prices found. */
  displayCurrency = 'INR';
  isLoading = false;
  hasError = false;

  private lastSearch?: Partial<HotelSearchRequest> = undefined;

  constructor() {
    defineStore(this);
  }

  updateHotelRequest(search: HotelSearchRequest) {
    this.hotelSearchRequest = search;
  }

  keepListChoice(choice: ListChoice | undefined) {
    this.listChoice = choice;
  }

  /** Resolves to the reply, or with nothing when there is none or another search has overtaken this one. */
  async getHotelList(
    search: Partial<HotelSearchRequest>,
  ): Promise<ApiResponse<HotelSearchResult> | undefined> {
    this.hotelSearchRequest = { ...this.hotelSearchRequest, ...search };
    this.lastSearch = search;
    const { filters } = search;
    const sortingCategory = filters?.sortingCategory || 'SOURCEPROVIDER';
    let found: ApiResponse<HotelSearchResult> | undefined;
    await request(this, {
      send: () =>
        apiCall<HotelSearchResult>(
          appConstants.getHotelList,
          { ...search, filters: { ...filters, sortingCategory } },
          'POST',
          { baseUrl: CONSTANT_productUrl },
        ),
      isStillWanted: () => this.lastSearch === search,
      onDone: (hotels = {}, reply) => {
        this.hotelsData = hotels;
        this.displayCurrency = reply.displayCurrency ?? 'INR';
        found = reply;
      },
    });
    return found;
  }

  reset() {
    resetStore(this, ['hotelSearchRequest', 'hotelsData', 'listChoice']);
  }
}
