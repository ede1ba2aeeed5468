import { apiCall } from '#/foundation/api/apiCall';
import { requireData } from '#/foundation/api/requireData';
import { buildPath } from '#/foundation/constants/buildPath';
import { CONSTANT_getItineraryOwnerDetails } from '#/foundation/constants/endpoints';

import type { TripOwners } from './tripPhases';

/** The people who look after a trip. */
export async function fetchTripOwners(itineraryId: string): Promise<Partial<TripOwners>> {
  const path = buildPath(CONSTANT_getItineraryOwnerDetails, { itineraryId });
  return requireData(await apiCall<TripOwners>(path, {}, 'GET'));
}
