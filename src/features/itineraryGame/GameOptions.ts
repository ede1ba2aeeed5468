import type { Activity } from '#/stores/records/Activity';
import type { GameHotel, GameTransfer, Scores } from '#/stores/records/ItineraryGame';

export interface HotelOptions {
  readonly hotels?: readonly GameHotel[];
  /** By the hotel's `planningToolId` and the room's `roomTypeCode`. */
  readonly hotelRoomScores?: Readonly<Record<string, Scores>>;
  readonly defaultHotelScore?: number;
}

export interface ActivityOptions {
  readonly activities?: readonly Activity[];
  /** By `planningToolId`: "DEFAULT" for the activity itself, and a factor for "MORNING", "NOON" and "EVENING". */
  readonly activityScores?: Readonly<Record<string, Scores>>;
  readonly defaultActivitySlotScore?: number;
  readonly defaultActivityScore?: number;
}

export interface TransferScores {
  /** By an option's `planningToolId`, or by the mode of a transfer without options. */
  readonly transferScores?: Scores;
  /** By the type of vehicle, such as "SHARED". */
  readonly defaultTransferScore?: Scores;
}

export interface TransferOptions extends TransferScores {
  readonly fromCity: string;
  readonly toCity: string;
  readonly transfers: readonly GameTransfer[];
}
