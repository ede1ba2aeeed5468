/*
 * Works out the scores of cities, rooms, activities and transfers from score tables and their
 * defaults. The functions are pure and end in a number even where a table has no entry.
 */
import type { Room } from '#/stores/records/Hotel';
import type { GameScore, GameSelection, RegionCities, Scores } from '#/stores/records/ItineraryGame';

import type { ActivityOptions, TransferScores } from './GameOptions';

/**
 * Keeps a real 0, which `||` would replace. Null, undefined and text give the fallback.
 */
const numberOr = (score: unknown, fallback = 0) => (typeof score === 'number' ? score : fallback);

/**
 * Here `||` is used, so a score of 0 counts as absent too: the city then gets 1 and its duration
 * 1.1. `cityIndex` starts at 1.
 */
export function scoreCities(
  { allCityKeys, cities }: Pick<GameSelection, 'allCityKeys' | 'cities'>,
  { cityScore, cityNightScores }: RegionCities,
): GameScore['cities'] {
  return Object.fromEntries(
    allCityKeys.map((id, index) => [
      id,
      {
        cityIndex: index + 1,
        cityScore: cityScore[id] || 1,
        durationScore: cityNightScores[id]?.[cities[id]?.idealNights ?? 0] || 1.1,
      },
    ]),
  );
}

export const scoreRooms = (rooms: readonly Room[], scores?: Scores, defaultScore?: number) =>
  rooms.reduce(
    (sum, { roomTypeCode = '' }) => sum + numberOr(scores?.[roomTypeCode], numberOr(defaultScore)),
    0,
  );

/**
 * An activity without a table scores 0 even when defaults exist. Otherwise its base score is
 * multiplied by that of the slot.
 */
export function scoreActivity(options: ActivityOptions, planningToolId: number, activitySlotKey: string) {
  const scores = options.activityScores?.[planningToolId];
  if (!scores) return 0;

  // "2_Noon" becomes "NOON", the spelling of the table's keys; the day is ignored.
  const [, slot = ''] = activitySlotKey.toUpperCase().split('_');
  return (
    numberOr(scores.DEFAULT, options.defaultActivityScore) *
    numberOr(scores[slot], options.defaultActivitySlotScore)
  );
}

/** The score of a car, a train or a flight. */
export const scoreTransferOption = (scores: TransferScores, planningToolId: string, vehicleType = 'SHARED') =>
  numberOr(scores.transferScores?.[planningToolId], scores.defaultTransferScore?.[vehicleType]);

/** The score of a transfer without options, such as a walk. */
export const scoreTransferMode = (scores: TransferScores, mode: string) =>
  scores.transferScores?.[mode] || numberOr(scores.defaultTransferScore?.SHARED);
