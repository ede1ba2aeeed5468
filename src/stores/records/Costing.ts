import type { LeadSource } from '#/foundation/analytics/getLeadSource';

import type { GuestRoom } from './Hotel';
import type { CostingConfig } from './Itinerary';

/** The trip that is to be costed. */
export interface RequestedCostingConfig {
  /** Such as "05/Mar/2024". */
  readonly departureDate?: string;
  /** Codes; "$$$" for none. */
  readonly departureAirport?: string;
  readonly arrivalAirport?: string;
  readonly hotelGuestRoomConfigurations?: readonly GuestRoom[];
  /** "IN". */
  readonly nationality?: string;
  readonly nights?: number;
  readonly tripType?: CostingConfig['tripType'];
}

/** The body of a costing. Its last two fields are filled in on the way. */
export interface RecostRequest {
  readonly flightsBookedByUserAlready: boolean;
  readonly costingType: 'RECOST';
  readonly costingConfig: RequestedCostingConfig;
  readonly name?: string;
  itineraryId?: string;
  leadSource?: Partial<LeadSource> & { readonly prodType?: string };
}

/** What the trip planner knows of a trip to Dubai that is yet to be made. */
export interface DubaiCostingInfo {
  readonly costingData: Pick<RecostRequest, 'costingConfig' | 'leadSource' | 'flightsBookedByUserAlready'>;
  readonly creationData: {
    readonly region: string;
    readonly cities: readonly number[];
    readonly attractionIds?: readonly number[];
    readonly minDays?: number;
    readonly maxDays?: number;
    readonly preferredMonth?: string;
    readonly tripType?: string;
  };
}
