import type { CostedItem } from './CostedItem';

/** A way by car, bus, boat or ferry. Times such as "09:35". */
export interface CostedTransfer extends CostedItem {
  readonly entityType?: string;
  /** "CAR", "FERRY" or another. */
  readonly mode?: string;
  readonly type?: 'SHARED' | 'PRIVATE';
  /** "CAR", "BUS", "SHUTTLE", "BOAT", "FERRY" or another. */
  readonly vehicle?: string;
  readonly pickup?: string;
  readonly drop?: string;
  readonly departureTime?: string;
  readonly arrivalTime?: string;
  readonly duration?: string;
  readonly refundable?: boolean;
  readonly ticketType?: string;
  readonly passengers?: number;
  readonly numberOfVehicles?: number;
  readonly alternateAvailable?: boolean;
}

export interface RailSegment {
  readonly originStation: string;
  readonly destinationStation: string;
  readonly departure: string;
  readonly arrival: string;
  /** Such as "2024-03-05". */
  readonly departureDate: string;
  readonly duration: string;
  readonly carrierName: string;
  readonly reference: string;
  readonly cabinClass?: string;
  readonly comfortCategory?: string;
  readonly connectionTime?: string;
}

export interface CostedTrain extends CostedTransfer {
  readonly trainId: string;
  readonly trainCostingId: string;
  readonly fromCity: string;
  readonly toCity: string;
  readonly departureDateTimeMillis?: number;
  readonly stops?: number;
  readonly publishedCost?: number;
  readonly railEuropeSegments?: readonly RailSegment[];
}

/** `configKey` names the stops between which it is driven: "‹city id›_‹order›#‹city id›_‹order›". */
export interface CostedRentalCar extends CostedItem {
  /** Empty when the car is known by its `dbRef`. */
  readonly rcCostingId: string;
  readonly dbRef?: string;
  readonly vehicle: string;
  readonly type: string;
  /** Cities. */
  readonly pickup: string;
  readonly drop: string;
  readonly days?: number;
  /** In days. */
  readonly duration?: number;
  /** 00:00 UTC of the first day, which the next three spell out as 5, "Mar", "Tue". */
  readonly pDateMillis: number;
  readonly pickupDate: number;
  readonly pickupMonth: string;
  readonly pickupDayOfWeek: string;
  /** Places within the cities. */
  readonly pickupLocation?: string;
  readonly pickupTime?: string;
  readonly dropLocation?: string;
  readonly dropDate?: string;
  readonly dropTime?: string;
}
