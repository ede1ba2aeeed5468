import { apiCall } from '#/foundation/api/apiCall';
import { setChatPushToken } from '#/foundation/chat/liveChat';
import { CONSTANT_tripToggleStatusStorageKey } from '#/foundation/constants/appConstants';
import { withQuery } from '#/foundation/constants/buildPath';
import {
  CONSTANT_getCurrencyList,
  CONSTANT_getCurrencyRates,
  CONSTANT_pageDataKeys,
  CONSTANT_registerDeviceToken,
  CONSTANT_retrieveGlobalData,
} from '#/foundation/constants/endpoints';
import { CONSTANT_currencyConverterText } from '#/foundation/constants/uiTexts';
import { logError } from '#/foundation/logging/logError';
import { frontScreen, navigateBack } from '#/foundation/navigation/navigationService';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { logout } from '#/foundation/session/logout';
import { readSession, withStoredToken } from '#/foundation/session/sessionCredential';
import { createQueue } from '#/foundation/utils/createQueue';
import { toastBottom } from '#/foundation/utils/toasts';
import type { Credential } from '#/platform/storage/credentials';
import { writeItem } from '#/platform/storage/storage';

import { defineStore, resetStore } from './machinery/defineStore';
import { request } from './machinery/request';

/** Rates by pair key: "INRUSD" for the US dollar, "INRINR" for the rupee itself. */
type ConversionRates = Readonly<Record<string, number>>;

interface CityCurrencies {
  default: string;
  others?: string[];
}

/** For all that is sent about the push token: a removal finds what is being registered. */
const inPushTurn = createQueue();

type TravelCountryRules = Readonly<Record<string, { getGuruId?: string }>>;

/** What belongs to the whole app and to no single feature. */
export class AppStateStore {
  tripMode = { status: false };
  isConnected = true;
  isDrawerOpen = false;
  isItinerarySelectionMenuVisible = false;
  /** The day picked in the booked itinerary's calendar. */
  selectedDate = '';
  /** A message of the support team was opened, and the chat hasn't been since. */
  isChatNotificationActive = false;
  /** Keyed by region code. */
  travelCountryRules: TravelCountryRules = {};

  conversionRates: ConversionRates = {};
  isConversionLoading = false;
  /** Codes by itinerary id, as they came. */
  _currencies: Readonly<Record<string, string[]>> = {};

  /** The token that the back end knows; empty when it knows none. */
  pushTokens = { deviceToken: '' };
  /** The token that is being sent to the back end. Several screens set it when the app starts. */
  private tokenOnItsWay = '';
  /** The live chat gets the token once per installation. */
  isChatPushNotificationSet = false;

  constructor() {
    defineStore(this, {
      persisted: ['tripMode', 'conversionRates', '_currencies', 'pushTokens', 'isChatPushNotificationSet'],
      items: [
        '_tripMode',
        '_currencies',
        '_conversionRates',
        '_pushTokens',
        '_isChatPushNotificationSet',
        '_travelCountryRules',
      ],
      outlivesLogout: [
        'isConnected',
        'travelCountryRules',
        'conversionRates',
        'pushTokens',
        'isChatPushNotificationSet',
      ],
    });
  }

  get isTripModeOn() {
    return this.tripMode.status;
  }

  /** The currency codes of the selected trip. */
  get currencies(): string[] {
    return [...new Set(this._currencies[storeRegistry.itineraries.selectedItineraryId])];
  }

  setTripMode(status: boolean) {
    this.tripMode = { status };
    writeItem(CONSTANT_tripToggleStatusStorageKey, JSON.stringify(status)).catch(logError);
  }

  setConnectionStatus(isConnected: boolean) {
    this.isConnected = isConnected;
  }

  toggleItinerarySelection(isVisible: boolean) {
    this.isItinerarySelectionMenuVisible = isVisible;
  }

  setSelectedDate(date: string) {
    this.selectedDate = date;
  }

  setChatNotification() {
    this.isChatNotificationActive = true;
  }

  clearChatNotification() {
    this.isChatNotificationActive = false;
  }

  onDrawerOpen() {
    this.isDrawerOpen = true;
  }

  onDrawerClose() {
    this.isDrawerOpen = false;
  }

  getTravelCountryRules() {
    const path = withQuery(CONSTANT_retrieveGlobalData, {
      pageName: CONSTANT_pageDataKeys.travelCountryRules,
    });
    return request(this, {
      send: () => apiCall<{ value?: TravelCountryRules }[]>(path, {}, 'GET'),
      onDone: (pages) => {
        this.travelCountryRules = pages?.[0]?.value ?? {};
      },
      onFailed: (reply, error) => logError(error ?? reply),
    });
  }

  getConversionRates({ silent = false } = {}) {
    return request(this, {
      loading: 'isConversionLoading',
      send: () => apiCall<ConversionRates>(CONSTANT_getCurrencyRates, {}, 'GET'),
      onDone: (rates) => {
        this.conversionRates = rates ?? {};
      },
      onFailed: () => {
        if (!silent) toastBottom(CONSTANT_currencyConverterText.conversionRateError.message);
      },
    });
  }

  /** Loads the selected trip's currencies, once for each trip. A failure is also silent once `signal` is aborted. */
  async loadCurrencies({ silent, signal }: { silent?: boolean; signal?: AbortSignal } = {}) {
    const itineraryId = storeRegistry.itineraries.selectedItineraryId;
    if (this._currencies[itineraryId]?.length) return;
    const asker = frontScreen();
    await request(this, {
      send: () =>
        apiCall<Record<string, CityCurrencies>>(
          withQuery(CONSTANT_getCurrencyList, { itineraryId }),
          {},
          'GET',
        ),
      onDone: (cities = {}) => {
        const codes = Object.values(cities).flatMap((city) => [city.default, ...(city.others ?? [])]);
        this._currencies = {
          ...this._currencies,
          [itineraryId]: codes.filter(Boolean).map((code) => code.toUpperCase()),
        };
      },
      onFailed: () => {
        if (silent || signal?.aborted) return;
        storeRegistry.infoStore.setError({
          ...CONSTANT_currencyConverterText.currencyDetailsError,
          // By then a message may have opened a form above it.
          action: () => frontScreen() === asker && navigateBack(),
        });
      },
    });
  }

  /** Converts between two pair keys; "NaN" without an amount or a rate. */
  currencyConverter({ amount, from, to }: { amount: number | string; from: string; to: string }): string {
    const value = parseFloat(String(amount));
    const rateFrom = this.conversionRates[from] ?? NaN;
    const rateTo = this.conversionRates[to] ?? NaN;
    return formatConverted((value * rateTo) / rateFrom);
  }

  /** Makes the device's push token known to the chat service and to the back end. */
  setPushTokens(token: string) {
    if (!this.isChatPushNotificationSet) {
      setChatPushToken(token);
      this.isChatPushNotificationSet = true;
    }
    if (!token || token === this.pushTokens.deviceToken || token === this.tokenOnItsWay) return;
    this.removePushToken();
    void this.registerPushToken(token);
    setChatPushToken(token);
  }

  /**
   * Logging out goes on from `onRemoved` only: until then this device gets the traveller's messages. `onRefused` is
   * called when the token stays, or the session has ended meanwhile.
   */
  removePushToken(onRemoved: () => void = () => undefined, onRefused: () => void = () => undefined) {
    void this.sendAboutPushToken(async (credential) => {
      const { deviceToken } = this.pushTokens;
      try {
        const reply = await apiCall(CONSTANT_registerDeviceToken, { deviceToken }, 'DELETE', {
          authorization: credential.password,
        });
        if (reply.status === 'SUCCESS') {
          if (this.pushTokens.deviceToken === deviceToken) this.pushTokens = { deviceToken: '' };
          return onRemoved();
        }
        // Another session may have begun meanwhile.
        if (reply.status === 'EXPIRED' && (await readSession())?.password === credential.password) {
          return logout(true);
        }
        logError('failed to remove device token during logOut');
      } catch (error) {
        logError(error, { eventType: 'failed to remove device token during logOut' });
      }
      onRefused();
    }, onRefused);
  }

  /** For a session that begins after a failed removal: the same token is registered anew. */
  forgetPushToken() {
    this.tokenOnItsWay = '';
    this.pushTokens = { deviceToken: '' };
  }

  reset() {
    resetStore(this, ['tripMode', '_currencies', 'isChatNotificationActive']);
  }

  private async registerPushToken(deviceToken: string) {
    this.tokenOnItsWay = deviceToken;
    await this.sendAboutPushToken(async () => {
      await request(this, {
        send: () => apiCall(CONSTANT_registerDeviceToken, { deviceToken }, 'PUT'),
        onDone: () => {
          this.pushTokens = { deviceToken };
        },
        onFailed: (_reply, error) => {
          this.pushTokens = { deviceToken: '' };
          if (error) logError(error, { eventType: 'Device token Failed to register' });
        },
      });
    });
    if (this.tokenOnItsWay === deviceToken) this.tokenOnItsWay = '';
  }

  /** Each request is for the session of its turn. */
  private sendAboutPushToken(send: (credential: Credential) => Promise<void>, onError?: () => void) {
    return inPushTurn(() => withStoredToken(send, undefined, onError));
  }
}

/** Two decimals, or for the small amounts of a weak currency as many as two digits need. */
function formatConverted(amount: number): string {
  if (!(amount > 0 && amount < 0.1)) return amount.toFixed(2);
  return amount.toFixed(1 - Math.floor(Math.log10(amount))).replace(/0$/, '');
}
