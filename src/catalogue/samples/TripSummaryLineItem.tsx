/*
 * Shows the line items of a trip summary in the default, secondary and tertiary variants.
 */
import type { Samples } from '#/catalogue/stories';
import { TripSummaryLineItem } from '#/ui/kit/TripSummaryLineItem';
import { Column } from '#/ui/primitives/Column';

/**
 * Every variant gets the same four lines: with a value, without one, with a long label, and with
 * both texts empty. Called without an argument it passes undefined, which leaves the choice to the
 * component's default.
 */
const lines = (variant?: string) =>
  function Sample() {
    return (
      <Column gap={16} padding={16}>
        <TripSummaryLineItem variant={variant} icon="Calendar" label="8 nights" value="12 to 20 May" />
        <TripSummaryLineItem variant={variant} icon="People" label="2 adults, 1 child" />
        <TripSummaryLineItem
          variant={variant}
          icon="Location"
          label="Ubud, Gili Trawangan, Seminyak, Uluwatu, Nusa Penida and Jakarta"
        />
        <TripSummaryLineItem variant={variant} label="" value="" />
      </Column>
    );
  };

export const tripSummaryLineItemSamples: Samples = {
  Default: lines(),
  Secondary: lines('secondary'),
  Tertiary: lines('tertiary'),
};
