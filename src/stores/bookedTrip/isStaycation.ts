/*
 * Tells by region code and trip version whether a trip is a staycation; a missing itinerary gives
 * false.
 */
import { STAYCATION_VERSION } from '#/foundation/constants/appConstants';
import type { ItineraryDetail } from '#/stores/records/Itinerary';

/** A resort deal at home. */
export function isStaycation({ itinerary, version }: Partial<ItineraryDetail>): boolean {
  return itinerary?.regionCode === 'ind' && version === STAYCATION_VERSION;
}
