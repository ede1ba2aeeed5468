import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';

import { addMonths, type Day } from '#/ui/primitives/calendar/calendarDays';

dayjs.extend(utc);

export interface MonthMarks {
  /** The picked day, or the first of a range */
  value?: Day;
  endDate?: Day;
  /** How many days are marked from `value` on. 0: only the picked days themselves. */
  highlightDatesCount?: number;
  minDate?: Day;
  /** Unless this is empty, only these days can be picked, and `minDate` itself can't. */
  availableDates?: readonly Day[];
  disableDates?: readonly Day[];
}

/** Turns any form of a date into the day that it is in the device's time zone. */
export function toDay(date: dayjs.ConfigType): Day {
  return date && dayjs(date).isValid() ? dayjs(date).format('YYYY-MM-DD') : '';
}

/** Counted in UTC, because elsewhere a day can begin at 1:00 and have 23 hours. */
const count = (first: Day, last: Day, unit: 'day' | 'month') => dayjs.utc(last).diff(dayjs.utc(first), unit);

/** A day of every month from the first day to the last. At least one. */
export function listMonths(first: Day, last: Day): Day[] {
  const length = Math.max(0, count(first, last, 'month')) + 1;
  return Array.from({ length }, (_, index) => addMonths(first, index));
}

export function countDays(first: Day, last: Day): number {
  return first && last ? count(first, last, 'day') : 0;
}

/** The marks when any marked day lies in the month, and otherwise none. */
export function marksIn(month: Day, marks: MonthMarks): MonthMarks {
  const touches =
    marks.value && marks.value.slice(0, 7) <= month.slice(0, 7) && month.slice(0, 7) <= findLastMarked(marks);
  return touches ? marks : {};
}

function findLastMarked({ value = '', endDate, highlightDatesCount = 0 }: MonthMarks): Day {
  if (endDate || !value || highlightDatesCount === 0) return endDate || value;
  return toDay(dayjs(value).add(highlightDatesCount - 1, 'day'));
}

/** What a day is among the marked ones, and whether it can be picked. */
export function describeDay(
  day: Day,
  {
    value = '',
    endDate = '',
    highlightDatesCount: count = 0,
    minDate = '',
    availableDates = [],
    disableDates = [],
  }: MonthMarks,
) {
  const last = findLastMarked({ value, endDate, highlightDatesCount: count });
  return {
    isPicked: day === value || day === endDate,
    isStartDate: count > 0 && day === value,
    isBetweenDate: count > 0 && value < day && day < last,
    isLastDate: count > 0 && day === last,
    disabled:
      availableDates.length > 0
        ? day <= minDate || !availableDates.includes(day)
        : day < minDate || disableDates.includes(day),
  };
}
