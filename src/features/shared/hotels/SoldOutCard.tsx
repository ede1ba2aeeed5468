/*
 * Shows a sold-out hotel stay as a line item with a button to other options. The title gives the
 * nights, followed by the place unless it is missing or empty.
 */
import { getNightText } from '#/features/shared/hotels/stayTexts';
import { InclusionLineItemSoldOut } from '#/features/shared/itinerary/lineItems/InclusionLineItemSoldOut';

interface SoldOutCardProps {
  nights: number;
  place?: string;
  ctaText: string;
  onPress: () => void;
}

export function SoldOutCard({ nights, place, ctaText, onPress }: SoldOutCardProps) {
  return (
    <InclusionLineItemSoldOut
      title={place ? `${getNightText(nights)} in ${place}` : getNightText(nights)}
      error="Fret not, we have more options for you"
      icon="Hotel"
      type="SOLD OUT"
      ctaText={ctaText}
      cta={onPress}
      margin={16}
    />
  );
}
