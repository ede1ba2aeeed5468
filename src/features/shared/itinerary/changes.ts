interface LineItemChange {
  itineraryId: string;
  /** Of the item that is changed. */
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
  /** "REPLACE" unless given. */
  type?: 'ADD' | 'REMOVE' | 'REPLACE';
}

export interface FlightChange extends LineItemChange {
  /** Of the flight that is replaced. The fields below are the new one's. */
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
  /** City ids along the route, and the nights in each. */
  cities: readonly number[];
  nights: readonly number[];
}

export interface InterCityTransferChange {
  itineraryId: string;
  modes: readonly string[];
  /** City keys, despite their names. */
  fromCityId: string;
  toCityId: string;
}
