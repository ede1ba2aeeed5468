import { apiCall } from '#/foundation/api/apiCall';
import { CONSTANT_getEmailOtp, CONSTANT_verifyEmail } from '#/foundation/constants/endpoints';

/** The reply to the request for a code. All of its fields, listed or not, go back with the typed code. */
export interface SentCode {
  status: string;
  statusMessage?: string;
}

interface TypedCode {
  email: string;
  otp: string;
  name?: string;
  countryPhoneCode?: string;
}

const NO_ADDRESS = { addressLine1: '', addressLine2: '', addressLine3: '', state: '', pincode: '' };

export const requestEmailCode = (userId: string | undefined, newEmail: string) =>
  apiCall<SentCode>(CONSTANT_getEmailOtp, { userId, newEmail });

export const verifyEmailCode = (sent: SentCode, typed: TypedCode) =>
  apiCall(CONSTANT_verifyEmail, { ...sent, ...NO_ADDRESS, ...typed });
