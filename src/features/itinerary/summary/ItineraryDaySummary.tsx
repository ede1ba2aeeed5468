/*
 * Lists what happens on one day of the itinerary, under a "Day" heading. Each slot is turned by
 * `describe` into the props of a `VoucherRow`, and the slot's own name becomes the title.
 */
import { VoucherRow, type VoucherRowProps } from '#/features/shared/bookedTrip/VoucherRow';
import type { Slot } from '#/stores/records/Itinerary';
import { Each } from '#/ui/common/errors/Each';
import { SectionHeader } from '#/ui/common/lists/SectionHeader';
import { Box } from '#/ui/primitives/Box';
import {
  CONSTANT_activityThumbPlaceholderIllus,
  CONSTANT_flightLogoPlaceholderIllus,
  CONSTANT_leisureIcon,
} from '#/ui/tokens/images';

export function ItineraryDaySummary({ dayNum, slots }: { dayNum: number; slots: readonly Slot[] }) {
  return (
    <Box paddingHorizontal={24}>
      <SectionHeader sectionName={`Day ${dayNum}      `} />
      <Each of={slots}>
        {(slot) => {
          // Slots that `describe` does not know give `undefined` and draw nothing. A day with only
          // such slots still shows its heading.
          const row = describe(slot);
          return row && <VoucherRow title={slot.name} contentNumberOfLines={3} {...row} />;
        }}
      </Each>
    </Box>
  );
}

/**
 * Shared by arrivals and departures. Flights set no `sectionImage`, only this default picture.
 */
const flight = { defaultSource: CONSTANT_flightLogoPlaceholderIllus, isImageContain: true };

/**
 * Each slot type keeps its text in a detail object of its own. These are read with `?.`, so a slot
 * without its detail still gets a row, only without content.
 */
function describe(slot: Slot): VoucherRowProps | undefined {
  switch (slot.type) {
    case 'INTERNATIONAL_ARRIVE':
      return { ...flight, content: slot.arrivalSlotDetail?.slotText };
    case 'INTERNATIONAL_DEPART':
      return { ...flight, content: slot.departureSlotDetail?.slotText };
    case 'LEISURE':
      return {
        content: slot.leisureSlotDetail?.text,
        sectionImage: CONSTANT_leisureIcon,
        isImageContain: true,
      };
    case 'ACTIVITY':
      return {
        content: slot.activitySlotDetail?.title,
        sectionImage: { uri: slot.activitySlotDetail?.mainPhoto },
        defaultSource: CONSTANT_activityThumbPlaceholderIllus,
      };
    // Keeps a slot type that is not listed above from breaking the day.
    default:
      return undefined;
  }
}
