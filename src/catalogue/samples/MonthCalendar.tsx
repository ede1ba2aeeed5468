/*
 * Shows the month calendar for picking one day, a range, and a birthday that starts from the
 * years. The samples hold the chosen dates, as strings of year, month and day, and share the look
 * of the theme's mobile date picker.
 */
import { useState } from 'react';

import type { Samples } from '#/catalogue/stories';
import { MonthCalendar, type MonthCalendarProps } from '#/ui/primitives/calendar/MonthCalendar';
import { datePicker } from '#/ui/theme/datePicker';

const look = datePicker.default.mobileProps;

function OneDay(props: Partial<MonthCalendarProps>) {
  const [day, setDay] = useState('2026-05-12');
  // The props come last, so a sample can override the look and even the held day.
  return <MonthCalendar {...look} value={day} onChange={setDay} {...props} />;
}

function Range() {
  // An empty object means that neither end of the range is chosen yet. The limits below touch ten
  // months, May 2026 to February 2027.
  const [range, setRange] = useState({});
  return (
    <MonthCalendar
      {...look}
      isRange
      rangeValues={range}
      onRangeChange={setRange}
      min="2026-05-04"
      max="2027-02-04"
      showOnlyAcceptableMonths
      rangePickerCta="Next"
    />
  );
}

export const monthCalendarSamples: Samples = {
  'One day': OneDay,
  Range,
  Birthday: () => <OneDay screen="years" max="2026-05-12" onClose={() => {}} />,
};
