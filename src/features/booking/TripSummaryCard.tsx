/*
 * Sums up an itinerary in a card with three lines: nights, travellers and cities. The texts come
 * from summarizeTrip and are worked out again on each render, so the card follows the itinerary it
 * is given.
 */
import type { ItineraryDetail } from '#/stores/records/Itinerary';
import { TripSummaryLineItem } from '#/ui/kit/TripSummaryLineItem';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';

import { summarizeTrip } from './summarizeTrip';

interface TripSummaryCardProps {
  itineraryDetails: ItineraryDetail;
  /**
   * Passed unchanged to the three lines; the card itself looks the same in both variants.
   */
  variant: 'secondary' | 'tertiary';
  /**
   * An undefined or empty title leaves out the heading, and the gap below it too.
   */
  title?: string;
}

export function TripSummaryCard({ itineraryDetails, variant, title }: TripSummaryCardProps) {
  const { nightText, paxText, citiesText } = summarizeTrip(itineraryDetails);
  return (
    <Column gap={12} padding={16} borderRadius={12} backgroundColor="surface">
      {title ? (
        <Text role="heading" variant="subheading" color="textPrimary">
          {title}
        </Text>
      ) : null}
      <TripSummaryLineItem variant={variant} icon="Calendar" label={nightText} />
      <TripSummaryLineItem variant={variant} icon="People" label={paxText} />
      <TripSummaryLineItem variant={variant} icon="Location" label={citiesText} />
    </Column>
  );
}
