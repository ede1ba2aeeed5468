import type { PaxRoom } from '#/ui/kit/rooms/rooms';

/** Check-in and check-out, each as "YYYY-MM-DD". */
export interface StayPeriod {
  start: string;
  end: string;
}

export interface CityOption {
  readonly label: string;
  /** The city's id. */
  readonly value: number;
  readonly countryCode: string | null;
  /** Only Indian cities have an airport code. */
  readonly airportCode?: string;
}

/** What the wizard collects. */
export interface GCMState {
  /** A day as "YYYY-MM-DD", or a period when the date step asks for a range. */
  departureDate: string | StayPeriod | null;
  /** The city that the trip starts from. In a hotel search, the destination. */
  departureCity: CityOption | null;
  paxConfig: readonly PaxRoom[] | null;
}
