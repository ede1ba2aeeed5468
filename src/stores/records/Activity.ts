import type { CostedItem, Diff } from './CostedItem';

export interface TourGrade {
  readonly startSlot: 'MORNING' | 'NOON' | 'EVENING';
  readonly durationType: 'FULL' | 'HALF' | 'QUARTER';
  readonly duration: string;
  /** Such as "0930". */
  readonly departureTime?: string;
  /** "NOTRANSFER", "SHARED" or another. */
  readonly transferType?: string;
  readonly cost?: number;
  readonly diff?: Diff;
  /** HTML lists, in which every item ends with "</li>". */
  readonly inclusion?: string;
  readonly exclusion?: string;
}

/** An activity of the catalogue. */
export interface Activity {
  readonly activityId: string;
  readonly planningToolId: number;
  readonly title: string;
  readonly mainPhoto?: string;
  /** HTML, as is the long description. */
  readonly shortDesc?: string;
  readonly longDesc?: string;
  readonly latitude?: number;
  readonly longitude?: number;
  /** How often it was booked. */
  readonly bookings?: number;
  readonly refundable?: boolean;
  readonly privateTour?: boolean;
  readonly transferIncluded?: boolean;
  readonly recommended?: boolean;
  readonly highlight?: boolean;
  readonly kidFriendly?: boolean;
  readonly fastSelling?: boolean;
  readonly explored?: boolean;
  readonly free?: boolean;
  readonly startingPointDetails?: { readonly image: string };
  readonly selectedTourGrade?: TourGrade;
}

/** An activity on its day in an itinerary. What is done there stands in the catalogue. */
export interface CostedActivity extends CostedItem {
  /** The activity's key in the itinerary's catalogue: its `planningToolId`. */
  readonly activityId: string;
  readonly activityCostingId: string;
  readonly activityName: string;
  readonly cityText?: string;
  readonly cancelled?: boolean;
  readonly free?: boolean;
}
