import { apiCall } from '#/foundation/api/apiCall';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import { outsideCall } from '#/foundation/api/outsideCall';
import { withQuery } from '#/foundation/constants/buildPath';
import { CONSTANT_retrieveGlobalData } from '#/foundation/constants/endpoints';
import { readRecords } from '#/foundation/utils/readRecords';
import { getAppVersion, getPlatformName } from '#/platform/device/deviceFacts';

import type { CardRequest } from './page/lastPage';
import type { PageWidget } from './page/PageWidget';

/** The content of an advertisement. */
interface PromoData {
  coverImage?: string;
  html?: string;
  /** The text of the button. */
  cta?: string;
}

/** The path of a page as the back end lays it out for this app: the explore home, unless another is named. */
export const pagePath = (pageName?: string) =>
  withQuery(CONSTANT_retrieveGlobalData, {
    pageName: pageName || 'mobile_explore',
    version: getAppVersion(),
    os: getPlatformName(),
  });

export async function fetchPage(pageName?: string): Promise<readonly PageWidget[]> {
  const reply = await apiCall<readonly { value?: readonly PageWidget[] }[]>(pagePath(pageName), {}, 'GET');
  return readRecords(expectSuccess(reply).data?.[0]?.value);
}

/** Sends the request that a row of the explore page names for its cards. */
export const fetchCards = ({ apiUrl = '', httpMethod = 'GET', requestPayload }: CardRequest) =>
  apiCall(apiUrl, requestPayload, httpMethod);

export const fetchPromo = (address: string) => outsideCall<PromoData>(address);
