import { useEffect, useState } from 'react';

import { apiCall } from '#/foundation/api/apiCall';
import { buildPath } from '#/foundation/constants/buildPath';
import { CONSTANT_getItineraryOwnerDetails } from '#/foundation/constants/endpoints';
import { logError } from '#/foundation/logging/logError';

import type { TripOwners } from './tripPhases';

/** The people who look after a trip. `owners` is missing as long as the back end hasn't told. */
export function useTripOwners(itineraryId: string) {
  const [state, setState] = useState<{ itineraryId: string; owners?: Partial<TripOwners> }>();

  useEffect(() => {
    if (!itineraryId) return;
    let isWanted = true;
    const path = buildPath(CONSTANT_getItineraryOwnerDetails, { itineraryId });
    apiCall<TripOwners>(path, {}, 'GET').then(({ status, data }) => {
      if (isWanted && status === 'SUCCESS') setState({ itineraryId, owners: data });
    }, logError);
    return () => {
      isWanted = false;
    };
  }, [itineraryId]);

  const isLoading = state?.itineraryId !== itineraryId;
  return { isLoading, owners: isLoading ? undefined : state.owners };
}
