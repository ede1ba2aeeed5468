import type { Plan } from '#sandbox/world/itinerary/Plan';

import type { DealTerms } from './deals';

/** What suppliers answer when they are asked, by the items' references. */
export interface Findings {
  soldOut?: readonly string[];
  /** In rupees; negative for less. */
  priceChanges?: Record<string, number>;
}

/** What is going to happen to an itinerary, each of them once. */
export interface Surprises {
  costingFails?: boolean;
  atCosting?: Findings;
  atLivePrice?: Findings;
}

export interface Costing {
  /** How often it still answers that it is running. */
  pollsLeft: number;
  /** What holds once it is complete. */
  wanted: Pick<Plan, 'guests' | 'departureAirport' | 'flight' | 'tripType'> & { startsIn: number };
  outcome?: 'COMPLETE' | 'ERROR';
}

/** An itinerary that somebody has begun and not booked. */
export interface Draft {
  itineraryId: string;
  plan: Plan;
  /** Days from today. */
  startsIn: number;
  /** Days before today. */
  editedAgo: number;
  /** When its price goes stale; missing until it has been costed. */
  pricedUntil?: number;
  /** The latest costing. */
  costing?: Costing;
  surprises: Surprises;
  /** The id of the package or deal of which this is a copy. */
  campaignItineraryId?: string;
  deal?: DealTerms;
  /** Ids of the passengers, room by room, once they are saved. */
  rooms?: string[][];
}
