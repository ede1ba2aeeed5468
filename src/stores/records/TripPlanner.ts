import type { GuestRoom } from './Hotel';

export interface PdgMonth {
  /** "January" */
  readonly month: string;
  /** "OUR_PICK", "PEAK_SEASON" … */
  readonly season?: string;
  /** Glyph of the weather. */
  readonly climate?: string;
  readonly minTemp?: number;
  readonly maxTemp?: number;
}

export interface PdgDuration {
  readonly minDays: number;
  readonly maxDays: number;
  readonly recommended?: boolean;
}

/** When and for how long to go to a region. */
export interface PdgRegionDetails {
  readonly weatherInfo?: readonly PdgMonth[];
  readonly durationInfo?: readonly PdgDuration[];
  readonly visaProcessingDays?: number;
}

/** A city that a trip may lead to. */
export interface PdgCityOption {
  readonly id: number;
  readonly name: string;
  readonly image?: string;
  readonly country?: string;
  /** "High", "Medium" or another. */
  readonly budget?: string;
  readonly text?: string;
  readonly idealNights: number;
  readonly cityImages?: readonly string[];
}

export interface PdgTopCities {
  readonly options: readonly PdgCityOption[];
  /** What the chosen cities leave of the chosen duration; negative when they take more. */
  readonly remainingMinDays?: number;
  readonly remainingMaxDays?: number;
}

export interface PdgActivity {
  readonly attractionId: number;
  readonly name: string;
  readonly bgImage?: string;
  readonly desc?: string;
}

export interface PdgSelectedCity {
  readonly id: number;
  readonly name: string;
  readonly idealNights: number;
  readonly image?: string;
  readonly images?: readonly string[];
}

/** The answers, as the back end makes an itinerary of them. */
export interface PdgSelectedValue {
  readonly minDays?: number;
  readonly maxDays?: number;
  /** "March" or, with a date of departure, "MARCH". */
  readonly preferredMonth?: string;
  /** Ids in the order in which the cities were chosen. */
  readonly allCityKeys: readonly number[];
  readonly cities: Readonly<Record<string, PdgSelectedCity>>;
  readonly buildQlmItinerary: boolean;
  readonly themeIds: readonly string[];
  readonly interests: readonly number[];
  readonly region: string;
  readonly comboId: null;
  /** The ids of activities in Dubai. */
  readonly attractionIds?: readonly number[];
}

export interface PdgCostingConfig {
  /** "2024-03-05" */
  readonly departureDate: string;
  /** Code; "$$$" for none. */
  readonly departureAirport: string;
  readonly departureCity?: string;
  readonly arrivalAirport: string;
  readonly hotelGuestRoomConfigurations: readonly GuestRoom[];
  readonly travelType: 'COUPLE' | 'FAMILY' | 'FRIENDS' | 'SOLO' | '';
  /** "IN"; missing while no market is known. */
  readonly nationality?: string;
}
