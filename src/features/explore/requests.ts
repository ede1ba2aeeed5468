import { apiCall } from '#/foundation/api/apiCall';
import { outsideCall } from '#/foundation/api/outsideCall';

import type { CardRequest } from './page/lastPage';

/** A page of advertisement. */
interface PromoData {
  coverImage?: string;
  html?: string;
  /** On the button. */
  cta?: string;
}

/** A row of the explore page names the request that brings its cards. */
export const fetchCards = ({ apiUrl = '', httpMethod = 'GET', requestPayload }: CardRequest) =>
  apiCall(apiUrl, requestPayload, httpMethod);

export const fetchPromo = (address: string) => outsideCall<PromoData>(address);
