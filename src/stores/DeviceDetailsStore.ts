import { apiCall } from '#/foundation/api/apiCall';
import { CONSTANT_getDeviceInfoError } from '#/foundation/constants/deviceErrorTexts';
import { CONSTANT_setDeviceInfo } from '#/foundation/constants/endpoints';
import { logError } from '#/foundation/logging/logError';
import { isDeepEqual } from '#/foundation/utils/isDeepEqual';

import { defineStore, resetStore } from './machinery/defineStore';
import { request } from './machinery/request';
import { readDeviceInfo } from './readDeviceInfo';
import type { DeviceDetails } from './readDeviceInfo';

/** What the back end knows of this phone. */
export class DeviceDetailsStore {
  /** Empty until it knows any of it. */
  deviceDetails: Partial<DeviceDetails> = {};

  constructor() {
    defineStore(this, { persisted: ['deviceDetails'] });
  }

  /** Tells the back end what has changed since it was last told. */
  async setDeviceDetails() {
    const details = await readDeviceInfo().catch((errorInfo: unknown) =>
      logError(CONSTANT_getDeviceInfoError, { errorInfo }),
    );
    if (!details?.deviceId || isDeepEqual(details, this.deviceDetails)) return;
    await request(this, {
      send: () => apiCall(CONSTANT_setDeviceInfo, details),
      onDone: () => {
        this.deviceDetails = details;
      },
    });
  }

  reset() {
    resetStore(this);
  }
}
