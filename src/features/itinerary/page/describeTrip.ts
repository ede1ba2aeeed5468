import { getRouteCities } from '#/features/shared/itinerary/getRouteCities';
import { countOf } from '#/foundation/utils/countOf';
import { readTexts } from '#/foundation/utils/readTexts';
import type { ItineraryDetail } from '#/stores/records/Itinerary';

/** The texts and pictures that sum an itinerary up. */
export function describeTrip(trip: ItineraryDetail) {
  const { nights, specialTitle } = trip.itinerary;
  const cities = getRouteCities(trip);
  const named = cities.length > 3 ? cities.slice(0, 2) : cities;

  const nightText = nights ? countOf(nights, 'night') : '';
  const citiesText = named.map(({ cityName }) => cityName).join(', ');
  return {
    title: specialTitle || `${nightText} to ${citiesText}`,
    nightText,
    citiesText,
    remainingCities: cities.length > named.length ? ` +${cities.length - named.length} cities ` : '',
    // Without duplicates, because a route may lead through a city twice.
    bannerImages: [...new Set(cities.flatMap(({ image, images }) => readTexts([image, images].flat())))],
  };
}
