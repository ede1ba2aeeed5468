import { createFlow, type Flow } from '#/foundation/flow/createFlow';

import { getChangeActions } from './getChangeActions';
import { getCostingActions } from './getCostingActions';
import { itineraryIntialState, type ItineraryState } from './ItineraryState';

function getItineraryAction(flow: Flow<ItineraryState>) {
  const costing = getCostingActions(flow);
  return { ...costing, ...getChangeActions(flow, costing.confirmItinerary) };
}

export type ItineraryActions = ReturnType<typeof getItineraryAction>;

/** One visit of an itinerary, shared by all screens of its stack. */
export const itineraryFlow = createFlow('itinerary', itineraryIntialState, getItineraryAction);

export const { Provider: ItineraryProvider, useFlow: useItineraryContext } = itineraryFlow;
