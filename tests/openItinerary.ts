import { screen } from '@testing-library/react-native';

import { openRoute } from './openRoute';
import { sandbox } from './sandboxFetch';

const ITINERARY_ID = 'kabir-saved-europe';

/** Opens one of Kabir's saved itineraries. Resolves to its record once the screen shows it. */
export async function openItinerary(itineraryId = ITINERARY_ID) {
  await openRoute('Itinerary', { as: 'kabir', params: { itineraryId } });
  await screen.findByText('Day wise plan');
  return savedItinerary(itineraryId);
}

/** The itinerary's record, as the back end has it at this moment. */
export function savedItinerary(itineraryId = ITINERARY_ID) {
  const { savedItineraries, people } = sandbox.world;
  return savedItineraries.detailsOf(savedItineraries.one(people.kabir, itineraryId));
}
