import { apiCall } from '#/foundation/api/apiCall';
import { outsideCall } from '#/foundation/api/outsideCall';

import type { CardRequest } from './page/lastPage';

/** The content of an advertisement. */
interface PromoData {
  coverImage?: string;
  html?: string;
  /** The text of the button. */
  cta?: string;
}

/** Sends the request that a row of the explore page names for its cards. */
export const fetchCards = ({ apiUrl = '', httpMethod = 'GET', requestPayload }: CardRequest) =>
  apiCall(apiUrl, requestPayload, httpMethod);

export const fetchPromo = (address: string) => outsideCall<PromoData>(address);
