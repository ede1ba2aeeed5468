/*
 * Fetches emergency contacts for the cities of a trip and adds them to a persisted record keyed by
 * city id. Reading goes by the same ids and sends no request, so it finds whatever earlier answers
 * have left there.
 */
import { apiCall } from '#/foundation/api/apiCall';
import { CONSTANT_getEmergencyContacts } from '#/foundation/constants/endpoints';

import type { TripCity } from './bookedTrip/tripPlan';
import { defineStore, resetStore } from './machinery/defineStore';
import { request } from './machinery/request';
import type { EmergencyContacts } from './records/EmergencyContacts';

type CityEmergencyContacts = EmergencyContacts & { readonly name: string };

/** Whom to call when something happens, also without a network. */
export class EmergencyContactsStore {
  /** Keyed by city id. */
  emergencyContacts: Readonly<Record<string, CityEmergencyContacts>> = {};
  loading = false;
  hasError = false;

  constructor() {
    defineStore(this, { persisted: ['emergencyContacts'] });
  }

  async getEmergencyContacts(cities: readonly TripCity[]) {
    const cityIds = cities.map(({ cityObject }) => cityObject.cityId);
    await request(this, {
      loading: 'loading',
      send: () => apiCall<Record<string, EmergencyContacts>>(CONSTANT_getEmergencyContacts, cityIds),
      onDone: (contacts = {}) => {
        // A city that the answer lacks is dropped here, which keeps its stored entry. If 1 and 2
        // are asked for and only 1 is answered, 1 is replaced and 2 stays as it was.
        const known = cities.filter(({ cityObject }) => contacts[cityObject.cityId]);
        const named = known.map(({ city: name, cityObject: { cityId } }) => [
          cityId,
          { ...contacts[cityId], name },
        ]);
        this.emergencyContacts = { ...this.emergencyContacts, ...Object.fromEntries(named) };
      },
    });
  }

  /** One entry for each city; empty where nothing is known. */
  getEmergencyContactsByCity(cities: readonly TripCity[]) {
    // Order and length follow `cities`, so an entry can be matched to its city by index; an
    // unknown city gives undefined.
    return cities.map(({ cityObject }) => this.emergencyContacts[cityObject.cityId]);
  }

  reset() {
    resetStore(this);
  }
}
