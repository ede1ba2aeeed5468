import { apiCall } from '#/foundation/api/apiCall';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import { requireData } from '#/foundation/api/requireData';
import { withQuery } from '#/foundation/constants/buildPath';
import {
  CONSTANT_registerNewUser,
  CONSTANT_retrieveGlobalData,
  CONSTANT_verifyMobileNumberV2,
} from '#/foundation/constants/endpoints';
import { getAppVersion, getPlatformName } from '#/platform/device/deviceFacts';

import type { Contact } from './Contact';

/** Loads the first record of a page, if it has any. */
export async function fetchPageRecord<Fields extends object>(pageName: string) {
  const path = withQuery(CONSTANT_retrieveGlobalData, {
    pageName,
    version: getAppVersion(),
    os: getPlatformName(),
  });
  const records = await apiCall<({ _id?: string } & Fields)[]>(path, {}, 'GET').then(requireData);
  return records.at(0);
}

/** Adds one entry to the list that the back end keeps behind a page. Rejects unless it was accepted. */
export function appendEntry(page: string, recordId: string | undefined, entry: object) {
  const path = withQuery(CONSTANT_retrieveGlobalData, { pageName: page });
  return apiCall(path, [{ page, key: page, locale: 'in', _id: recordId, value: [entry] }]).then(
    expectSuccess,
  );
}

/** Resolves to the reply's status: "SUCCESS", "EMAIL_EXISTS", "MOBILE_EXISTS" or another. */
export async function signUp(
  { name, email, countryCode, phoneNumber }: Contact,
  leadSource: object,
): Promise<string> {
  const account = {
    userName: name.trim(),
    email,
    countryPhoneCode: countryCode,
    mobileNumber: phoneNumber,
    leadSource,
  };
  return (await apiCall(CONSTANT_registerNewUser, account)).status;
}

export async function isExistingUser(
  { name, email, countryCode, phoneNumber }: Contact,
  by: 'email' | 'phone',
) {
  const query =
    by === 'email' ? { userName: name, email } : { countryPhoneCode: countryCode, mobileNumber: phoneNumber };
  const { status } = await apiCall(withQuery(CONSTANT_verifyMobileNumberV2, query), {}, 'GET');
  return status === 'SUCCESS';
}
