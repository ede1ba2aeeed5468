/*
 * Picks one of three cards for a leg. A transfer that carries no options is a walk or a kangaroo
 * ride and gets fixed text and pictures; one with options shows the option that was selected;
 * anything else becomes an invitation to add a transfer. Pressing any of the cards calls
 * `addTransfer`, so a choice is changed the same way as it is made.
 */
import { Paw } from '#/features/itineraryGame/transfers/Paw';
import type { TransferLeg } from '#/features/itineraryGame/transfers/TransferLeg';
import { TransferOptionCard } from '#/features/itineraryGame/transfers/TransferOptionCard';
import { isWalk, optionsOf } from '#/features/itineraryGame/transfers/transferOptions';
import type { GameTransfer } from '#/stores/records/ItineraryGame';
import { formatEnumLabel } from '#/ui/common/utils/formatEnumLabel';
import { ItineraryAddons } from '#/ui/kit/ItineraryAddons';
import { PressableBox } from '#/ui/kit/PressableBox';
import {
  CONSTANT_itineraryTransferTypeKangaroo,
  CONSTANT_itineraryTransferTypeWalk,
} from '#/ui/tokens/images';

import { AddLineItemCard } from './AddLineItemCard';

interface TransferTypeCardProps {
  leg: TransferLeg;
  transferData?: GameTransfer;
  addTransfer: () => void;
}

/**
 * Shared by both lists below, so an edit here shows on the walk and the kangaroo card alike.
 */
const slowAndClean = [
  { icon: 'Global', label: 'No carbon footprint' },
  { icon: 'Smile', label: 'Slow but a unique experience' },
] as const;

/**
 * `as const` keeps the icon names as literal types instead of widening them to plain strings.
 */
const WALK = {
  image: CONSTANT_itineraryTransferTypeWalk,
  content: [
    { icon: 'Slippers', label: 'Fast or slow - as you wish' },
    { icon: 'People', label: 'Solo or with anyone you wish' },
    ...slowAndClean,
  ],
  included: [
    'Special shoes for walking',
    'A warm-up exercise guide',
    'Bottle of your favourite beverage ever',
    'GPS watch in case you get lost',
  ],
} as const;

/**
 * Has the same shape as `WALK`, so that the card can take its fields from either one.
 */
const KANGAROO = {
  image: CONSTANT_itineraryTransferTypeKangaroo,
  content: [
    { icon: <Paw size={16} />, label: 'Eastern Grey or Red Kangaroo' },
    { icon: 'People', label: '1 kangaroo per person' },
    ...slowAndClean,
  ],
  included: [
    'Snacks to feed Kangaroo',
    'Special shoes to hop along',
    'Kangaroo tracker in case you lose sight of it',
    'GPS watch in case you get lost',
  ],
} as const;

/** The transfer chosen for a leg of the route, or the invitation to choose one. */
export function TransferTypeCard({ leg, transferData: transfer, addTransfer }: TransferTypeCardProps) {
  // The absence of `options` decides, not the mode. Any such transfer that isn't a walk is drawn
  // as a kangaroo, so a new mode without options would need a case of its own here.
  if (transfer && !transfer.options) {
    const { image, content, included } = isWalk(transfer.mode) ? WALK : KANGAROO;
    return (
      <PressableBox onPress={addTransfer}>
        <ItineraryAddons
          variant="transfer"
          backgroundColor="surface"
          image={image}
          title={formatEnumLabel(transfer.mode)}
          content={content}
          inclusion={{ title: 'What’s included', data: included.map((text) => ({ text })) }}
        />
      </PressableBox>
    );
  }

  // The transfer stores the id of the selected option and not the option itself. If the id matches
  // none, the leg falls through to the invitation.
  const option =
    transfer &&
    optionsOf(transfer).find(({ planningToolId }) => planningToolId === transfer.selectedPlanningToolId);
  if (option) {
    // The leg is spread last, so its own pickup and drop win over those stored with the transfer.
    const ends = { pickup: transfer.pickup, drop: transfer.drop, ...leg };
    return (
      <TransferOptionCard option={option} leg={ends} duration={transfer.duration} onPress={addTransfer} />
    );
  }

  // Parts that are absent are left out: a leg between cities reads "Sydney to Cairns", and a way
  // within one reads "Sydney hotel to Sydney Airport".
  const text = [leg.fromCity, leg.pickup, 'to', leg.toCity, leg.drop].filter(Boolean).join(' ');
  return <AddLineItemCard icon="Transfer" text={text} buttonText="Add transfer" onPress={addTransfer} />;
}
