/*
 * Holds the choices offered by the travel profile's questions and the answers given to them. The
 * choices are loaded by separate requests that can run side by side, and the getters read their
 * option lists out of the one options object. Answers take the other direction: they are merged
 * into the local profile first and then sent as a whole, so the screen doesn't wait for the back
 * end.
 */
import { apiCall } from '#/foundation/api/apiCall';
import { outsideCall } from '#/foundation/api/outsideCall';
import { CONSTANT_apiServerUrl } from '#/foundation/config/envConfig';
import {
  CONSTANT_getCountriesList,
  CONSTANT_getDomesticRegionList,
  CONSTANT_getMaritalStatusData,
  CONSTANT_userProfileData,
  CONSTANT_userProfileInfo,
} from '#/foundation/constants/endpoints';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { readRecords } from '#/foundation/utils/readRecords';
import { readTexts } from '#/foundation/utils/readTexts';

import { defineStore, resetStore } from './machinery/defineStore';
import { inOrder } from './machinery/inOrder';
import { request } from './machinery/request';
import type { Destination } from './records/Destination';
import type {
  DomesticRegion,
  ProfileDestination,
  TravelProfile,
  TravelProfileOptions,
} from './records/TravelProfile';

/** How the user likes to travel: the questions' choices and the answers. */
export class TravelProfileStore {
  /** In the home market, its own regions come before the countries. */
  countriesList: readonly ProfileDestination[] = [];
  travelProfileOptions: TravelProfileOptions = {};
  /** Addresses by marital status. */
  maritalStatusOptionImages: Readonly<Record<string, string>> = {};

  travelProfileData: TravelProfile = {};
  /**
   * Separate from the answer of the same name in travelProfileData: setFirstTimeTraveller changes
   * this field alone, and updateTravelProfileData doesn't touch it.
   */
  firstTimeTraveller = false;

  constructor() {
    defineStore(this, {
      persisted: [
        'countriesList',
        'travelProfileOptions',
        'travelProfileData',
        'firstTimeTraveller',
        'maritalStatusOptionImages',
      ],
      items: ['_countriesList', '_travelProfileOptions', '_firstTimeTraveller'],
      outlivesLogout: ['maritalStatusOptionImages'],
    });
  }

  get maritalStatusOptions() {
    // Before the options have loaded, maritalStatus is undefined and the result is an empty list.
    return readTexts(this.travelProfileOptions.maritalStatus?.values);
  }

  get travellingWith() {
    return readTexts(this.travelProfileOptions.maritalStatus?.travellingWith);
  }

  get tripIntensityOptions() {
    return readTexts(this.travelProfileOptions.tripIntensity);
  }

  get budgetRangeOptions() {
    return readTexts(this.travelProfileOptions.budgetRange);
  }

  // Each completes with whether what was asked for has come.

  async loadCountriesList(): Promise<boolean> {
    // Collected anew by each call and not taken from countriesList, so that loading twice doesn't
    // add the regions twice. It stays empty outside the home market.
    let regions: readonly DomesticRegion[] = [];
    if (storeRegistry.deviceLocaleStore.deviceLocale === 'in') {
      const hasRegions = await request(this, {
        send: () => apiCall<DomesticRegion[]>(CONSTANT_getDomesticRegionList, {}, 'GET'),
        onDone: (data = []) => {
          regions = readRecords(data, 'regionname');
          // Shows the regions while the countries are still on their way. Until those come, the
          // list holds regions alone.
          this.countriesList = regions;
        },
      });
      // Stops before the countries are requested, so a list from an earlier load stays as it was.
      if (!hasRegions) return false;
    }
    return request(this, {
      send: () => apiCall<Destination[]>(CONSTANT_getCountriesList, {}, 'GET'),
      onDone: (countries = []) => {
        // With 2 regions and 3 countries, the list has 5 entries after the first load and after
        // every further successful one.
        this.countriesList = [...regions, ...readRecords(countries, 'name')];
      },
    });
  }

  loadTravelProfileOptions(): Promise<boolean> {
    return request(this, {
      send: () => apiCall<TravelProfileOptions>(CONSTANT_userProfileInfo, {}, 'GET'),
      onDone: (options = {}) => {
        this.travelProfileOptions = options;
      },
    });
  }

  loadMaritalStatusOptionImages(): Promise<boolean> {
    const address = `${CONSTANT_apiServerUrl}${CONSTANT_getMaritalStatusData}`;
    return request(this, {
      // This call yields the bare record of addresses, so it is wrapped in the status and data
      // that request gets from apiCall elsewhere.
      send: async () => ({ status: 'SUCCESS', data: await outsideCall<Record<string, string>>(address) }),
      onDone: (images = {}) => {
        this.maritalStatusOptionImages = images;
      },
    });
  }

  loadSavedTravelProfile(): Promise<boolean> {
    return request(this, {
      about: 'profile',
      send: () => apiCall<TravelProfile>(CONSTANT_userProfileData, {}, 'GET'),
      onDone: (profile = {}) => {
        this.travelProfileData = profile;
      },
    });
  }

  /** Adds answers. An update that fails travels with the next one. */
  updateTravelProfileData(answers: TravelProfile) {
    // The merge is shallow: an answer replaces the former one to the same question, lists
    // included. After wishlistCountries [1], sending [2] leaves [2], while firstTimeTraveller
    // stays as it was answered.
    const profile = { ...this.travelProfileData, ...answers };
    // Must be set before the next update is made, as that one builds on it. It isn't taken back
    // when the request fails, which is how a lost answer gets into the next request.
    this.travelProfileData = profile;
    void request(this, {
      // Each request carries the profile as it was when its update was made, even if more answers
      // have been added since. The shared key puts the updates in one sequence, so that an older
      // profile doesn't overwrite a newer one.
      send: () =>
        inOrder('travel profile', (options) => apiCall(CONSTANT_userProfileData, profile, 'PATCH', options)),
    });
  }

  setFirstTimeTraveller(isFirstTime: boolean) {
    this.firstTimeTraveller = isFirstTime;
  }

  reset() {
    // The marital status pictures aren't named here, so they stay; they are also declared to
    // outlive a logout.
    resetStore(this, ['countriesList', 'travelProfileOptions', 'travelProfileData', 'firstTimeTraveller']);
  }
}
