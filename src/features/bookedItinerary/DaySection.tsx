import { observer } from 'mobx-react-lite';

import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { formatTripDay } from '#/foundation/utils/tripDays';
import type { PlannedSlot } from '#/stores/bookedTrip/tripPlan';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { SectionHeader } from '#/ui/common/lists/SectionHeader';
import { CONSTANT_commonDateFormat } from '#/ui/tokens/dateFormats';

import { EnteredCity } from './slots/EnteredCity';
import { flightKeyBefore } from './slots/flightKeyBefore';
import { SlotRow } from './slots/SlotRow';

interface DaySectionProps extends Pick<ScreenProps, 'navigation'> {
  day: Date;
  /** The day's position in the trip. */
  index: number;
  /** The slots of every day of the trip. */
  slots: readonly (readonly PlannedSlot[])[];
  hasOpenDate: boolean;
}

/** What is planned for a day. A day that brings the travellers to a city begins with that city. */
export const DaySection = observer(function DaySection({
  day,
  index,
  slots,
  hasOpenDate,
  navigation,
}: DaySectionProps) {
  const planned = slots[index] ?? [];
  return (
    <>
      {planned[0] && (
        <WidgetBoundary data={planned[0]}>
          <EnteredCity slot={planned[0]} navigation={navigation} />
        </WidgetBoundary>
      )}
      <SectionHeader
        sectionName={hasOpenDate ? `Day ${index + 1}` : formatTripDay(day, CONSTANT_commonDateFormat)}
        containerStyle={{ marginHorizontal: 24 }}
      />
      {planned.map((slot, position) => (
        <WidgetBoundary key={position} data={slot}>
          {position > 0 && <EnteredCity slot={slot} spaceBelow={16} navigation={navigation} />}
          <SlotRow slot={slot} flightKey={flightKeyBefore(slots, index, position)} />
        </WidgetBoundary>
      ))}
    </>
  );
});
