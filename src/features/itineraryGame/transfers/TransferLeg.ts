import type { GameTransfer } from '#/stores/records/ItineraryGame';

/** The way between two cities or, with the same city twice, between its hotel and its station or airport. */
export interface TransferLeg {
  fromCityId: number;
  toCityId: number;
  fromCity: string;
  toCity: string;
  /** Within a city: "hotel", "Station" or "Airport". */
  pickup?: string;
  drop?: string;
}

export interface TransferChoice {
  transfer: GameTransfer;
  score: number;
}
