/*
 * Lets a screen recost an itinerary by its id, with `useCosting` supplying the busy flag and the
 * signal that cancels.
 */
import type { RecostRequest } from '#/stores/records/Costing';

import { updateCost } from './updateCost';
import { useCosting } from './useCosting';

export function useItineraryCost() {
  const [isCosting, run] = useCosting();

  const updateItineraryCost = (itineraryId: string, request: RecostRequest) =>
    run((signal) => updateCost(itineraryId, request, signal));

  return { isCosting, updateItineraryCost };
}
