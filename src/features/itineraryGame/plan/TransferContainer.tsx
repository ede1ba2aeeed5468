/*
 * Lists the transfers of the route, one card per leg between cities, followed by the ways to and
 * from a terminal where the chosen transfer calls for them. All cards share one sheet: pressing a
 * card opens it for that leg, and the choice comes back through `publish` into the store. The
 * observer then works out the legs anew, so cards for the extra ways come and go with the transfer
 * they belong to.
 */
import { action } from 'mobx';
import { observer } from 'mobx-react-lite';

import {
  legsOf,
  transferKeyOf,
  type ChosenTransfers,
} from '#/features/itineraryGame/transfers/chosenTransfers';
import type { TransferLeg } from '#/features/itineraryGame/transfers/TransferLeg';
import { useTransferSheet } from '#/features/itineraryGame/transfers/useTransferSheet';
import { TransferOptionModal } from '#/features/shared/routeEditor/TransferOptionModal';
import type { GameTransfer } from '#/stores/records/ItineraryGame';
import { rootStore } from '#/stores/rootStore';
import { Each } from '#/ui/common/errors/Each';

import { LineItemSection } from './LineItemSection';
import { TransferTypeCard } from './TransferTypeCard';

const TERMINALS: Partial<Record<string, string>> = { FLIGHTS: 'Airport', TRAIN: 'Station' };

export const TransferContainer = observer(function TransferContainer() {
  const { selectedValues, itineraryTransfers: transfers, score } = rootStore.itineraryGameStore;
  const [openTransfers, transferSheet] = useTransferSheet({ transfers, scores: score.transfers }, publish);

  // A flight from Sydney to Cairns that includes them gives three cards: Sydney to Cairns, Sydney
  // hotel to Airport, and Airport to Cairns hotel.
  const legs = legsOf(selectedValues).flatMap((leg) => [
    leg,
    ...cityLegsOf(leg, transfers[transferKeyOf(leg)]),
  ]);

  return (
    <LineItemSection title="Transfers">
      <Each of={legs}>
        {(leg) => (
          <TransferTypeCard
            leg={leg}
            transferData={transfers[transferKeyOf(leg)]}
            addTransfer={() => openTransfers(leg)}
          />
        )}
      </Each>
      <TransferOptionModal {...transferSheet} />
    </LineItemSection>
  );
});

/**
 * Transfers and scores change in one action, so observers don't render new transfers beside old
 * scores.
 */
const publish = action(({ transfers, scores }: ChosenTransfers) => {
  rootStore.itineraryGameStore.updateItineraryTransfers(transfers);
  rootStore.itineraryGameStore.updateScore('transfers', scores);
});

/** The ways from the hotel to the station or airport, and from there to the hotel in the next city. */
function cityLegsOf(leg: TransferLeg, transfer?: GameTransfer): TransferLeg[] {
  // No transfer, or one without the flag, adds no further legs.
  if (!transfer?.shouldIncludeIntraTransfer) return [];

  const terminal = TERMINALS[transfer.mode] ?? '';
  // Each way starts and ends in the same city, so its key, such as "61-61", can't clash with the
  // leg between the cities.
  return [
    { ...leg, toCityId: leg.fromCityId, toCity: leg.fromCity, pickup: 'hotel', drop: terminal },
    { ...leg, fromCityId: leg.toCityId, fromCity: leg.toCity, pickup: terminal, drop: 'hotel' },
  ];
}
