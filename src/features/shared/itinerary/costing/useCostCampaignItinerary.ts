import { useState } from 'react';

import type { RecostRequest } from '#/stores/records/Costing';

import { costItinerary, type CostItineraryOptions } from './costItinerary';
import { useCosting } from './useCosting';

/** Costs a package. `itineraryId` is the user's copy of it, and empty until a costing has succeeded. */
export function useCostCampaignItinerary() {
  const [itineraryId, setItineraryId] = useState('');
  const [isCosting, run] = useCosting();

  const costCampaignItinerary = (
    campaignItineraryId: string,
    request: RecostRequest,
    onAssigned?: CostItineraryOptions['onAssigned'],
  ) =>
    run((signal) => costItinerary(campaignItineraryId, request, { onAssigned, signal }).then(setItineraryId));

  return { itineraryId, isCosting, costCampaignItinerary };
}
