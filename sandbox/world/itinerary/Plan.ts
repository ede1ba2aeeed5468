import type { CostingStatus } from '#/stores/records/CostedItem';
import type { GuestRoom } from '#/stores/records/Hotel';
import type { CostingConfig, TransferMode } from '#/stores/records/Itinerary';
import type { RoomChoice } from '#sandbox/world/catalogue/hotels';

/** An activity of the catalogue by its slug, or what one may do on one's own. */
type DayItem = string | { leisure: string };

/** How the travellers come from the stop before. */
interface ReachedBy {
  mode: TransferMode;
  /** Slug of an activity on the way. */
  onTheWay?: string;
  /** The index of the train in `trainDepartures`. */
  departure?: number;
  /** Id of the flight line. */
  flight?: string;
}

export interface Stop {
  cityId: number;
  nights: number;
  /** The hotel's slug in the catalogue. */
  hotel: string;
  /** In the order of the guests' rooms. The simplest room where nothing is chosen. */
  rooms?: RoomChoice[];
  /** Missing for the first stop. */
  reachedBy?: ReachedBy;
  /** The plans from the day of arrival on. There is one day for each night; the last stop has one more. */
  days: DayItem[][];
}

interface BoatTrip {
  /** Number of the day, from 1. */
  day: number;
  from: string;
  to: string;
  km: number;
}

interface Pass {
  name: string;
  /** "SWISS_PASS" or another. */
  type: string;
  day: number;
  cost: number;
  inclusions: string[];
}

/** Something that the agent has added by hand. */
export interface Extra {
  id: string;
  title: string;
  cost: number;
  kind: 'CRUISE' | 'VISA' | 'ACTIVITY' | 'OTHER';
  day: number;
}

/**
 * What a traveller has chosen. Days, items and prices of an itinerary follow from it, so a change is made here
 * and nowhere else.
 */
export interface Plan {
  /** "DEAL" a resort deal or staycation, "OTA" a hotel only, "SPEEDBOAT" an island resort, "HOLIDAY" all others. */
  version: 'HOLIDAY' | 'DEAL' | 'OTA' | 'SPEEDBOAT';
  title: string;
  tripType: CostingConfig['tripType'];
  /** Who sleeps in which room. */
  guests: GuestRoom[];
  /** Code, or "$$$" for none. */
  departureAirport: string;
  /** Id of the flight line; missing when the travellers see to it themselves. */
  flight?: string;
  /** The kind of ride between the airport and the first and last hotel. */
  airportTransfers?: 'PRIVATE' | 'SHARED';
  /** Rides by car that the traveller has made private or shared, keyed by reference. */
  rideTypes?: Record<string, 'PRIVATE' | 'SHARED'>;
  stops: Stop[];
  /** Ids of the countries for which the visa is applied for. */
  visas?: number[];
  /** The id of the insurance plan. */
  insurance?: string;
  boatTrips?: BoatTrip[];
  passes?: Pass[];
  extras?: Extra[];
  coupon?: number;
  coins?: number;
  /** The status of items that aren't simply booked, keyed by reference. */
  statuses?: Record<string, CostingStatus>;
  /** By how many rupees a supplier's price differs from the catalogue's, keyed by reference. */
  priceChanges?: Record<string, number>;
}
