interface LineItemChange {
  itineraryId: string;
  /** The key of the item that is changed. */
  configKey: string;
}

export interface HotelChange extends LineItemChange {
  planningToolId: number;
  roomIdentifierList: readonly string[];
}

export interface RoomChange extends LineItemChange {
  hotelPlanningToolId: number;
  currentIdentifier: string;
  offline: boolean;
  roomQuery: null;
  newIdentifier: string;
  selectedMealCode?: string;
  selectedRoomTypeCode?: string;
}

export interface ActivitySlotRequest {
  itineraryId: string;
  newActivityId: number;
  slotIdentifier?: string;
  activityWithTransfer: boolean;
  modifyType: 'ADD' | 'CHANGE' | 'Remove';
  fromCityId?: number;
  toCityId?: number;
  cancelled: boolean;
}

export interface ActivityChange {
  request: ActivitySlotRequest;
  /** Defaults to "REPLACE". */
  type?: 'ADD' | 'REMOVE' | 'REPLACE';
}

export interface FlightChange extends LineItemChange {
  /** The costing of the flight that is replaced. The fields below belong to the new flight. */
  costingId: string;
  cacheRefKey?: readonly string[];
  selectedFlightIdentifier: string;
  tripIdentifiers: readonly string[];
  validatingAirline?: string;
  flightSearchQueries?: unknown;
  sourceProvider?: string;
  flightClass?: string;
}

/** Switches a ride from shared to private, or back. */
export type TransferChange = LineItemChange;

export interface TrainChange extends LineItemChange {
  identifier: string;
  trainCostingId: string;
}

export interface VisaChange {
  itineraryId: string;
  visaKey: string;
  include?: boolean;
}

export interface InsuranceChange {
  request: LineItemChange & { planId?: string; include: boolean };
  isChange?: boolean;
  isDelete?: boolean;
}

export interface RouteChange {
  itineraryId: string;
  /** The ids of the cities along the route. `nights` has the nights in each. */
  cities: readonly number[];
  nights: readonly number[];
}

export interface InterCityTransferChange {
  itineraryId: string;
  modes: readonly string[];
  /** The keys of the two cities, despite the names. */
  fromCityId: string;
  toCityId: string;
}
