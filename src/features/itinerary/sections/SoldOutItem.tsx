import { InclusionLineItemSoldOut } from '#/features/shared/itinerary/lineItems/InclusionLineItemSoldOut';
import type { IconName } from '#/ui/primitives/iconNames';

import { InclusionLineItemHeader } from './InclusionLineItemHeader';

interface SoldOutItemProps {
  heading: string;
  title: string;
  icon: IconName;
  ctaText: string;
  onChange: () => void;
}

/** A flight, hotel or activity that is sold out, with a button that offers others. */
export function SoldOutItem({ heading, onChange, ...card }: SoldOutItemProps) {
  return (
    <>
      <InclusionLineItemHeader title={heading} />
      <InclusionLineItemSoldOut
        {...card}
        error="Fret not, we have more options for you"
        type="SOLD OUT"
        cta={onChange}
      />
    </>
  );
}
