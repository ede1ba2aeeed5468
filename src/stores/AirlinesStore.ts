import { apiCall } from '#/foundation/api/apiCall';
import { CONSTANT_productUrl } from '#/foundation/config/envConfig';
import { CONSTANT_AIRLINES } from '#/foundation/constants/endpoints';
import { readRecords } from '#/foundation/utils/readRecords';

import { defineStore, resetStore } from './machinery/defineStore';
import { request } from './machinery/request';

interface Airline {
  airlineName: string;
  airlineCode: string;
}

/** The airlines that travellers choose from when they hand in a ticket. */
export class AirlinesStore {
  airlines: readonly { readonly label: string; readonly value: string }[] = [];
  isLoading = false;
  hasError = false;

  constructor() {
    defineStore(this);
  }

  async getAirlines() {
    await request(this, {
      send: () => apiCall<Airline[]>(`api/${CONSTANT_AIRLINES}`, {}, 'GET', { baseUrl: CONSTANT_productUrl }),
      onDone: (airlines) => {
        this.airlines = readRecords(airlines, 'airlineName').map(({ airlineName, airlineCode }) => ({
          label: airlineName,
          value: airlineCode,
        }));
      },
    });
  }

  reset() {
    resetStore(this, ['airlines']);
  }
}
