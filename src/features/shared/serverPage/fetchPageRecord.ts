/*
 * Asks the global data endpoint for a named page, sending the app version and platform name along
 * in the query, and resolves to the first record of the list that comes back.
 */
import { apiCall } from '#/foundation/api/apiCall';
import { requireData } from '#/foundation/api/requireData';
import { withQuery } from '#/foundation/constants/buildPath';
import { CONSTANT_retrieveGlobalData } from '#/foundation/constants/endpoints';
import { getAppVersion, getPlatformName } from '#/platform/device/deviceFacts';

/** The first record of a page, which may have none. */
export async function fetchPageRecord<Fields extends object>(pageName: string) {
  const path = withQuery(CONSTANT_retrieveGlobalData, {
    pageName,
    version: getAppVersion(),
    os: getPlatformName(),
  });
  const records = await apiCall<({ _id?: string } & Fields)[]>(path, {}, 'GET').then(requireData);
  // An empty list gives `undefined` here instead of an error, so callers have to handle a missing
  // record.
  return records.at(0);
}
