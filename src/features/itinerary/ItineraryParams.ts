import type { DubaiCostingInfo, RequestedCostingConfig } from '#/stores/records/Costing';

/** Of the first four, the first that is given decides what opens. */
export interface ItineraryParams {
  /** With the `itineraryId` that the trip planner has just made: costs it at once. */
  costingConfig?: RequestedCostingConfig;
  /** Makes an itinerary of the trip planner's answers. */
  dubaiCostingInfo?: DubaiCostingInfo;
  /** One of the user's itineraries. */
  itineraryId?: string;
  /** A package. */
  slug?: string;
  /** The screen that the user came from. */
  itinerarySource?: string;
}

/** Otherwise whoever navigates only wants back to the itinerary that is open. */
export const namesItinerary = ({ dubaiCostingInfo, itineraryId, slug }: ItineraryParams = {}) =>
  Boolean(dubaiCostingInfo || itineraryId || slug);
