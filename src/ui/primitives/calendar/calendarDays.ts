import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

/** A day as "2026-05-09", so that days compare as texts do. Empty when there is none. */
export type Day = string;

export interface DayRange {
  start?: Day;
  end?: Day;
}

const DAY = 'YYYY-MM-DD';

export function parseDay(text: string | undefined, format: string): Day {
  const date = dayjs(text || null, format);
  return date.isValid() ? date.format(DAY) : '';
}

export function formatDay(day: Day | undefined, format: string): string {
  return day ? dayjs(day, DAY).format(format) : '';
}

export function addMonths(day: Day, count: number): Day {
  return dayjs(day, DAY).add(count, 'month').format(DAY);
}

/** The days of the month that a day lies in, after the empty places of its first week. Weeks begin on Sunday. */
export function listMonth(day: Day): Day[] {
  const first = dayjs(day, DAY).startOf('month');
  const days = Array.from({ length: first.daysInMonth() }, (_, index) => first.date(index + 1).format(DAY));
  return [...Array<Day>(first.day()).fill(''), ...days];
}

/** The range after a press on a day. A whole range begins anew, and so does one that would end before it begins. */
export function extendRange({ start, end }: DayRange, day: Day): DayRange {
  return start && !end && day >= start ? { start, end: day } : { start: day, end: '' };
}
