import { fromCostingDate } from '#/features/shared/itinerary/costing/costingDates';
import { fetchItineraryDetails } from '#/features/shared/itinerary/requests';
import { expectItinerary } from '#/features/shared/itinerary/state/applyItineraryReply';
import { requireData } from '#/foundation/api/requireData';
import { isDeepEqual } from '#/foundation/utils/isDeepEqual';
import type { CostingConfig, ItineraryDetail } from '#/stores/records/Itinerary';
import { rootStore } from '#/stores/rootStore';

import type { NotificationDetailsParams } from './NotificationDetailsParams';

export interface LoadedTrip {
  readonly record: ItineraryDetail;
  readonly displayCurrency?: string;
  /** What the trip was costed for when the page was opened. */
  readonly firstChoice?: CostingConfig;
  /** When the trip was costed since. */
  readonly costedDateMillis?: number;
}

export async function loadTrip(itineraryId: string, before?: LoadedTrip): Promise<LoadedTrip> {
  const reply = await fetchItineraryDetails(itineraryId);
  const record = expectItinerary(requireData(reply));
  const isCostedAnew = before && !record.itinerary.staleCost && !isDeepEqual(record, before.record);
  return {
    record,
    displayCurrency: reply.displayCurrency,
    firstChoice: before ? before.firstChoice : record.costingConfiguration,
    costedDateMillis: isCostedAnew ? Date.now() : before?.costedDateMillis,
  };
}

/** What the route's parameters tell of the trip, as far as it still holds. */
export function updateParams(
  params: NotificationDetailsParams,
  { record, firstChoice, costedDateMillis }: LoadedTrip,
): NotificationDetailsParams {
  const { departureDate, departureAirport } = record.costingConfiguration ?? {};
  if (departureDate === firstChoice?.departureDate && departureAirport === firstChoice?.departureAirport) {
    return costedDateMillis ? { ...params, costedDateMillis } : params;
  }
  const { itineraryId, title, image } = params;
  const { indianCities } = rootStore.citiesStore;
  return {
    itineraryId,
    title,
    image,
    costedDateMillis,
    departureDateMillis: departureDate ? Date.parse(fromCostingDate(departureDate)) : undefined,
    departureCity: indianCities.find(({ airportCode }) => airportCode === departureAirport)?.label,
  };
}
