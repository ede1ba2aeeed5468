import type { Destination } from './Destination';

/** A region of the home country. */
export interface DomesticRegion {
  readonly regionCode: string;
  readonly regionname: string;
  readonly mobileImage: string;
}

export type ProfileDestination = DomesticRegion | Destination;

/** What the questions about travelling offer to choose from. */
export interface TravelProfileOptions {
  readonly maritalStatus?: {
    readonly values?: readonly string[];
    readonly travellingWith?: readonly string[];
  };
  readonly tripIntensity?: readonly string[];
  readonly budgetRange?: readonly string[];
}

/** The answers so far. */
export interface TravelProfile {
  readonly firstTimeTraveller?: boolean;
  /** The ids of countries. */
  readonly wishlistCountries?: readonly number[];
  readonly travelledCountries?: readonly number[];
  /** The codes of domestic regions. */
  readonly regionCode?: readonly string[];
  readonly maritalStatus?: string;
  readonly travellingWith?: readonly string[];
  readonly tripIntensity?: string;
  readonly tripBudget?: string;
}
