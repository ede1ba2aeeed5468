import type { LeadSource } from '#/foundation/analytics/getLeadSource';
import { apiCall } from '#/foundation/api/apiCall';
import type { ApiResponse } from '#/foundation/api/ApiResponse';
import { withQuery } from '#/foundation/constants/buildPath';
import {
  CONSTANT_otpLogin,
  CONSTANT_PreferredLanguages,
  CONSTANT_registerNewUser,
  CONSTANT_requestCallback,
  CONSTANT_requestOtp,
  CONSTANT_verifyMobileNumberV2,
  CONSTANT_verifyOtpLogin,
} from '#/foundation/constants/endpoints';

import type { LoginReply, PreferredLanguage } from './LoginContext';

interface PhoneRecipient {
  countryPhoneCode: string;
  mobileNumber: string;
  name?: string;
  leadSource?: LeadSource;
}

interface NewUser {
  userName: string;
  email?: string;
  countryPhoneCode?: string;
  mobileNumber?: string;
  leadSource: LeadSource;
}

/** A one-time password as it was typed, with the fields of the reply that announced it. */
interface TypedCode {
  otp: string;
  leadSource: LeadSource;
  [field: string]: unknown;
}

interface SessionToken {
  authToken?: string;
}

/** Has a one-time password sent to a phone. The reply's id is that of the password. */
export const sendSmsCode = (recipient: PhoneRecipient) =>
  apiCall<LoginReply & { id: string }>(CONSTANT_otpLogin, recipient);

/** Has a one-time password sent to an address. */
export const sendEmailCode = (email: string) =>
  apiCall<{ otpDetailsId?: string }>(CONSTANT_requestOtp, { email });

/** The status "USER_UNAVAILABLE" says that nobody has registered with this address. */
export const findUserByEmail = (email: string) =>
  apiCall<LoginReply>(withQuery(CONSTANT_verifyMobileNumberV2, { email }), {}, 'GET');

export const registerUser = (user: NewUser) => apiCall(CONSTANT_registerNewUser, user);

/** The status is "VERIFIED", or "VERIFICATION_FAILED" for a wrong one-time password. */
export const verifyCode = (code: TypedCode) => apiCall<SessionToken>(CONSTANT_verifyOtpLogin, code);

/** Asks for a call and signs the guest in. The status for a wrong one-time password is "VERIFICATION_FAILED". */
export const requestCallback = (
  request: TypedCode,
): Promise<ApiResponse<SessionToken> & { title?: string }> => apiCall(CONSTANT_requestCallback, request);

/** The languages in which the company's people can speak with the user. */
export const fetchPreferredLanguages = () =>
  apiCall<PreferredLanguage[]>(CONSTANT_PreferredLanguages, {}, 'GET');
