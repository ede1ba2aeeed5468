/*
 * Holds the answers of the trip planner and the choices the back end offers for them. Each loader
 * hands its call to the shared request helper, which stores the reply through onDone, and most
 * wrap that in showLoading so a screen can tell what it waits for. Answers are replaced by copies
 * and never changed in place, since the initial objects are shared constants. Region and city
 * replies are dropped when a newer question has been asked meanwhile. Creating an itinerary
 * changes no field here and gives the reply to its caller.
 */
import { getLeadSource } from '#/foundation/analytics/getLeadSource';
import { apiCall } from '#/foundation/api/apiCall';
import type { ApiResponse } from '#/foundation/api/ApiResponse';
import { buildPath, withQuery } from '#/foundation/constants/buildPath';
import {
  CONSTANT_createPdgItinerary,
  CONSTANT_dubaiPdgActivities,
  CONSTANT_getIndianCities,
  CONSTANT_regionDetails,
  CONSTANT_regionTopCities,
} from '#/foundation/constants/endpoints';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';

import { defineStore, resetStore } from './machinery/defineStore';
import { request } from './machinery/request';
import type { DepartureCity, IndianCity } from './records/CityChoice';
import type {
  PdgActivity,
  PdgCityOption,
  PdgCostingConfig,
  PdgRegionDetails,
  PdgSelectedValue,
  PdgTopCities,
} from './records/TripPlanner';

export const PdgLoadingScreen = {
  MONTH: 'MONTH',
  DEPARTURE_CITIES: 'DEPARTURE_CITIES',
  CITY: 'CITY',
  ACTIVITY: 'ACTIVITY',
} as const;

/**
 * Empty while no loading with a screen of its own is under way.
 */
type LoadingType = keyof typeof PdgLoadingScreen | '';

/**
 * A reset goes back to these values, so this object and the lists in it must not be changed in
 * place.
 */
const NOTHING_CHOSEN: PdgSelectedValue = {
  minDays: undefined,
  maxDays: undefined,
  preferredMonth: undefined,
  allCityKeys: [],
  cities: {},
  buildQlmItinerary: false,
  themeIds: ['5'],
  interests: [4, 9, 12, 15, 19, 24, 27, 29, 31, 32, 33, 34, 36, 37, 38, 49, 51, 52, 66, 68, 79, 84],
  region: '',
  comboId: null,
};

/**
 * The nationality is left out because the costingConfig getter derives it from the device locale.
 */
const NOBODY_TRAVELS: Omit<PdgCostingConfig, 'nationality'> = {
  departureDate: '',
  departureAirport: '',
  arrivalAirport: '',
  hotelGuestRoomConfigurations: [],
  travelType: '',
};

/** What the trip planner has asked so far, and what it offers to choose from. */
export class PdgStore {
  regionName = '';
  regionDetails?: PdgRegionDetails = undefined;
  departureCities: readonly DepartureCity[] = [];
  popularDepartureCities: readonly DepartureCity[] = [];
  /** The cities proposed for the answers so far. */
  cities?: PdgTopCities = undefined;
  dubaiActivities?: readonly PdgActivity[] = undefined;

  selectedValue = NOTHING_CHOSEN;
  _costingConfig = NOBODY_TRAVELS;

  /** The kind of the last request while it is under way. */
  loadingType: LoadingType = '';
  private wantedRegion = '';
  /**
   * Compared by identity, not by content: two objects with equal answers count as two questions,
   * so callers should pass a new object for each request.
   */
  private lastAnswers?: object = undefined;

  constructor() {
    defineStore(this, { outlivesLogout: ['departureCities', 'popularDepartureCities'] });
  }

  /**
   * The locale "in" gives "IN". An empty locale gives undefined, not an empty string.
   */
  get costingConfig(): PdgCostingConfig {
    const { deviceLocale } = storeRegistry.deviceLocaleStore;
    return { ...this._costingConfig, nationality: deviceLocale.toUpperCase() || undefined };
  }

  setRegionName(name: string) {
    this.regionName = name;
  }

  setSelectedValue(answers: Partial<PdgSelectedValue>) {
    // The test is for the key, not the value, so setting maxDays to undefined also drops the
    // counts. An update with just allCityKeys leaves them.
    if ('maxDays' in answers) this.forgetDaysLeft();
    this.selectedValue = { ...this.selectedValue, ...answers };
  }

  updateCostingConfig(answers: Partial<Omit<PdgCostingConfig, 'nationality'>>) {
    this._costingConfig = { ...this._costingConfig, ...answers };
  }

  getRegionDetails({ regionCode }: { regionCode: string }) {
    // Noted before the request starts, so that a reply for an earlier region finds another code
    // here and is dropped.
    this.wantedRegion = regionCode;
    const loading = request(this, {
      send: () => apiCall<PdgRegionDetails>(buildPath(CONSTANT_regionDetails, { regionCode }), {}, 'GET'),
      isStillWanted: () => this.wantedRegion === regionCode,
      onDone: (details) => {
        this.regionDetails = details;
      },
    });
    return this.showLoading('MONTH', loading);
  }

  getDepartureCities() {
    const loading = request(this, {
      send: () => apiCall<IndianCity[]>(CONSTANT_getIndianCities, {}, 'GET'),
      onDone: (cities = []) => {
        this.departureCities = cities.map(toDepartureCity);
        // Filtered from the raw reply, because the converted cities no longer carry the popular
        // flag.
        this.popularDepartureCities = cities.filter(({ popular }) => popular).map(toDepartureCity);
      },
    });
    return this.showLoading('DEPARTURE_CITIES', loading);
  }

  getDubaiActivities() {
    const path = withQuery(CONSTANT_dubaiPdgActivities, { regionCode: 'dxb' });
    const loading = request(this, {
      send: () => apiCall<PdgActivity[]>(path, {}, 'GET'),
      onDone: (activities) => {
        this.dubaiActivities = activities;
      },
    });
    return this.showLoading('ACTIVITY', loading);
  }

  /** Cities that are there stay until others come. */
  getRegionTopCities(answers: object) {
    this.lastAnswers = answers;
    const loading = request(this, {
      send: () => apiCall<PdgTopCities>(CONSTANT_regionTopCities, answers),
      isStillWanted: () => this.lastAnswers === answers,
      onDone: (cities) => {
        // A reply without data clears the list, so the next call shows the CITY loading again.
        this.cities = cities && { ...cities, options: withoutRepeats(cities.options) };
      },
      onFailed: this.forgetDaysLeft,
    });
    // With a list on the screen the plain promise is returned and loadingType stays as it is.
    // Either way the caller gets a promise of the same boolean.
    return this.cities ? loading : this.showLoading('CITY', loading);
  }

  /** Completes with the back end's reply, or with nothing when there is none. */
  async createPdgItinerary(
    answers: PdgSelectedValue & { new_activities: null; cityActivityMap: readonly [] },
  ): Promise<ApiResponse<{ itineraryId?: string }> | undefined> {
    // The chosen ids in allCityKeys are what goes out as cities. The field that is itself named
    // cities is not sent.
    const { allCityKeys, minDays, maxDays, preferredMonth, buildQlmItinerary } = answers;
    const { themeIds, interests, region, comboId, new_activities, cityActivityMap } = answers;
    // Kept outside the request, whose own result is not the reply. It stays undefined when the
    // call throws before it is assigned.
    let answer: ApiResponse<{ itineraryId?: string }> | undefined;
    await request(this, {
      send: async () => {
        answer = await apiCall(CONSTANT_createPdgItinerary, {
          leadSource: await getLeadSource(),
          minDays,
          maxDays,
          preferredMonth,
          cities: allCityKeys,
          buildQlmItinerary,
          themeIds,
          interests,
          region,
          comboId,
          new_activities,
          cityActivityMap,
        });
        return answer;
      },
    });
    return answer;
  }

  /** The cities to depart from are the same for every trip. */
  reset() {
    resetStore(this, [
      'regionName',
      'regionDetails',
      'cities',
      'dubaiActivities',
      'selectedValue',
      '_costingConfig',
    ]);
  }

  /**
   * Sets the type before the first await, so the caller sees it at once, and passes the result of
   * the request on.
   */
  private async showLoading(type: LoadingType, loading: Promise<boolean>) {
    this.loadingType = type;
    const isDone = await loading;
    // Another kind of loading may have begun meanwhile. If CITY starts while MONTH is under way,
    // the end of MONTH finds CITY here and leaves it.
    if (this.loadingType === type) this.loadingType = '';
    return isDone;
  }

  /** They were counted for other answers. The cities may stay. */
  private forgetDaysLeft() {
    // Without cities the field stays undefined. Otherwise a copy keeps the options and loses both
    // counts, so the list stays on the screen without numbers that no longer fit.
    this.cities = this.cities && {
      ...this.cities,
      remainingMinDays: undefined,
      remainingMaxDays: undefined,
    };
  }
}

/** "Chennai, IN" becomes "Chennai, MAA". */
const toDepartureCity = ({ cityName, cityId, countryCode, airportCode = '' }: IndianCity): DepartureCity => ({
  label: cityName.replace(', IN', `, ${airportCode}`),
  value: cityId,
  countryCode,
  airportCode,
});

/** The first city under each id, in the order of the ids. */
function withoutRepeats(cities: readonly PdgCityOption[]): readonly PdgCityOption[] {
  // An object lists whole-number keys in ascending order, whatever the order they were added in:
  // 31, 7, 31, 12 comes out as 7, 12, 31. The ??= keeps the first city of an id, so a later repeat
  // changes nothing.
  const byId: Record<string, PdgCityOption> = {};
  for (const city of cities) byId[city.id] ??= city;
  return Object.values(byId);
}
