import { useEffect } from 'react';

import type { WantedHotel } from '#/features/stays/state/getOTAHotelAction';
import { useOTAHotelContext } from '#/features/stays/state/stayFlow';
import { useLoad } from '#/foundation/api/useLoad';
import { logError } from '#/foundation/logging/logError';

/**
 * Loads the stay of an itinerary, or a hotel that is only named by its parameters. A hotel from a list needs
 * neither.
 */
export function useStayLoad({
  itineraryId,
  slug,
  planningToolId,
  cityId,
}: WantedHotel & { itineraryId?: string }) {
  const [{ itineraryDetail }, { getItinerary, getHotelData }] = useOTAHotelContext();

  const createdId = itineraryId ? undefined : itineraryDetail?.itinerary.itineraryId;
  useEffect(() => {
    if (createdId) getItinerary(createdId).catch(logError);
  }, [createdId, getItinerary]);

  return useLoad(
    () => (itineraryId ? getItinerary(itineraryId) : getHotelData({ slug, planningToolId, cityId })),
    [itineraryId, slug, planningToolId],
    { enabled: Boolean(itineraryId || slug || planningToolId) },
  );
}
