import { getPaxConfigText } from '#/features/shared/itinerary/getPaxConfigText';
import { countOf } from '#/foundation/utils/countOf';
import type { ItineraryDetail } from '#/stores/records/Itinerary';

export function summarizeTrip({ itinerary, costingConfiguration, cityById }: ItineraryDetail) {
  const { nights, allCityKeys = [] } = itinerary;
  const cities = allCityKeys.map((key) => cityById?.[key.split('_')[0] ?? '']?.cityName);
  return {
    nightText: nights ? countOf(nights, 'night') : '',
    paxText: getPaxConfigText(costingConfiguration?.hotelGuestRoomConfigurations),
    citiesText: cities.filter(Boolean).join(', '),
  };
}
