import type { Activity } from '#/stores/records/Activity';
import type { GameHotel, GameTransfer, Scores } from '#/stores/records/ItineraryGame';

export interface HotelOptions {
  readonly hotels?: readonly GameHotel[];
  /** Keyed by the hotel's `planningToolId`, then by the room's `roomTypeCode`. */
  readonly hotelRoomScores?: Readonly<Record<string, Scores>>;
  readonly defaultHotelScore?: number;
}

export interface ActivityOptions {
  readonly activities?: readonly Activity[];
  /**
   * Keyed by `planningToolId`. "DEFAULT" is the score of the activity itself; "MORNING", "NOON" and "EVENING"
   * are factors.
   */
  readonly activityScores?: Readonly<Record<string, Scores>>;
  readonly defaultActivitySlotScore?: number;
  readonly defaultActivityScore?: number;
}

export interface TransferScores {
  /** Keyed by an option's `planningToolId`, or by the mode of a transfer without options. */
  readonly transferScores?: Scores;
  /** Keyed by the type of vehicle, such as "SHARED". */
  readonly defaultTransferScore?: Scores;
}

export interface TransferOptions extends TransferScores {
  readonly fromCity: string;
  readonly toCity: string;
  readonly transfers: readonly GameTransfer[];
}
