/*
 * Describes what a listing request sends and what its reply holds. Every field of the reply is
 * optional, down to the single review, so code that reads it has to cope with absent texts, lists
 * and numbers.
 */
import type { PackageCard } from '#/stores/records/PackageCard';
import type { Faq } from '#/ui/common/faq/FaqItem';

export interface CampaignDetails {
  readonly name?: string;
  readonly bannerText?: string;
  readonly idealDuration?: string;
  readonly bestTimeToVisit?: string;
  readonly faqDetails?: readonly Faq[];
  readonly region?: string;
}

export interface TestimonialRecord {
  readonly profileImage?: string;
  readonly fName?: string;
  readonly star?: number;
  readonly shortReview?: string;
}

/** The packages of a destination or a theme. */
export interface Listing {
  readonly campaignDetails?: CampaignDetails;
  readonly filteredItineraries?: readonly PackageCard[];
  readonly testimonials?: readonly TestimonialRecord[];
}

export type FilterKey = 'budgets' | 'durations' | 'hotelRatings';

/** Each value is a range such as "50000_75000": rupees, days or stars. */
export type ListingFilterState = Readonly<Record<FilterKey, readonly string[]>>;

/**
 * A filter without a choice can be left out: the tests expect an unfiltered request to carry the
 * key and the limit alone.
 */
export interface ListingRequest extends Partial<ListingFilterState> {
  readonly key: string;
  readonly limit?: number;
}
