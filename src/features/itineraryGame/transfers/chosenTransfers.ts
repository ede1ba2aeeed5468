import type { GameScore, GameSelection, GameTransfer, TransferKey } from '#/stores/records/ItineraryGame';

import type { TransferChoice, TransferLeg } from './TransferLeg';

/** Both records are keyed by `TransferKey`. */
export interface ChosenTransfers {
  transfers: Readonly<Record<string, GameTransfer>>;
  scores: GameScore['transfers'];
}

type Ends = Pick<TransferLeg, 'fromCityId' | 'toCityId'>;

export const transferKeyOf = ({ fromCityId, toCityId }: Ends): TransferKey => `${fromCityId}-${toCityId}`;

const keyWithin = (cityId: number) => transferKeyOf({ fromCityId: cityId, toCityId: cityId });

/** The ways from each city of the route to the next. */
export function legsOf({
  allCityKeys,
  cities,
}: Pick<GameSelection, 'allCityKeys' | 'cities'>): TransferLeg[] {
  return allCityKeys.flatMap((fromCityId, index) => {
    const toCityId = allCityKeys[index + 1];
    if (toCityId === undefined) return [];
    return {
      fromCityId,
      toCityId,
      fromCity: cities[fromCityId]?.name ?? '',
      toCity: cities[toCityId]?.name ?? '',
    };
  });
}

/** Sets or clears a transfer. The ways to and from the station go when it no longer needs them. */
export function chooseTransfer(chosen: ChosenTransfers, leg: Ends, choice?: TransferChoice): ChosenTransfers {
  const key = transferKeyOf(leg);
  const dropsCityLegs =
    chosen.transfers[key]?.shouldIncludeIntraTransfer && !choice?.transfer.shouldIncludeIntraTransfer;
  const cityLegs = dropsCityLegs ? [keyWithin(leg.fromCityId), keyWithin(leg.toCityId)] : [];
  const others = without(chosen, [key, ...cityLegs]);
  if (!choice) return others;

  return {
    transfers: { ...others.transfers, [key]: choice.transfer },
    scores: { ...others.scores, [key]: choice.score },
  };
}

/** Removes the transfers to and from a city, and those within the cities at their ends. */
export function dropTransfersAround(chosen: ChosenTransfers, cityId: number): ChosenTransfers {
  const dropped = Object.keys(chosen.transfers).flatMap((key) => {
    const ends = key.split('-').map(Number);
    return ends.includes(cityId) ? [key, ...ends.map(keyWithin)] : [];
  });
  return without(chosen, dropped);
}

function without({ transfers, scores }: ChosenTransfers, keys: readonly string[]): ChosenTransfers {
  const omit = <Value>(entries: Readonly<Record<string, Value>>) =>
    Object.fromEntries(Object.entries(entries).filter(([key]) => !keys.includes(key)));
  return { transfers: omit(transfers), scores: omit(scores) };
}
