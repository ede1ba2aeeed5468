import { readTexts } from '#/foundation/utils/readTexts';
import type { ItineraryDetail } from '#/stores/records/Itinerary';

/** The cities in the order of the route, which may lead through a city twice. */
export const getRouteCities = ({ itinerary: { allCityKeys }, cityById }: ItineraryDetail) =>
  readTexts(allCityKeys).flatMap((key) => cityById?.[key.split('_')[0] ?? ''] ?? []);
