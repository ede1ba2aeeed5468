/*
 * Holds the fixed choices for sorting and filtering places, each with its label and analytics
 * type.
 */
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';

const { type } = analyticsEvents.Places;

export interface PlaceOption {
  text: string;
  /** Sent with the analytics event. */
  eventType: string;
}

export type SortType = 'text' | 'nearby' | 'nearHotel';

/**
 * The place search compares with this object by identity, so the list below must hold this object
 * and not a copy. `as const` keeps the type as the literal 'text', which `SortType` demands.
 */
export const BY_RATING = { type: 'text', text: 'Ratings', eventType: type.ratings } as const;

export const SORT_OPTIONS: readonly (PlaceOption & { type: SortType })[] = [
  BY_RATING,
  { type: 'nearby', text: 'Distance from your current location', eventType: type.location },
  { type: 'nearHotel', text: 'Distance from your hotel', eventType: type.hotel },
];

export const ALL_RATINGS: PlaceOption & { stars: number } = {
  stars: 0,
  text: 'All Ratings',
  eventType: type.allStar,
};

/**
 * `stars` is the lowest rating that an option's text names, with 0 for no limit.
 */
export const FILTER_OPTIONS = [
  ALL_RATINGS,
  { stars: 3, text: 'Rated 3 stars and above', eventType: type.threeStar },
  { stars: 4, text: 'Rated 4 stars and above', eventType: type.fourStar },
  { stars: 5, text: 'Rated 5 stars', eventType: type.fiveStar },
];
