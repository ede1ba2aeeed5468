/*
 * Lays out the selected trip as rows of seven day cells below the weekday letters. Start, length
 * and days come from the itineraries store, and being an observer it renders again when they
 * change.
 */
import { observer } from 'mobx-react-lite';

import { DAY_MS } from '#/foundation/utils/tripDays';
import { rootStore } from '#/stores/rootStore';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';

import { CalendarDayCell } from './CalendarDayCell';
import { WeekdayHeaderRow } from './WeekdayHeaderRow';

const DAYS_OF_WEEK = [0, 1, 2, 3, 4, 5, 6];

/** The weeks of the selected trip, with a band for each city. */
export const BookingCalendar = observer(function BookingCalendar() {
  const { startEndDates, days } = rootStore.itineraries;
  const { calendarStartDate, numberOfDays = 0 } = startEndDates;
  if (!calendarStartDate) return null;

  // Taken as numbers, because indexOf would compare Date objects by identity and not by their
  // time.
  const tripDays = days.map((day) => day.getTime());
  // 14 days give the weeks 0 and 1; the default of 0 days gives none.
  const weeks = Array.from({ length: Math.round(numberOfDays / 7) }, (_, week) => week);
  return (
    <Column paddingVertical={16}>
      <WeekdayHeaderRow />
      {weeks.map((week) => (
        <Row key={week}>
          {DAYS_OF_WEEK.map((weekday) => {
            // Weekday 2 of week 1 lies 1 * 7 + 2 = 9 days after the start.
            const date = calendarStartDate.getTime() + (week * 7 + weekday) * DAY_MS;
            return (
              <WidgetBoundary key={weekday} data={days}>
                <CalendarDayCell date={date} dayIndex={tripDays.indexOf(date)} />
              </WidgetBoundary>
            );
          })}
        </Row>
      ))}
    </Column>
  );
});
