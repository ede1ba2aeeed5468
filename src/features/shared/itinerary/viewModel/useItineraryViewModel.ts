import { useState } from 'react';

import type { ItineraryDetail } from '#/stores/records/Itinerary';

import { ItineraryViewModel } from './ItineraryViewModel';

type WithoutRecord = Pick<ItineraryViewModel, 'updateItinerary'> & { isItineraryLoaded?: undefined };

/**
 * A screen's own itinerary, for an `observer` to read. Until it has a record, it only has `updateItinerary`.
 */
export function useItineraryViewModel(
  initial?: Partial<ItineraryDetail>,
): ItineraryViewModel | WithoutRecord {
  const [model] = useState(() => new ItineraryViewModel(initial));
  return model._selectedItinerary ? model : { updateItinerary: model.updateItinerary };
}
