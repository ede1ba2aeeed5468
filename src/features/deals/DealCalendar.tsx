import dayjs from 'dayjs';

import type { DealInfo } from '#/stores/records/Itinerary';
import { CalendarDatePicker, type CalendarDatePickerProps } from '#/ui/common/dates/CalendarDatePicker';

/** A calendar of the days on which the deal lets one check in. Other props are the calendar's. */
export function DealCalendar({ dealInfo, ...props }: CalendarDatePickerProps & { dealInfo?: DealInfo }) {
  const availableDates = dealInfo?.availableDates ?? [];
  return (
    <CalendarDatePicker
      availableDates={availableDates}
      maxDate={dayjs(availableDates.at(-1)).add(1, 'month')}
      {...props}
    />
  );
}
