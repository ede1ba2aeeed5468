import type { CostedItem } from './CostedItem';

/** One take-off and landing. Days such as "2024-03-05", times such as "09:35:00". */
export interface FlightLeg {
  readonly carrierCode: string;
  readonly carrierName: string;
  readonly flightNumber: string;
  readonly flyTime: string;
  /** "0h" for none. */
  readonly layoverTime: string;
  /** Such as "25 KG". */
  readonly freeCheckInBaggage?: string;
  readonly departureCity: string;
  readonly departureAirportCode: string;
  readonly departureAirportName: string;
  readonly departureDate: string;
  readonly departureTime: string;
  readonly departureDayOfWeek: string;
  readonly depDateOfMonth: number;
  readonly depMonth: string;
  readonly arrivalCity: string;
  readonly arrivalAirportCode: string;
  readonly arrivalAirportName: string;
  readonly arrivalDate: string;
  readonly arrivalTime: string;
  readonly arrivalDayOfWeek: string;
  readonly arrDateOfMonth: number;
  readonly arrMonth: string;
}

/** The way from one city to another, with or without a change of planes. */
export interface FlightTrip {
  readonly routes: readonly FlightLeg[];
  readonly flyTime: string;
  readonly mon: string;
  readonly day: number;
  readonly dayOfWeek: string;
  readonly year: number;
  readonly landMon: string;
  readonly landDay: number;
  readonly changesStayStartDate?: boolean;
}

export interface Flight {
  readonly identifier: string;
  readonly costingId: string;
  readonly dbFlightId: string;
  readonly airlineCode: string;
  readonly airlineName: string;
  /** Keys of `trips` in their order, such as "BOM_DXB". */
  readonly allTrips: readonly string[];
  readonly trips: Readonly<Record<string, FlightTrip>>;
  readonly refundable?: boolean;
  readonly flightClass?: string;
  readonly freeCabinBaggage?: string;
  readonly freeCheckInBaggage?: string;
  readonly validatingAirline?: string;
  /** Goes back to the back end as it came. */
  readonly flightSearchQueries?: unknown;
  readonly sourceProvider?: string;
  readonly ourSourceProvider?: string;
  readonly offline?: boolean;
  readonly totalDuration?: string;
  readonly alternates?: { readonly referenceKeys: readonly string[] };
  readonly excessBaggageInfo?: {
    readonly available: boolean;
    readonly excessBaggages: readonly {
      readonly origin: string;
      readonly destination: string;
      /** In kilograms. */
      readonly baggageOptions: readonly { readonly selected: boolean; readonly weight: number }[];
    }[];
  };
  readonly errorDetail?: {
    readonly flightErrorDetails: readonly {
      readonly departureCityName: string;
      readonly arrivalCityName: string;
    }[];
  };
}

export interface CostedFlight extends Flight, CostedItem {}

/** A journey from its first take-off to its last landing, with its times ready to be shown. */
export interface FlightSummary {
  readonly carrierCode: string;
  readonly carrierName: string;
  readonly flightNumber: string;
  readonly flyTime: string;
  readonly stops: number;
  readonly departureCity: string;
  readonly departureAirportCode: string;
  readonly departureTime: string;
  readonly arrivalCity: string;
  readonly arrivalAirportCode: string;
  readonly arrivalTime: string;
  readonly refundable?: boolean;
}
