import { apiCall } from '#/foundation/api/apiCall';
import { withQuery } from '#/foundation/constants/buildPath';
import { CONSTANT_feedbackInfo, CONSTANT_feedbackUserState } from '#/foundation/constants/endpoints';

import { defineStore, resetStore } from './machinery/defineStore';
import { request } from './machinery/request';
import type { UserTransitionStatus } from './records/UserTransitionStatus';

type Step = 'seenPostBookingIntro' | 'completedSOFeedback' | 'seenOPSIntro';

/** A trip that is on the device opens without the status, rather than wait longer than this for it. */
const STATUS_TIMEOUT = 3000;

/** Which of the steps that come only once after a booking the traveller has taken for the selected trip. */
export class UserFlowTransitionStore {
  seenPostBookingIntro = false;
  completedSOFeedback = false;
  seenOPSIntro = false;

  constructor() {
    const steps: Step[] = ['seenPostBookingIntro', 'completedSOFeedback', 'seenOPSIntro'];
    defineStore(this, { persisted: steps, ofTrip: steps });
  }

  /** Completes with nothing when the back end doesn't tell in time. */
  async loadUserTransitionStatus(itineraryId: string): Promise<UserTransitionStatus | undefined> {
    const path = withQuery(CONSTANT_feedbackUserState, { itineraryId });
    let status: UserTransitionStatus | undefined;
    await request(this, {
      send: () => rejectAfter(STATUS_TIMEOUT, apiCall<Partial<UserTransitionStatus>>(path, {}, 'GET')),
      onDone: (state = {}) => {
        const { seenPostBookingIntro = false, completedSOFeedback = false, seenOpsIntro = false } = state;
        this.seenPostBookingIntro = seenPostBookingIntro;
        this.completedSOFeedback = completedSOFeedback;
        this.seenOPSIntro = seenOpsIntro;
        status = { ...state, seenPostBookingIntro, completedSOFeedback, seenOpsIntro };
      },
    });
    return status;
  }

  // Each completes with whether the back end will remember the step.

  userSeenPostBookingIntro(itineraryId: string) {
    return this.take('seenPostBookingIntro', itineraryId, { seenPostBookingIntro: true });
  }

  userSeenOPSIntro(itineraryId: string) {
    return this.take('seenOPSIntro', itineraryId, { seenOpsIntro: true });
  }

  userCompletedFeedback(itineraryId: string) {
    return this.take('completedSOFeedback', itineraryId, { completedSOFeedback: true });
  }

  reset() {
    resetStore(this);
  }

  private take(step: Step, itineraryId: string, taken: object): Promise<boolean> {
    return request(this, {
      send: () => apiCall(withQuery(CONSTANT_feedbackInfo, { itineraryId }), taken, 'PATCH'),
      onDone: () => {
        this[step] = true;
      },
      onFailed: () => {
        this[step] = false;
      },
    });
  }
}

function rejectAfter<Result>(milliseconds: number, pending: Promise<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('No reply in time')), milliseconds);
    pending.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
