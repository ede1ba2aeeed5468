import { apiCall } from '#/foundation/api/apiCall';
import { CONSTANT_getPackagesDetails } from '#/foundation/constants/endpoints';

import type { Listing, ListingFilterState, ListingRequest } from './Listing';

/** A refusal resolves too: it is how the back end says that it has no such packages. */
export function fetchListing(
  { slug, apiUrl }: { slug: string; apiUrl?: string },
  { budgets, durations, hotelRatings }: ListingFilterState,
  abortHandle: AbortController,
) {
  const chosen = Object.entries({ budgets, durations, hotelRatings }).filter(
    ([, values]) => values.length > 0,
  );
  const body: ListingRequest = { key: slug, limit: 50, ...Object.fromEntries(chosen) };
  return apiCall<Listing>(apiUrl || CONSTANT_getPackagesDetails, body, 'POST', { abortHandle });
}
