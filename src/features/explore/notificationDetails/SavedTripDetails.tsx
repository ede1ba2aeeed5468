/*
 * Lays out the texts of a saved trip as labelled lines and offers a button when the price is
 * stale. It formats next to nothing: the values come ready from `describeSavedTrip`, and the press
 * goes up to the screen through `updateCost`.
 */
import { PrimaryButton } from '#/ui/common/buttons/PrimaryButton';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';

import type { SavedTrip } from './describeSavedTrip';

interface SavedTripDetailsProps {
  trip: SavedTrip;
  updateCost: () => void;
}

export function SavedTripDetails({ trip, updateCost }: SavedTripDetailsProps) {
  // `costedDate` and `costedTime` come from the same number and are empty together, so testing the
  // date is enough for the label.
  const { departureDate, departingFrom, travellingAs, roomText, costedDate, costedTime, priceText } = trip;
  return (
    <Column gap={20}>
      <Text role="heading" variant="title" color="textPrimary">
        Trip details
      </Text>
      <Detail label="DEPARTING ON" value={departureDate} />
      {departingFrom ? <Detail label="DEPARTING FROM" value={departingFrom} /> : null}
      {travellingAs ? <Detail label="TRIP TYPE" value={travellingAs.toLowerCase()} /> : null}
      <Detail label="ROOM DETAILS" value={roomText} />
      <Detail label={costedDate ? `PRICE AS ON ${costedDate} | ${costedTime}` : 'PRICE'} value={priceText} />
      {trip.staleCost && <PrimaryButton text="Get latest cost" clickAction={updateCost} />}
    </Column>
  );
}

/**
 * A missing value leaves the label with an empty line, so optional details are left out by the
 * caller. Capitalizing raises only first letters, which is why the trip type is put in lower case
 * first: "FAMILY" ends up as "Family".
 */
function Detail({ label, value }: { label: string; value?: string }) {
  return (
    <Column gap={4}>
      <Text variant="captionStrong" textTransform="uppercase" color="textMuted">
        {label}
      </Text>
      <Text variant="body" textTransform="capitalize" color="textPrimary">
        {value}
      </Text>
    </Column>
  );
}
