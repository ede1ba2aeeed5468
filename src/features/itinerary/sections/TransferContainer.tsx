/*
 * Shows a heading and a `RideCard` for each costed transfer and lets the traveller switch between
 * shared and private travel. The button on the card sets `isChoosing`, which mounts a
 * `TravelTypeSheet`. When the other type is picked, the sheet closes first and then calls
 * `switchType`, which checks the current record before it sends `updateTransfer`.
 */
import { useState } from 'react';

import { dateLine } from '#/features/shared/itinerary/lineItems/cardLines';
import { FAILED, TRANSFER_CHANGED } from '#/features/shared/itinerary/state/getChangeActions';
import { useItineraryContext } from '#/features/shared/itinerary/state/itineraryFlow';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { EVENT_TRANSFER_CHANGED } from '#/foundation/constants/analyticsEvents';
import { toastBottom } from '#/foundation/utils/toasts';
import type { CostedTransfer } from '#/stores/records/Transfer';
import { formatEnumLabel } from '#/ui/common/utils/formatEnumLabel';
import type { ButtonProps } from '#/ui/primitives/Button';
import { Text } from '#/ui/primitives/Text';

import { InclusionLineItemHeader } from './InclusionLineItemHeader';
import { LineItems } from './LineItems';
import { RideCard } from './RideCard';
import type { SectionProps } from './SectionProps';
import { TravelTypeSheet } from './TravelTypeSheet';
import { useChange } from './useChange';

export function TransferContainer({ record }: SectionProps) {
  return (
    <LineItems kind="Transfer" refs={record.allTransferCostingRefs} costings={record.transferCostings}>
      {(transfer, heading) => (
        <>
          <InclusionLineItemHeader title={heading} />
          <TransferItem transfer={transfer} itineraryId={record.itinerary.itineraryId} />
        </>
      )}
    </LineItems>
  );
}

function TransferItem({ transfer, itineraryId }: { transfer: CostedTransfer; itineraryId: string }) {
  const [, { updateTransfer }] = useItineraryContext();
  const [isChoosing, setIsChoosing] = useState(false);
  // `type` is the travel type that this card was drawn with. The switch below compares the current
  // record with it.
  const { configKey, type, vehicle, passengers, numberOfVehicles } = transfer;

  // The request names no target type, only the transfer, so the check on the current type has to
  // come before it. Otherwise a repeated press could ask for a second switch.
  const [switchType, isSwitching] = useChange(({ transferCostings }) => {
    const latest = transferCostings?.costingById?.[configKey];
    // An earlier press has switched it, and its answer was lost.
    if (latest && latest.type !== type) return toastBottom(TRANSFER_CHANGED);
    // Records the type before the switch, and does so before the request is sent, so a request
    // that fails is counted as well.
    recordEvent(EVENT_TRANSFER_CHANGED.name, { type });
    return updateTransfer({ itineraryId, configKey });
  }, FAILED);

  const travelType = formatEnumLabel(type ?? '');
  // Handed to the card only when the transfer has an `alternateAvailable`. It is disabled while a
  // switch is under way, so the sheet cannot be opened for a second one meanwhile.
  const typeButton: ButtonProps = {
    icon: 'ChevronDown',
    iconPosition: 'right',
    disabled: isSwitching,
    onPress: () => setIsChoosing(true),
    children: (
      <Text variant="body" color="textPrimary">
        {'Travel type: '}
        <Text variant="bodyStrong">{travelType}</Text>
      </Text>
    ),
  };

  // Optional values turn into empty texts, which `RideCard` drops. Three passengers without a
  // `numberOfVehicles` read "3 Passengers in 1 vehicle", and no passengers means no such line.
  return (
    <>
      <RideCard
        ride={transfer}
        icon="Transfer"
        lines={[
          { icon: 'Transfer', text: vehicle && `${formatEnumLabel(vehicle)} transfer` },
          dateLine(transfer),
          {
            icon: 'People',
            text: passengers ? `${passengers} Passengers in ${numberOfVehicles ?? 1} vehicle` : '',
          },
          { icon: 'Transfer', text: travelType && `${travelType} transfer` },
        ]}
        actionButtons={transfer.alternateAvailable ? [{ buttonProps: typeButton }] : []}
      />
      {isChoosing && (
        <TravelTypeSheet type={type} onSwitch={switchType} onClose={() => setIsChoosing(false)} />
      )}
    </>
  );
}
