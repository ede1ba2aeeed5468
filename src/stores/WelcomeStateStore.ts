import { apiCall } from '#/foundation/api/apiCall';
import { CONSTANT_userStateDetails } from '#/foundation/constants/endpoints';

import { defineStore, resetStore } from './machinery/defineStore';
import { request } from './machinery/request';
import type { WelcomeState } from './records/WelcomeState';

const STEPS = [
  'seenWelcomeScreen',
  'seenTravelCountryPicker',
  'seenMaritalStatus',
  'seenTripIntensity',
  'seenBudgetPreferences',
] as const;

/** How far the user has come through the first questions. */
export class WelcomeStateStore {
  welcomeState: WelcomeState = {};

  constructor() {
    defineStore(this, { persisted: ['welcomeState'] });
  }

  get skippedAt() {
    return this.welcomeState.skippedAt;
  }

  get seenWelcomeScreen() {
    return this.welcomeState.seenWelcomeScreen;
  }

  get seenTravelCountryPicker() {
    return this.welcomeState.seenTravelCountryPicker;
  }

  get seenMaritalStatus() {
    return this.welcomeState.seenMaritalStatus;
  }

  /** In percent. */
  get completionPercentage() {
    const seen = STEPS.filter((step) => this.welcomeState[step]);
    return (seen.length / STEPS.length) * 100;
  }

  /** Completes with whether the back end knows the user's state. */
  async loadWelcomeState(): Promise<boolean> {
    let isKnown = false;
    await request(this, {
      about: 'state',
      send: () => apiCall<{ state?: WelcomeState }[]>(CONSTANT_userStateDetails, {}, 'GET'),
      onDone: ([entry] = []) => {
        if (!entry) return;
        this.welcomeState = entry.state ?? {};
        isKnown = true;
      },
    });
    return isKnown;
  }

  /** Completes with whether the back end has taken the change; it shows once the state is loaded again. */
  patchWelcomeState<Field extends keyof WelcomeState>(
    field: Field,
    value: WelcomeState[Field],
  ): Promise<boolean> {
    return request(this, {
      send: () => apiCall(CONSTANT_userStateDetails, { [field]: value }, 'PUT'),
      onDone: () => void this.loadWelcomeState(),
      onFailed: (reply) => {
        if (reply) void this.loadWelcomeState();
      },
    });
  }

  reset() {
    resetStore(this);
  }
}
