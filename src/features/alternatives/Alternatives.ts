import type { FlightChange } from '#/features/shared/itinerary/changes';
import type { Diff } from '#/stores/records/CostedItem';
import type { CostedFlight } from '#/stores/records/Flight';
import type { CostedHotel } from '#/stores/records/Hotel';
import type { AlternateHotelFilters } from '#/stores/records/HotelSearch';
import type { CostedTrain } from '#/stores/records/Transfer';

/** The stay for which other hotels are wanted. */
export interface HotelStay {
  configKey: string;
  checkInDate: string;
  checkOutDate: string;
  hotelCostingKey: string;
  cityId: number;
  itineraryId: string;
}

export interface HotelAlternatives {
  readonly hotelCostingVOList?: readonly CostedHotel[];
  readonly alternateHotelFilters?: AlternateHotelFilters;
}

export type ReplacedFlight = Pick<FlightChange, 'itineraryId' | 'configKey' | 'costingId' | 'cacheRefKey'>;

export interface ComboFlightCosting {
  /** Only the first of these is shown and taken. */
  readonly flightCostingsList?: readonly CostedFlight[];
  readonly refundable?: boolean;
  readonly cost: number;
  readonly diff?: Diff;
  /** For each trip, texts that begin with a time of departure such as "09:35". */
  readonly tripTimingsList?: readonly (readonly string[])[];
}

export interface FlightAlternatives {
  readonly comboFlightCostings?: readonly ComboFlightCosting[];
}

/** One page of the trains that can be taken on a day. */
export interface TrainAlternatives {
  readonly alternates?: readonly CostedTrain[];
  /** Whether there is a page before it, and one after it. */
  readonly earlier?: boolean;
  readonly later?: boolean;
}
