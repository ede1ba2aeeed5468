import { buildSettings } from '#/platform/buildSettings';

import type { Clock } from './clock';
import type { Ids } from './createIds';

/** Opens every account. */
export const ONE_TIME_PASSWORD = '123456';

const VALID_MS = 10 * 60 * 1000;

interface Recipient {
  name?: string;
  email?: string;
  countryPhoneCode?: string;
  mobileNumber?: string;
}

export function createOneTimePasswords(clock: Clock, ids: Ids) {
  const sent: (Recipient & { id: string; sentAt: number })[] = [];

  return {
    send(recipient: Recipient) {
      const id = ids.next('otp');
      sent.push({ ...recipient, id, sentAt: clock.now() });
      return id;
    },

    /** To whom the password was sent, when it is the right one and still good. */
    check(typed: { id?: string; otp?: string; mobileNumber?: string }): Recipient | undefined {
      const isRight = typed.otp === ONE_TIME_PASSWORD || (typed.otp && typed.otp === buildSettings.testOtp);
      const message = sent.findLast((one) =>
        typed.id ? one.id === typed.id : !!typed.mobileNumber && one.mobileNumber === typed.mobileNumber,
      );
      return isRight && message && clock.now() - message.sentAt < VALID_MS ? message : undefined;
    },
  };
}
