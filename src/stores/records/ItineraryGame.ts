import type { Activity } from './Activity';
import type { FlightSummary } from './Flight';
import type { Hotel } from './Hotel';
import type { PdgCityOption, PdgDuration, PdgMonth, PdgSelectedCity } from './TripPlanner';

export interface ScoredMonth extends PdgMonth {
  readonly score: number;
}

export interface ScoredDuration extends PdgDuration {
  readonly score: number;
}

export type Scores = Readonly<Record<string, number>>;

export interface RegionCities {
  readonly cityDetails: readonly (PdgCityOption & { readonly planningToolId?: number })[];
  /** Exponents, keyed by city. */
  readonly cityScore: Scores;
  /** Keyed by city and number of nights. */
  readonly cityNightScores: Readonly<Record<string, Scores>>;
  /** Keyed by the city's place along the route, from 1. */
  readonly cityIndexWeightScores: Scores;
}

export interface GameSelection {
  readonly preferredMonth: Partial<ScoredMonth>;
  readonly duration: { readonly minDays?: number; readonly maxDays?: number };
  readonly cities: Readonly<Record<string, PdgSelectedCity>>;
  /** Ids along the route. */
  readonly allCityKeys: readonly number[];
}

/** A part of a day, with the activity that begins in it, if any does. */
export interface GameSlot extends Partial<Activity> {
  readonly cityId: number;
  readonly slotType: 'Morning' | 'Noon' | 'Evening';
  /** Within the city, from 1. */
  readonly dayNumber: number;
}

export interface GameHotel extends Hotel {
  readonly amenitiesList?: readonly string[];
}

export interface GameCityPlan {
  /** Three slots a day. */
  readonly daysWiseActivity?: readonly (readonly GameSlot[])[];
  /** Keyed by `planningToolId`. */
  readonly activities?: Readonly<Record<string, Activity>>;
  /** Its `roomsInHotel` are only the chosen rooms. */
  readonly hotel?: GameHotel;
}

/** Two city ids, such as "31-30". A city's own one is the way between its hotel and its station or airport. */
export type TransferKey = `${number}-${number}`;

export interface GameTransfer {
  /** "CAR", "TRAIN", "FLIGHTS", "WALK" or another. */
  readonly mode: string;
  readonly duration?: string;
  readonly pickup?: string;
  readonly drop?: string;
  /** One must get to and from the station or airport, too. */
  readonly shouldIncludeIntraTransfer?: boolean;
  /** What there is to choose from: one list, named after its kind. */
  readonly options?: {
    readonly cabs?: readonly GameCab[];
    readonly trains?: readonly GameTrain[];
    readonly flights?: readonly GameFlight[];
  };
  /** The chosen option, or the mode of a transfer without any. */
  readonly selectedPlanningToolId?: string;
}

export interface GameCab {
  readonly planningToolId: string;
  /** "PRIVATE" or "SHARED". */
  readonly type: string;
  /** "SUV" or another. */
  readonly vehicle: string;
}

export interface GameTrain {
  readonly planningToolId: string;
  readonly type?: string;
  readonly departureTime: string;
  readonly arrivalTime: string;
  readonly duration: string;
  readonly fromStation: string;
  readonly toStation: string;
}

export interface GameFlight extends FlightSummary {
  readonly planningToolId: string;
}

export interface GameScore {
  readonly month: number;
  /** Sent with the result, but not counted in the total. */
  readonly duration: number;
  /** Keyed by city. `cityIndex` is the city's place along the route, from 1. */
  readonly cities: Readonly<
    Record<string, { readonly cityIndex: number; readonly cityScore: number; readonly durationScore: number }>
  >;
  /** Keyed by `planningToolId`. */
  readonly activities: Readonly<Record<string, { readonly activityScore: number; readonly cityId: number }>>;
  /** Keyed by `TransferKey`. */
  readonly transfers: Scores;
  /** Keyed by city. */
  readonly hotels: Scores;
}
