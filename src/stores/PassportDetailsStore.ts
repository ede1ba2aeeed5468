/*
 * Loads the passport record of an itinerary and keeps it under that itinerary's id, so several
 * trips stand side by side. The readers take no id but look up the trip that is selected at the
 * time of the call. A trip without a record reads as an empty one, with no passengers and no name.
 */
import { apiCall } from '#/foundation/api/apiCall';
import { buildPath } from '#/foundation/constants/buildPath';
import { CONSTANT_getPassportDetails } from '#/foundation/constants/endpoints';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { readRecords } from '#/foundation/utils/readRecords';
import { toDisplayCase } from '#/foundation/utils/toDisplayCase';

import { defineStore, resetStore } from './machinery/defineStore';
import { request } from './machinery/request';
import type { Passenger, PassportRecord } from './records/Passport';

/** Who travels, and with which passports. */
export class PassportDetailsStore {
  /** Keyed by itinerary id. */
  passportDetails: Readonly<Record<string, PassportRecord>> = {};
  /**
   * `updatePassportDetails` passes this field's name to `request` as a string, so the two must be
   * renamed together.
   */
  loading = false;
  hasError = false;

  constructor() {
    defineStore(this, { persisted: ['passportDetails'] });
  }

  async updatePassportDetails(itineraryId: string) {
    if (!itineraryId) return;
    await request(this, {
      about: `passports ${itineraryId}`,
      loading: 'loading',
      send: () => apiCall<PassportRecord>(buildPath(CONSTANT_getPassportDetails, { itineraryId }), {}, 'GET'),
      onDone: (record = {}) => {
        // Builds a new map, so the records of other trips stay and only this trip's is replaced.
        this.passportDetails = { ...this.passportDetails, [itineraryId]: record };
      },
    });
  }

  // The travellers of the selected trip

  getPassportDetails(): PassportRecord {
    return this.passportDetails[storeRegistry.itineraries.selectedItineraryId] ?? {};
  }

  /** The one who has booked comes first. */
  getPassengerDetails(): readonly Passenger[] {
    const { leadPassengerDetail: lead, otherPassengerDetailList: others } = this.getPassportDetails();
    return lead ? [lead, ...readRecords(others)] : [];
  }

  get passengerCount() {
    return this.getPassengerDetails().length;
  }

  get leadPassengerName() {
    const { firstName = '', lastName = '' } = this.getPassportDetails().leadPassengerDetail ?? {};
    // A missing last name leaves a trailing space here and a missing lead leaves a lone one;
    // `toDisplayCase` turns these into `Meera` and an empty string.
    return toDisplayCase(`${firstName} ${lastName}`);
  }

  reset() {
    resetStore(this);
  }
}
