import type { ApiResponse } from '#/foundation/api/ApiResponse';
import { requireData } from '#/foundation/api/requireData';
import type { ItineraryDetail } from '#/stores/records/Itinerary';

/** As `requireData`, and throws too for a record without its `itinerary`. */
export function requireItinerary(reply: ApiResponse<ItineraryDetail>): ItineraryDetail {
  const record = requireData(reply);
  if (!record.itinerary) throw new Error('The reply holds no itinerary');
  return record;
}
