import { getLanguageTag, getRegionCode } from '#/platform/device/deviceFacts';

import { defineStore } from './machinery/defineStore';

/** The traveller's market and language: the device's until the back end has answered. */
export class DeviceLocaleStore {
  /** A country in lower case; "in" is the home market. */
  deviceLocale = getRegionCode().toLowerCase();
  /** The language tag in which amounts are written. */
  deviceLocaleCode = getLanguageTag() || 'en-IN';

  constructor() {
    defineStore(this, {
      persisted: ['deviceLocale', 'deviceLocaleCode'],
      items: ['_deviceLocale'],
      outlivesLogout: true,
    });
  }

  updateDeviceLocale(country: string) {
    this.deviceLocale = country;
  }

  updateDeviceLocaleCode(languageTag: string) {
    this.deviceLocaleCode = languageTag;
  }
}
