/*
 * Loads the traveller's trips in one request and keeps them in three lists: uncompleted, completed
 * and cancelled. The getters join these lists on reading, and `getUpcomingItineraries` returns the
 * joined list after the new trips are stored. Its name is narrower than its result, which includes
 * cancelled trips.
 */
import { apiCall } from '#/foundation/api/apiCall';
import { CONSTANT_getYourTrips } from '#/foundation/constants/endpoints';
import { readRecords } from '#/foundation/utils/readRecords';

import { defineStore, resetStore } from './machinery/defineStore';
import { request } from './machinery/request';
import type { TripSummary, YourTrips } from './records/Booking';

type Trips = readonly TripSummary[];

/** The traveller's trips, in short. */
export class YourBookingsStore {
  /**
   * Only the uncompleted trips; the getter without the underscore adds the completed ones.
   */
  _upcomingItineraries: Trips = [];
  completedItineraries: Trips = [];
  cancelledItineraries: Trips = [];
  isLoading = false;
  hasError = false;

  constructor() {
    defineStore(this, {
      persisted: ['_upcomingItineraries', 'completedItineraries', 'cancelledItineraries'],
    });
  }

  /** All but the cancelled ones. */
  get upcomingItineraries(): Trips {
    return [...this._upcomingItineraries, ...this.completedItineraries];
  }

  get itineraries(): Trips {
    return [...this.upcomingItineraries, ...this.cancelledItineraries];
  }

  get hasUpcomingItineraries() {
    // Reads the field and not the getter, so a traveller with nothing but completed trips has no
    // upcoming ones.
    return this._upcomingItineraries.length > 0;
  }

  get hasItineraries() {
    return this.itineraries.length > 0;
  }

  /** Completes with all trips, or with nothing when they could not be loaded. */
  async getUpcomingItineraries(): Promise<Trips | undefined> {
    const isLoaded = await request(this, {
      about: 'trips',
      send: () => apiCall<YourTrips>(CONSTANT_getYourTrips),
      // The defaults step in for undefined only: a missing group is an empty list, but a group
      // that is null reaches `readTrips` and throws.
      onDone: ({ UNCOMPLETED = [], COMPLETED = [], CANCELLED = [] } = {}) => {
        this._upcomingItineraries = readTrips(UNCOMPLETED);
        // The flag is set on copies, so that a trip can still be told apart once the lists are
        // joined.
        this.completedItineraries = readTrips(COMPLETED).map((trip) => ({ ...trip, completed: true }));
        this.cancelledItineraries = readTrips(CANCELLED).map((trip) => ({ ...trip, cancelled: true }));
      },
    });
    // Read after `request` has finished, when `onDone` has already filled the lists.
    return isLoaded ? this.itineraries : undefined;
  }

  reset() {
    resetStore(this);
  }
}

/** Throws for what is no list: the traveller would be told that there are no trips. */
function readTrips(trips: Trips): Trips {
  // Without this check a malformed group could pass for an empty one; the error makes the load
  // count as failed.
  if (!Array.isArray(trips)) throw new Error('The reply holds no list of trips');
  return readRecords<TripSummary>(trips, 'itineraryId');
}
