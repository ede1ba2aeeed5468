import { apiCall } from '#/foundation/api/apiCall';
import { CONSTANT_productUrl } from '#/foundation/config/envConfig';
import { CONSTANT_getPackagesListFromProduct } from '#/foundation/constants/appConstants';
import { CONSTANT_getCountriesList } from '#/foundation/constants/endpoints';

import { defineStore, resetStore } from './machinery/defineStore';
import { request } from './machinery/request';
import type { Destination } from './records/Destination';

const SELECTION = {
  limit: 6,
  tags: [
    'visa-on-arrival-packages',
    'family-packages',
    'honeymoon-packages',
    'adventure-packages',
    'beach-packages',
  ],
};

/** Where the company travels to, and a selection of what it offers. */
export class PackagesStore {
  /** The selection as the back end sends it. */
  packages: object = {};
  packagesCountryList: readonly Destination[] = [];
  isLoading = false;
  /** The selection could not be loaded. */
  hasError = false;

  constructor() {
    defineStore(this, { persisted: ['packages'] });
  }

  async getPackages() {
    await request(this, {
      send: () =>
        apiCall<object>(CONSTANT_getPackagesListFromProduct, SELECTION, 'POST', {
          baseUrl: CONSTANT_productUrl,
        }),
      onDone: (packages = {}) => {
        this.packages = packages;
      },
    });
  }

  /** Completes with whether the list has come. */
  getPackagesCountryList(): Promise<boolean> {
    return request(this, {
      failed: false,
      send: () => apiCall<Destination[]>(CONSTANT_getCountriesList, {}, 'GET'),
      onDone: (destinations = []) => {
        this.packagesCountryList = destinations;
      },
    });
  }

  reset() {
    resetStore(this);
  }
}
