/*
 * Draws a card with the transfer to the resort and the one back, each with its picture, duration
 * and departure times. The kinds of transfer come from the add-on or room, the timings from the
 * resort's details, where they are looked up by kind. Callers can mark the card as selected, add
 * the airport counter, or put their own content at the bottom.
 */
import type { ReactNode } from 'react';

import { CONSTANT_miscImageBaseUrl } from '#/foundation/config/envConfig';
import type { HotelAddOn, Resort, ResortTransferKind } from '#/stores/records/Hotel';
import { getImgixUrl } from '#/ui/common/images/getImgixUrl';
import { ProgressiveImage } from '#/ui/common/images/ProgressiveImage';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

/**
 * The `Record` type makes the compiler demand a picture for each kind, so a new kind can't be left
 * without one.
 */
const MALDIVES_TRANSFER_IMAGE: Record<ResortTransferKind, string> = {
  SPEEDBOAT: `${CONSTANT_miscImageBaseUrl}transfers/speedboat.jpg`,
  SEAPLANE: `${CONSTANT_miscImageBaseUrl}transfers/seaplane.jpg`,
  INTERNAL_FLIGHT: `${CONSTANT_miscImageBaseUrl}transfers/domestic-flight.jpg`,
};

interface TransferOptionCardProps
  extends Pick<HotelAddOn, 'transferOptions'>, Pick<Resort, 'transferDetails'> {
  counterRemark?: string;
  selected?: boolean;
  /** Shown below the two transfers. */
  children?: ReactNode;
}

/** The transfer to a resort and the one back. */
export function TransferOptionCard({
  transferOptions,
  transferDetails,
  counterRemark,
  selected,
  children,
}: TransferOptionCardProps) {
  // The outer list holds the two directions, and the first entry of each is shown.
  // `[['SPEEDBOAT'], ['SEAPLANE']]` gives a speedboat there and a seaplane back; a missing
  // direction stays undefined.
  const [onward, back] = [transferOptions?.[0]?.[0], transferOptions?.[1]?.[0]];
  const timingOf = (kind?: ResortTransferKind) => kind && transferDetails?.transferOptionsTimings?.[kind];
  // Both directions may share one timing record, but they read different lists from it: departures
  // from the airport on the way there, from the resort on the way back.
  const [there, home] = [timingOf(onward), timingOf(back)];

  return (
    <Column
      borderWidth={1}
      borderColor={selected ? 'brand' : 'divider'}
      borderRadius={12}
      overflow="hidden"
      backgroundColor="surface"
    >
      {selected ? (
        <Text
          variant="smallStrong"
          paddingHorizontal={16}
          paddingVertical={8}
          color="primary004"
          backgroundColor="primary001"
        >
          Selected transfer
        </Text>
      ) : null}
      <Column gap={20} padding={16}>
        <Leg label="Onward" kind={onward} hours={there?.duration} times={there?.departuresFromAirport} />
        <Leg label="Return" kind={back} hours={home?.duration} times={home?.departuresFromResort} />
      </Column>
      {counterRemark ? (
        <Row gap={10} padding={16} backgroundColor="yellow001">
          <Icon name="Fyi" width={16} fill="yellow004" />
          <Column flex={1} gap={4}>
            <Text variant="semiBold" color="textPrimary">{`Resort counter no : ${counterRemark}`}</Text>
            <Text variant="small" color="textSecondary">
              {`After immigration go to counter no: ${counterRemark} to begin your transfer to hotel`}
            </Text>
          </Column>
        </Row>
      ) : null}
      {children}
    </Column>
  );
}

interface LegProps {
  label: string;
  kind?: ResortTransferKind;
  /**
   * Missing or 0 hides the line. A value above 1 takes the plural: 1 gives "1hr", 1.5 gives
   * "1.5hrs".
   */
  hours?: number;
  times?: readonly string[];
}

function Leg({ label, kind, hours, times }: LegProps) {
  // A direction without a transfer is left out, and the other one is still shown.
  if (!kind) return null;
  const src = MALDIVES_TRANSFER_IMAGE[kind];
  // Turns the kind into a readable name: "INTERNAL_FLIGHT" keeps its "I", the rest becomes
  // "nternal flight", and together they read "Internal flight".
  const name = kind.charAt(0).toUpperCase() + kind.slice(1).toLowerCase().replaceAll('_', ' ');
  return (
    <Row gap={12}>
      <ProgressiveImage
        source={{ uri: getImgixUrl({ src }) }}
        thumbnailSource={{ uri: getImgixUrl({ src, imgFactor: 'w=66&h=66&crop=fit', DPR: 0.001 }) }}
        resizeMode="cover"
        containerStyle={{ width: 66, height: 66, borderRadius: 8 }}
      />
      <Column flex={1} gap={4}>
        <Text variant="bodyStrong" color="textPrimary">{`${label} transfer : ${name}`}</Text>
        {hours ? (
          <Text variant="small" color="textSecondary">{`Duration: ${hours}${hours > 1 ? 'hrs' : 'hr'}`}</Text>
        ) : null}
        {times?.length ? (
          <Text variant="small" color="textSecondary">{`Availability time : ${times.join(', ')}`}</Text>
        ) : null}
      </Column>
    </Row>
  );
}
