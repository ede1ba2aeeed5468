/*
 * Turns the separate lists of cabs, trains and flights into one list type that screens can tell
 * apart by `mode`.
 */
import { readRecords } from '#/foundation/utils/readRecords';
import type { GameCab, GameFlight, GameTrain, GameTransfer } from '#/stores/records/ItineraryGame';

export type TransferOption =
  ({ mode: 'CAR' } & GameCab) | ({ mode: 'TRAIN' } & GameTrain) | ({ mode: 'FLIGHTS' } & GameFlight);

export function optionsOf({ mode, options }: GameTransfer): TransferOption[] {
  switch (mode) {
    case 'CAR':
      // The mode comes after the spread, so it wins over a field of that name in the record.
      return readRecords(options?.cabs).map((cab) => ({ ...cab, mode }));
    case 'TRAIN':
      return readRecords(options?.trains).map((train) => ({ ...train, mode }));
    case 'FLIGHTS':
      return readRecords(options?.flights).map((flight) => ({ ...flight, mode }));
    // Other modes, such as a walk, have nothing to list.
    default:
      return [];
  }
}

export const isWalk = (mode: string) => mode.toLowerCase().includes('walk');
