import type { DubaiCostingInfo, RequestedCostingConfig } from '#/stores/records/Costing';

/** Of the first four parameters, the first that is given decides what opens. */
export interface ItineraryParams {
  /** Costs the itinerary at once. Comes with the `itineraryId` that the trip planner has just made. */
  costingConfig?: RequestedCostingConfig;
  /** The trip planner's answers, of which an itinerary is made. */
  dubaiCostingInfo?: DubaiCostingInfo;
  /** The id of one of the user's itineraries. */
  itineraryId?: string;
  /** The slug of a package. */
  slug?: string;
  /** The screen that the user came from. */
  itinerarySource?: string;
}

/**
 * Whether the parameters name an itinerary. Without one, they only lead back to the itinerary that is open.
 */
export const namesItinerary = ({ dubaiCostingInfo, itineraryId, slug }: ItineraryParams = {}) =>
  Boolean(dubaiCostingInfo || itineraryId || slug);
