/*
 * Fetches what the introductions to a booked trip show: the account owner from the back end, and
 * lists of slides or cards from the static server. Failures of either are caught in
 * `tripIntroductions`, which has a fallback for both.
 */
import { apiCall } from '#/foundation/api/apiCall';
import { outsideCall } from '#/foundation/api/outsideCall';
import { requireData } from '#/foundation/api/requireData';
import { CONSTANT_awsJsonServer } from '#/foundation/config/envConfig';
import { withQuery } from '#/foundation/constants/buildPath';
import { CONSTANT_feedbackInfo } from '#/foundation/constants/endpoints';

interface AccountOwner {
  ownerName: string;
  imageUrl: string;
}

export const fetchAccountOwner = (itineraryId: string) =>
  apiCall<AccountOwner>(
    withQuery(CONSTANT_feedbackInfo, { itineraryId, type: 'ACCOUNT_OWNER' }),
    {},
    'GET',
  ).then(requireData);

/** A list from the static server. */
export const fetchStaticList = <Entry>(path: string) =>
  outsideCall<Entry[]>(`${CONSTANT_awsJsonServer}${path}`);
